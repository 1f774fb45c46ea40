/*
 * Lays out the page for a finished quiz: a bar with the title, then either the loaded quiz or a
 * state that explains its absence. With a value, a growing list shows the summary as its header
 * and a card for each question. The cards report presses upward, and the two pieces of state here
 * decide whether the dialog on multiple answers or the enlarged picture is on show.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { Loaded } from '@/core/kit/useLoaded';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { GrowingList } from '@/widgets/GrowingList';
import { ImageViewer } from '@/widgets/ImageViewer';
import { Page } from '@/widgets/page/Page';
import type { ResponseQuiz } from '../../rules/responseQuiz';
import { MultipleAnswersDialog } from './MultipleAnswersDialog';
import { QuestionResponseCard } from './QuestionResponseCard';
import { ResponseSummary } from './ResponseSummary';
import { responseViewUIStyles } from './responseViewUIStyles';

type Props = { response: Loaded<ResponseQuiz>; onBackPress: () => void };

export function ResponseViewUI({ response, onBackPress }: Props) {
  const { translationFn } = useCustomTranslation();
  const { value, phase, reload } = response;
  // The optional steps allow the title to be built before the quiz has loaded, and the fallback
  // keeps the word "undefined" out of the bar.
  const title = `${translationFn(textKeys.response)} : ${value?.quiz?.title ?? ''}`;
  // The value is tested before the phase: once there is a quiz it stays on show whatever the phase
  // says. The phase, the retry and the "not participated" text matter just while there is none.
  return (
    <Page testID="response" bar={{ title, onBackPress }}>
      {value ? (
        // Another quiz starts anew.
        <QuestionsResponseUI key={value.quiz?._id} quiz={value} />
      ) : (
        <AbsentState
          phase={phase}
          onRetry={reload}
          goneText={translationFn(textKeys.youHaveNotParticipated)}
          style={{ flex: 1 }}
        />
      )}
    </Page>
  );
}

/** The summary and a card for each question. */
function QuestionsResponseUI({ quiz }: { quiz: ResponseQuiz }) {
  const colors = useColors();
  const styles = responseViewUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Both states live below the keyed element, so a change of quiz id closes the dialog and the
  // viewer as well.
  const [isExplaining, setIsExplaining] = useState(false);
  // Holds the address of the picture to enlarge; a falsy value means no viewer. The setter itself
  // is given to the cards as their callback, so it must go on taking a plain address.
  const [enlarged, setEnlarged] = useState('');
  // The dialog and the viewer stand beside the list, so one of each serves every card. A card's
  // number comes from finding its record by identity, counted from 1: the third record gives index
  // 2 and number 3. The list must therefore hand back the same objects that it was given, not
  // copies.
  return (
    <>
      <GrowingList
        testID="response.questions"
        items={quiz.questions}
        rowHeight={420}
        contentContainerStyle={styles.content}
        header={
          <View style={styles.header}>
            <ResponseSummary quiz={quiz} />
            {quiz.questions.length > 0 ? (
              <AppText role="heading" style={textStyles(colors).largeHeadlineBold}>
                {translationFn(textKeys.questions)}
              </AppText>
            ) : null}
          </View>
        }
        renderItem={(question) => (
          <QuestionResponseCard
            question={question}
            number={quiz.questions.indexOf(question) + 1}
            analytics={quiz.quiz?.participationMetrics?.questionsAnalytics}
            onShowModal={() => setIsExplaining(true)}
            openImageViewerModal={setEnlarged}
          />
        )}
      />
      <MultipleAnswersDialog isVisible={isExplaining} onClose={() => setIsExplaining(false)} />
      {enlarged ? (
        <ImageViewer imageSource={enlarged} closeImageViewer={() => setEnlarged('')} />
      ) : null}
    </>
  );
}
