/*
 * Shows one practice quiz in the list, with its title, picture, two counts and action buttons. The
 * actions that the rules allow also decide whether the description appears. A press on the card
 * and a press on a button leave by separate callbacks, and both hand back the whole quiz.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { IconName } from '@/assets/icons';
import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { NamedCount } from '@/widgets/NamedCount';
import { PracticeCard } from '../../parts/PracticeCard';
import { PracticeQuizButtons } from '../../parts/PracticeQuizButtons';
import { getPracticeActions, type PracticeAction } from '../../rules/practiceQuiz';

type Props = {
  quiz: PracticeQuiz;
  /**
   * Takes the quiz as an argument, so the list can give the same function to every card instead of
   * making one per row.
   */
  onPress: (quiz: PracticeQuiz) => void;
  onButtonPress: (quiz: PracticeQuiz, action: PracticeAction) => void;
};

export const PracticeQuizCard = memo(function PracticeQuizCard(props: Props) {
  const { quiz, onPress, onButtonPress } = props;
  const { bodyMedium, labelsSecondary } = textStyles(useColors());
  const { title, description, thumbnailImage, questionCount, participantCount } = quiz;
  // More than one possible action counts as over. Such a card drops its description; with a single
  // action the description shows, cut at two lines.
  const isOver = getPracticeActions(quiz).length > 1;
  return (
    <PracticeCard
      testID="practiceList.card"
      title={title}
      picture={{ uri: thumbnailImage?.cfUrl }}
      onPress={() => onPress(quiz)}
    >
      {isOver || !description ? null : (
        <AppText numberOfLines={2} style={[bodyMedium, labelsSecondary, { lineHeight: 19 }]}>
          {description}
        </AppText>
      )}
      <View style={{ flexDirection: 'row', gap: 16 }}>
        <Count icon="quiz" name={textKeys.questions} count={questionCount} />
        <Count icon="people" name={textKeys.participants} count={participantCount ?? 0} />
      </View>
      <PracticeQuizButtons quiz={quiz} onPress={(action) => onButtonPress(quiz, action)} />
    </PracticeCard>
  );
});

/**
 * The name is a text key and not finished text, so NamedCount receives key and number together.
 */
type CountProps = { icon: IconName; name: TextKey; count: number };

/**
 * Expects a number. The card turns a missing participant count into 0 before it gets here.
 */
function Count({ icon, name, count }: CountProps) {
  const colors = useColors();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 5 }}>
      <Icon name={icon} size={18} color={colors.iconsSecondary} />
      <NamedCount name={name} style={textStyles(colors).bodySemiBold}>
        {count}
      </NamedCount>
    </View>
  );
}
