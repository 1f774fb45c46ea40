/*
 * Draws the list page: a bar titled with the category's heading, and an endless list of cards
 * whose presses go up to the controller.
 */
import { StyleSheet } from 'react-native';
import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textKeys } from '@/texts/textKeys';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { Page } from '@/widgets/page/Page';
import type { PracticeAction } from '../../rules/practiceQuiz';
import { PracticeQuizCard } from './PracticeQuizCard';

type Props = {
  heading: string;
  /**
   * Handed to the list whole, including the controller's own loadMore, so paging needs no code
   * here.
   */
  quizzes: EndlessPages<PracticeQuiz>;
  onBackPress: () => void;
  /**
   * Receives presses on a card's action buttons, together with the action chosen.
   */
  onPracticeQuizCardClick: (quiz: PracticeQuiz, action: PracticeAction) => void;
  /**
   * Receives a press on the card itself, as its onPress, and not only one on the picture.
   */
  onPracticeQuizCardImageClick: (quiz: PracticeQuiz) => void;
};

export function PracticeQuizListingUI(props: Props) {
  const { heading, quizzes, onBackPress } = props;
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="practiceList"
      bar={{ title: `${heading} ${translationFn(textKeys.quiz)}`, onBackPress }}
    >
      <EndlessList
        testID="practiceList.list"
        pages={quizzes}
        rowHeight={164}
        contentContainerStyle={styles.list}
        renderItem={(quiz) => (
          <PracticeQuizCard
            quiz={quiz}
            onPress={props.onPracticeQuizCardImageClick}
            onButtonPress={props.onPracticeQuizCardClick}
          />
        )}
      />
    </Page>
  );
}

/**
 * No colours are involved, so one sheet made at load time serves every render.
 */
const styles = StyleSheet.create({ list: { ...column, paddingHorizontal: 16 } });
