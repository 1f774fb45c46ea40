import { View } from 'react-native';
import type { Mcq } from '@/core/services/records/mcq';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { QuizActionButton } from '@/quiz/parts/button/QuizActionButton';
import { LookUpButton } from '@/quiz/parts/LookUpButton';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import type { ButtonAction } from '@/quiz/rules/quizAction';
import { textKeys } from '@/texts/textKeys';
import { prizedQuizDetailUIStyles } from './prizedQuizDetailUIStyles';

export type FooterAction = ButtonAction | 'response' | 'leaderboard';

type Props = { mcqInfo: Mcq; isLoading: boolean; onPress: (action: FooterAction) => void };

/** The one thing to do with the quiz now, or the ways to its results. */
export function DetailFooter({ mcqInfo, isLoading, onPress }: Props) {
  const colors = useColors();
  const styles = prizedQuizDetailUIStyles(colors);
  const { bottom } = useInsets();
  useQuizMoments(mcqInfo);
  const isOver = mcqInfo.status === 'completed';
  // Until the details are here, nobody knows whether there is still a place.
  if (!isOver && isLoading) return null;
  return (
    <View style={[styles.footer, { paddingBottom: 12 + bottom }]}>
      {isOver ? (
        <>
          {mcqInfo.hasUserRegistered ? (
            <LookUpButton
              testID="quizDetail.response"
              size="large"
              text={textKeys.response}
              outline={colors.labelsPrimary}
              onPress={() => onPress('response')}
            />
          ) : null}
          <LookUpButton
            testID="quizDetail.leaderboard"
            size="large"
            text={textKeys.leaderboard}
            onPress={() => onPress('leaderboard')}
          />
        </>
      ) : (
        <QuizActionButton
          size="large"
          testID="quizDetail.button"
          mcqInfo={mcqInfo}
          onPressHandler={({ action }) => onPress(action)}
          customOptions={{
            defaultColor: colors.labelsPrimary,
            textColor: colors.backgroundPrimary,
            gradientStyle: { flex: 1 },
          }}
        />
      )}
    </View>
  );
}
