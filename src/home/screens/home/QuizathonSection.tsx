import { memo } from 'react';
import type { Quizathon } from '@/core/services/records/quizathon';
import { textKeys } from '@/texts/textKeys';
import { useCustomTranslation } from '@/texts/translation';
import { CardRow } from '../../parts/CardRow';
import { getCardSize } from '../../parts/quizCardSize';
import { RenderQuizathonHorizontalCardItem } from '../../parts/RenderQuizathonHorizontalCardItem';
import { Section } from '../../parts/Section';
import { usePageWidth } from '../../parts/usePageWidth';
import { ViewAllTile } from '../../parts/ViewAllTile';
import type { QuizathonPress } from './useHomePresses';

type Props = {
  quizathons: readonly Quizathon[];
  onQuizathonPress: (press: QuizathonPress) => void;
};

export const QuizathonSection = memo(function QuizathonSection(props: Props) {
  const { quizathons, onQuizathonPress } = props;
  const { translationFn } = useCustomTranslation();
  const { width, height } = getCardSize(usePageWidth());
  return (
    <Section testID="home.quizathons" title={translationFn(textKeys.quizathons)}>
      <CardRow
        items={quizathons}
        cardWidth={width}
        height={height + 6}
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
