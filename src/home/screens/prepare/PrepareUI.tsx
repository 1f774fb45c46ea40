/*
 * Lays out the prepare page: the promotions go to the hub page, and below them come two titled
 * groups of cards, first shows, then exams. Both groups report a press through the same callback,
 * so the id alone tells which card it was.
 */
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { Section } from '@/widgets/Section';
import { GameCards } from '../../parts/GameCards';
import { HubPage } from '../../parts/HubPage';
import type { HubPromotionsProps } from '../../parts/HubPromotions';
import { examCards, showCards, type PrepareId } from './prepareCards';

/**
 * `PrepareId` covers the ids of both groups, so a handler has to deal with each of them.
 */
type Props = HubPromotionsProps & { onFeaturesCardPress: (id: PrepareId) => void };

/** The doors to the games that prepare for shows and exams. */
export function PrepareUI({ promotions, onFeaturesCardPress }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <HubPage testID="prepare" promotions={promotions}>
      <Section title={translationFn(textKeys.kbcPreparation)}>
        <GameCards testID="prepare.game" cards={showCards} onPress={onFeaturesCardPress} />
      </Section>
      <Section hideDivider title={translationFn(textKeys.examPreparation)}>
        <GameCards testID="prepare.game" cards={examCards} onPress={onFeaturesCardPress} />
      </Section>
    </HubPage>
  );
}
