/*
 * Draws one event as a card that can be pressed as a whole or by its button, both of which hand
 * the entire event to `onPress`. The upper row holds the picture beside the prize pool, title and
 * dates; the lower one holds the number of quizzes and the button. The card is memoised, so it is
 * drawn anew for its props only when the event object or the callback is another one.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { CardBanner } from '@/quiz/parts/card/CardBanner';
import { CardFrame } from '@/quiz/parts/card/CardFrame';
import { PrizePool } from '@/quiz/parts/card/PrizePool';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { usePageWidth } from '@/widgets/usePageWidth';
import { EventDates } from '../../parts/EventDates';

type Props = {
  item: Quizathon;
  /** Should stay the same: the cards are drawn anew with it. */
  onPress: (quizathon: Quizathon) => void;
};

/** One event, as wide as the page. */
export const QuizathonCard = memo(function QuizathonCard({ item: quizathon, onPress }: Props) {
  const colors = useColors();
  const { bodySemiBold, captionMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A missing count is treated as 0, and the line below then stays blank. Its text element remains
  // all the same, since its `flex: 1` fills the space to the left of the button.
  const { _id, title, totalAssociatedMcqCount: count = 0 } = quizathon;
  const open = () => onPress(quizathon);
  // The 32 leaves 16 on either side: a page 390 wide gets a card of 358. The title is the label of
  // the frame, which is why the visible title is hidden from screen readers; otherwise it could be
  // read out twice.
  return (
    <CardFrame testID={`quizathon.${_id}`} label={title} width={usePageWidth() - 32} onPress={open}>
      <View style={styles.body}>
        <View style={styles.row}>
          <View style={styles.banner}>
            <CardBanner address={quizathon.thumbnailImage?.cfUrl} />
          </View>
          <View style={styles.lines}>
            <PrizePool quiz={{ overallPrizePoolInInr: quizathon.totalPrizeAmount }} />
            <AppText aria-hidden numberOfLines={2} style={[bodySemiBold, styles.title]}>
              {title}
            </AppText>
            <EventDates {...quizathon} />
          </View>
        </View>
        <View style={styles.row}>
          <AppText style={[captionMedium, labelsSecondary, styles.count]}>
            {count > 0 ? `${translationFn(textKeys.quizzes)}: ${count}` : ''}
          </AppText>
          <PrimaryButton
            testID={`quizathon.${_id}.button`}
            size="small"
            color={colors.labelsPrimary}
            icon="arrowForward"
            iconPosition="end"
            title={translationFn(textKeys.viewDetails)}
            onPress={open}
            style={styles.button}
          />
        </View>
      </View>
    </CardFrame>
  );
});

const styles = StyleSheet.create({
  body: { gap: 12, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  banner: { width: '48%', overflow: 'hidden', borderRadius: 10 },
  lines: { flex: 1, gap: 4 },
  title: { lineHeight: 18 },
  count: { flex: 1 },
  button: { width: '49%' },
});
