/*
 * Shows one card for each level that can be resumed, a loader while the cards are absent, and
 * nothing for an empty list. It adds the number of the level to the common tall card and hands the
 * pressed card back unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { CardRow } from '@/quiz/parts/card/CardRow';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { LogoLoader } from '@/widgets/LogoLoader';
import { Section } from '@/widgets/Section';
import type { ResumeCard } from './gameCards';
import { CARD_HEIGHT, CARD_WIDTH, TallCard } from './TallCard';

type Props = {
  /** Absent while they are on their way. */
  cards?: readonly ResumeCard[];
  onPress: (card: ResumeCard) => void;
};

/** Back into the levels that the player is on; nothing when there are none. */
export function ResumeSection({ cards, onPress }: Props) {
  const { translationFn } = useCustomTranslation();
  // Absent cards give undefined here, which is not 0, so they go on to the loader. An empty list
  // takes the heading away as well.
  if (cards?.length === 0) return null;
  return (
    <Section testID="practice.resume" title={translationFn(textKeys.resumeLevels)}>
      {cards ? (
        <CardRow
          items={cards}
          cardWidth={CARD_WIDTH}
          height={CARD_HEIGHT}
          renderCard={(card) => (
            <TallCard
              {...card}
              testID={`practice.resume.${card.id}`}
              action={textKeys.play}
              onPress={() => onPress(card)}
            >
              <Level number={card.quizLevel} />
            </TallCard>
          )}
        />
      ) : (
        <View style={styles.waiting}>
          <LogoLoader size={70} />
        </View>
      )}
    </Section>
  );
}

/**
 * Returns a fragment, so that both texts become direct children of the card and are spaced by its
 * gap. Their colour is the one the card uses for its name.
 */
function Level({ number }: { number: number }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const { subHeadlineBold, largeHeadlineExtraBold } = textStyles(colors);
  const color = colors.nonAdaptableLightText;
  return (
    <>
      <AppText style={[subHeadlineBold, { color }]}>{translationFn(textKeys.level)}</AppText>
      <AppText style={[largeHeadlineExtraBold, { color }]}>{number}</AppText>
    </>
  );
}

/**
 * As high as the row that takes its place, so that the page below does not jump when cards arrive.
 */
const styles = StyleSheet.create({
  waiting: { height: CARD_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
