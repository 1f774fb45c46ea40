/*
 * Draws the practice page from top to bottom: levels to resume, the games, and a row of categories
 * that ends in a tile for the full list. Games and categories come from constant lists, while
 * promotions, resume cards and handlers are props. It keeps no state of its own and reports
 * presses upwards.
 */
import { useCustomTranslation } from '@/core/services/translation';
import { CardRow } from '@/quiz/parts/card/CardRow';
import { ViewAllTile } from '@/quiz/parts/card/ViewAllTile';
import { textKeys } from '@/texts/textKeys';
import { Section } from '@/widgets/Section';
import { GameCards } from '../../parts/GameCards';
import { HubPage } from '../../parts/HubPage';
import type { HubPromotionsProps } from '../../parts/HubPromotions';
import { categoryCards, type CategoryCard } from './categoryCards';
import { gameCards, type GameId, type ResumeCard } from './gameCards';
import { ResumeSection } from './ResumeSection';
import { CARD_HEIGHT, CARD_WIDTH, TallCard } from './TallCard';

type Props = HubPromotionsProps & {
  /** Absent while they are on their way. */
  resumeCards?: readonly ResumeCard[];
  /**
   * The id is enough here, as the start screen is found from it. The two handlers below get the
   * whole card, because its level or its name goes along to the next screen.
   */
  onGamesCardPress: (id: GameId) => void;
  onResumeGamesCardPress: (card: ResumeCard) => void;
  onCategoryPress: (card: CategoryCard) => void;
  onViewAllCategoryClick: () => void;
};

/** The doors to all games, and to the practice quizzes. */
export function PracticeGamesUI(props: Props) {
  const { translationFn } = useCustomTranslation();
  // ResumeSection is rendered in any case and decides itself between cards, a loader and nothing.
  // The row of categories gets the same width and height that TallCard uses in its own styles, so
  // both have to come from the same constants.
  return (
    <HubPage testID="practice" promotions={props.promotions}>
      <ResumeSection cards={props.resumeCards} onPress={props.onResumeGamesCardPress} />
      <Section title={translationFn(textKeys.miniGames)}>
        <GameCards testID="practice.game" cards={gameCards} onPress={props.onGamesCardPress} />
      </Section>
      <Section
        hideDivider
        title={`${translationFn(textKeys.practice)} ${translationFn(textKeys.quizzes)}`}
      >
        <CardRow
          items={categoryCards}
          cardWidth={CARD_WIDTH}
          height={CARD_HEIGHT}
          renderCard={(card) => (
            <TallCard
              {...card}
              testID={`practice.category.${card._id}`}
              action={textKeys.select}
              onPress={() => props.onCategoryPress(card)}
            />
          )}
          end={
            <ViewAllTile
              testID="practice.viewAll"
              height={CARD_HEIGHT}
              onPress={props.onViewAllCategoryClick}
            />
          }
        />
      </Section>
    </HubPage>
  );
}
