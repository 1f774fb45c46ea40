/*
 * Draws one quizathon as a card with banner, prize, title, dates, number of quizzes and a button
 * for the details. The frame and the button share one press, so a tap on either reports the same
 * 'detail' action with the whole record. The card sizes itself from the page width, by the same
 * function that QuizathonSection uses for its row.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { CardBanner } from '@/quiz/parts/card/CardBanner';
import { CardFrame } from '@/quiz/parts/card/CardFrame';
import { PrizeLine } from '@/quiz/parts/card/PrizeLine';
import { getCardSize } from '@/quiz/parts/card/quizCardSize';
import { EventDates } from '@/quizathons/parts/EventDates';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { usePageWidth } from '@/widgets/usePageWidth';

type Props = {
  item: Quizathon;
  /**
   * Narrower than what the section's handler accepts: a card can only ask for details, never for
   * the whole list.
   */
  onQuizathonPress: (press: { action: 'detail'; quizathon: Quizathon }) => void;
};

/** One series of quizzes in a row of them. */
export const RenderQuizathonHorizontalCardItem = memo(function QuizathonCard(props: Props) {
  const { item: quizathon, onQuizathonPress } = props;
  const colors = useColors();
  const styles = quizathonHorizontalCardStyle(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The record goes along with the press, so the receiver need not look it up by its id.
  const open = () => onQuizathonPress({ action: 'detail', quizathon });
  return (
    <CardFrame
      testID={`quizathonCard.${quizathon._id}`}
      label={quizathon.title}
      onPress={open}
      {...getCardSize(usePageWidth())}
    >
      <CardBanner address={quizathon.thumbnailImage?.cfUrl} />
      <View style={styles.body}>
        <PrizeLine rupees={quizathon.totalPrizeAmount} />
        <AppText aria-hidden numberOfLines={1} style={[text.bodySemiBold, styles.title]}>
          {quizathon.title}
        </AppText>
        <EventDates {...quizathon} />
        <AppText style={[text.captionRegular, text.labelsSecondary, styles.line]}>
          {`${translationFn(textKeys.quizzes)}: ${quizathon.totalAssociatedMcqCount ?? 0}`}
        </AppText>
        <PrimaryButton
          testID={`quizathonCard.${quizathon._id}.button`}
          size="small"
          color={colors.labelsPrimary}
          icon="arrowForward"
          iconPosition="end"
          title={translationFn(textKeys.viewDetails)}
          onPress={open}
          style={styles.button}
        />
      </View>
    </CardFrame>
  );
});

/**
 * The body fills what the banner leaves free, and the button's automatic top margin pushes it to
 * the bottom, so buttons line up along the row even when the content above differs in height. The
 * title is held to one line and hidden from screen readers, as the frame already carries it as its
 * label.
 */
const quizathonHorizontalCardStyle = stylesFor(() =>
  StyleSheet.create({
    body: { flex: 1, padding: 12, gap: 4 },
    title: { lineHeight: 20 },
    line: { lineHeight: 16 },
    button: { marginTop: 'auto' },
  }),
);
