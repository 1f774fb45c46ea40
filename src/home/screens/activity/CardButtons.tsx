/*
 * Chooses the buttons at the foot of a card from the kind of quiz, its status and whether it is
 * over. The cases are tried in order, and each later one relies on the earlier ones having
 * returned. A press goes to the league's or the quiz's handler, either as a named action or as the
 * `data` of the quiz's own button.
 */
import { View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { QuizActionButton } from '@/quiz/parts/button/QuizActionButton';
import { LookUpButton } from '@/quiz/parts/LookUpButton';
import { isLeague } from '@/quiz/rules/isLeague';
import { isQuizOver } from '@/quiz/rules/isQuizOver';
import { textKeys } from '@/texts/textKeys';
import { quizItemStyles } from './quizItemStyles';
import type { QuizItemProps } from './RenderQuizzesItem';

type Props = Omit<QuizItemProps, 'selectedTab'>;

/** What the player can do with the quiz now, or look up once it is over. */
export function CardButtons(props: Props) {
  const { item, onQuizzesItemOrButtonPress: press, onLeagueItemOrButtonPress } = props;
  const colors = useColors();
  const styles = quizItemStyles(colors);
  const id = `activity.quiz.${item._id}`;
  const isOver = isQuizOver(item);
  // Has to come first: the next condition takes in every league, so an ended one would get the
  // action button instead of its winners.
  if (isLeague(item) && isOver) {
    return (
      <LookUpButton
        testID={`${id}.winners`}
        text={textKeys.viewAllWinners}
        outline={colors.labelsViolet}
        onPress={() => onLeagueItemOrButtonPress({ action: 'leaderboard', league: item })}
      />
    );
  }
  const isCancelled = item.status === 'cancelled';
  // A league that gets here is not over. A cancelled quiz stays in this case even when it is over,
  // while an active one that is over falls through to the look-up buttons.
  if (isLeague(item) || isCancelled || (item.status === 'active' && !isOver)) {
    return (
      <QuizActionButton
        testID={`${id}.button`}
        mcqInfo={item}
        customOptions={{
          defaultColor: colors.labelsPrimary,
          textColor: colors.backgroundPrimary,
        }}
        onPressHandler={(data) =>
          isLeague(item) ? onLeagueItemOrButtonPress({ data, league: item }) : press({ data, item })
        }
      />
    );
  }
  // What is left is no league and not cancelled, and is over or not active. Without a response
  // from the player the leaderboard stands alone.
  return (
    <View style={styles.buttons}>
      {item.hasUserResponded ? (
        <LookUpButton
          testID={`${id}.response`}
          text={textKeys.response}
          outline={colors.labelsPrimary}
          onPress={() => press({ action: 'response', item })}
        />
      ) : null}
      <LookUpButton
        testID={`${id}.leaderboard`}
        text={textKeys.leaderboard}
        onPress={() => press({ action: 'leaderboard', item })}
      />
    </View>
  );
}
