/*
 * Draws a small card with a quiz's banner beside its title and start time. The caller can replace
 * the start time with children of its own, while banner and title stay.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Mcq } from '@/core/services/records/mcq';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { CardBanner } from '../card/CardBanner';
import { StartTime } from '../card/StartTime';

type Props = {
  /**
   * A partial pick, so a record with some of these fields missing can be shown too.
   */
  quiz: Partial<Pick<Mcq, 'thumbnailImage' | 'title' | 'startDate'>>;
  /** In place of day and hour, where there is more to say. */
  children?: ReactNode;
};

/** Which quiz it is about, and when. */
export function QuizRegistrationBasicQuizCard({ quiz, children }: Props) {
  const colors = useColors();
  const styles = basicQuizCardStyles(colors);
  // `??` falls back to the start time just for null and undefined. A child of `false`, as from
  // `condition && <Note />`, would leave that place blank.
  return (
    <View style={styles.quizContainer}>
      <View style={styles.quizBannerImage}>
        <CardBanner address={quiz.thumbnailImage?.cfUrl} />
      </View>
      <View style={styles.quizTileAndDateContainer}>
        <AppText numberOfLines={3} style={[textStyles(colors).bodyBold, styles.quizTitle]}>
          {quiz.title}
        </AppText>
        {children ?? <StartTime startDate={quiz.startDate} />}
      </View>
    </View>
  );
}

/**
 * The banner takes 48% and clips its picture to the rounded corners; the text column fills what
 * the gap leaves.
 */
const basicQuizCardStyles = stylesFor((colors) =>
  StyleSheet.create({
    quizContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 12,
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    quizBannerImage: { width: '48%', overflow: 'hidden', borderRadius: 10 },
    quizTileAndDateContainer: { flex: 1, gap: 8 },
    quizTitle: { lineHeight: 18 },
  }),
);
