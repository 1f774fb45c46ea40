/*
 * Draws the quizathons as a row of cards that ends in a "view all" tile. The presses of both go
 * through one handler and are told apart by `action`: a card sends 'detail' with its quizathon,
 * the tile sends 'viewAll' alone.
 */
import { memo } from 'react';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { CardRow } from '@/quiz/parts/card/CardRow';
import { getCardSize } from '@/quiz/parts/card/quizCardSize';
import { ViewAllTile } from '@/quiz/parts/card/ViewAllTile';
import { textKeys } from '@/texts/textKeys';
import { Section } from '@/widgets/Section';
import { usePageWidth } from '@/widgets/usePageWidth';
import { RenderQuizathonHorizontalCardItem } from './RenderQuizathonHorizontalCardItem';
import type { QuizathonPress } from './useHomePresses';

type Props = {
  quizathons: readonly Quizathon[];
  onQuizathonPress: (press: QuizathonPress) => void;
};

export const QuizathonSection = memo(function QuizathonSection(props: Props) {
  const { quizathons, onQuizathonPress } = props;
  const { translationFn } = useCustomTranslation();
  // The cards work out their size by the same call, so the width given to the row matches theirs.
  // The row itself is 3 higher than a card, while the tile keeps the card's height.
  const { width, height } = getCardSize(usePageWidth());
  return (
    <Section testID="home.quizathons" title={translationFn(textKeys.quizathons)}>
      <CardRow
        items={quizathons}
        cardWidth={width}
        height={height + 3}
        renderCard={(item) => (
          <RenderQuizathonHorizontalCardItem item={item} onQuizathonPress={onQuizathonPress} />
        )}
        end={
          <ViewAllTile
            testID="home.quizathons.viewAll"
            height={height}
            onPress={() => onQuizathonPress({ action: 'viewAll' })}
          />
        }
      />
    </Section>
  );
});
