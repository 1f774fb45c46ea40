import { View } from 'react-native';
import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { TopBar } from '@/widgets/TopBar';
import type { PracticeAction } from '../../rules/practiceQuiz';
import { PracticeQuizCard } from './PracticeQuizCard';

type Props = {
  heading: string;
  quizzes: EndlessPages<PracticeQuiz>;
  onBackPress: () => void;
  onPracticeQuizCardClick: (quiz: PracticeQuiz, action: PracticeAction) => void;
  onPracticeQuizCardImageClick: (quiz: PracticeQuiz) => void;
};

export function PracticeQuizListingUI(props: Props) {
  const { heading, quizzes, onBackPress } = props;
  const { backgroundThemePrimary } = useColors();
  const { top } = useInsets();
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="practiceList" style={{ flex: 1, backgroundColor: backgroundThemePrimary }}>
      <TopBar title={`${heading} ${translationFn(textKeys.quiz)}`} onBackPress={onBackPress} />
      <EndlessList
        testID="practiceList.list"
        pages={quizzes}
        rowHeight={164}
        contentContainerStyle={{ paddingTop: 76 + top, paddingBottom: 24 }}
        renderItem={(quiz) => (
          <PracticeQuizCard
            quiz={quiz}
            onPress={props.onPracticeQuizCardImageClick}
            onButtonPress={props.onPracticeQuizCardClick}
          />
        )}
      />
    </View>
  );
}
