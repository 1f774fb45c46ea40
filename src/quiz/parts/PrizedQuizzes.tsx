import type { Mcq } from '@/core/services/records/mcq';
import { Section } from '@/widgets/Section';
import { usePageWidth } from '@/widgets/usePageWidth';
import { CardRow } from './card/CardRow';
import { getCardSize } from './card/quizCardSize';
import {
  RenderPrizedQuizHorizontalCardItem,
  type QuizPress,
} from './card/RenderPrizedQuizHorizontalCardItem';
import { ViewAllTile } from './card/ViewAllTile';

export type QuizzesPress = QuizPress | { action: 'viewAll'; flow?: string; data?: undefined };

type Props = {
  quizzes?: readonly Mcq[];
  sectionTitle?: string;
  /** Names the section in the press of its last tile. */
  flow?: string;
  /** Should stay the same: the cards are drawn anew with it. */
  onQuizzesItemOrButtonPress: (press: QuizzesPress) => void;
  showViewAll?: boolean;
  hideDivider?: boolean;
};

/** A row of quizzes under a title; nothing when there are none. */
export function PrizedQuizzes(props: Props) {
  const { quizzes, sectionTitle, flow, onQuizzesItemOrButtonPress, showViewAll } = props;
  const { width, height } = getCardSize(usePageWidth());
  if (!quizzes?.length) return null;
  return (
    <Section title={sectionTitle} hideDivider={props.hideDivider} testID={`quizzes.${flow}`}>
      <CardRow
        items={quizzes}
        cardWidth={width}
        height={height + 3}
        renderCard={(quiz) => (
          <RenderPrizedQuizHorizontalCardItem
            item={quiz}
            onQuizzesItemOrButtonPress={onQuizzesItemOrButtonPress}
          />
        )}
        end={
          showViewAll ? (
            <ViewAllTile
              testID={`quizzes.${flow}.viewAll`}
              height={height}
              onPress={() => onQuizzesItemOrButtonPress({ action: 'viewAll', flow })}
            />
          ) : null
        }
      />
    </Section>
  );
}
