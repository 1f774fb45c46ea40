/*
 * Lists the options as the player ordered them and judges each by comparing its place with its
 * index in the correct order. In a match-up, the category belonging to that place stands beside
 * the option. The badge gives the right place, counted from one, not the place that the player
 * chose.
 */
import { View } from 'react-native';
import type { Option } from '@/core/services/records/question';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import type { AnswerTask } from '@/live/rules/answerTask';
import { AppText } from '@/widgets/AppText';
import { questionResponseStyles } from './questionResponseStyles';

/**
 * Categories and verdicts both go by the position in `options`, so sorting the list before passing
 * it would pair and judge the answers wrongly.
 */
type Props = {
  task: Extract<AnswerTask, { kind: 'ordering' }>;
  /** In the player's order. */
  options: readonly Option[];
};

/** Things put in order, or beside their categories; a disc names the place of each. */
export function OrderAnswerResponse({ task, options }: Props) {
  const colors = useColors();
  const styles = questionResponseStyles(colors);
  return (
    <View style={styles.options}>
      {options.map(({ optionId, optionString }, place) => {
        const correctOrder = task.correctOptionsOrder.indexOf(optionId);
        // With a correct order of b, a and the player's a, b, option a lies at place 0 but has
        // index 1: it is 'wrong' and its badge says 2. An index of -1 means that the correct order
        // doesn't contain the option, which then stays 'open' and has no badge.
        const state = correctOrder === place ? 'correct' : correctOrder < 0 ? 'open' : 'wrong';
        return (
          <View key={optionId} style={styles.pair}>
            {task.matchUpCategories ? (
              <AppText style={[textStyles(colors).bodySemiBold, styles.category]}>
                {task.matchUpCategories[place]}
              </AppText>
            ) : null}
            <View
              testID={`response.option.${state}`}
              style={[styles.option, styles.ordered, styles[state]]}
            >
              <AppText style={styles.optionText}>{optionString}</AppText>
              {correctOrder < 0 ? null : (
                <View style={styles.badge}>
                  <AppText style={styles.badgeText}>{correctOrder + 1}</AppText>
                </View>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}
