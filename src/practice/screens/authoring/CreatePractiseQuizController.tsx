import { useEffect, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused } from '@/core/navigation/useRoute';
import type { Id } from '@/core/services/records/common';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { useCustomTranslation } from '@/core/services/translation';
import { commonsService } from '@/identity/services/commonsService';
import { textKeys } from '@/texts/textKeys';
import type { AuthoredQuestion } from '../../rules/authoredQuestion';
import {
  findDetailsError,
  quizLimits,
  type DetailsError,
  type QuizDraft,
} from '../../rules/quizDraft';
import { publishQuiz } from '../../services/publishQuiz';
import { CreatePractiseQuizUI, type AuthoringDialog } from './CreatePractiseQuizUI';
import type { Step } from './QuizStepper';
import { useQuizDraft } from './useQuizDraft';

/** Where players write a quiz of their own. */
export function CreatePractiseQuizController() {
  const { translationFn } = useCustomTranslation();
  const { draft, publishing, change, setPublishing, clear } = useQuizDraft();
  const [step, setStep] = useState<Step>(1);
  const [error, setError] = useState<DetailsError>();
  /** The place of the question that is being written; that of a new one is after the last. */
  const [edited, setEdited] = useState<number>();
  const [dialog, ask] = useState<AuthoringDialog>();
  const [published, setPublished] = useState<Id>();

  const [publish, isPublishing] = useOneAtATime(async (finished: QuizDraft) => {
    const outcome = await publishQuiz(finished, publishing, setPublishing);
    if ('failed' in outcome) {
      const refusal = outcome.failed.message || translationFn(textKeys.somethingWentWrong);
      return tellFailure(outcome.failed, refusal);
    }
    clear();
    snackbarRef.showSnackbar(translationFn(textKeys.quizPublished), 'success');
    setPublished(outcome.mcqId);
  });

  // The author may be in a live quiz meanwhile.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!published || !isFocused) return;
    navigation.replace(routes.practiceQuizDetail, { data: { mcqId: published } });
  }, [isFocused, published]);

  if (!draft) return null;
  const { questions } = draft;

  function onStepperStateChange(to: Step) {
    if (!draft || isPublishing) return;
    const found = findDetailsError(draft);
    setError(found);
    if (!found) setStep(to);
  }

  function saveQuestion(question: AuthoredQuestion, index: number) {
    const isNew = index >= questions.length;
    change({
      questions: isNew
        ? [...questions, question]
        : questions.map((one, at) => (at === index ? question : one)),
    });
    if (isNew) setEdited(index + 1);
  }

  function onConfirmingDialog(confirmed: AuthoringDialog) {
    if (confirmed.flow === 'delete') {
      change({ questions: questions.filter((_, at) => at !== confirmed.index) });
    }
    if (confirmed.flow === 'discard') {
      clear();
      navigation.pop();
    }
  }

  return (
    <CreatePractiseQuizUI
      draft={draft}
      step={step}
      // The complaint goes as soon as the field is filled.
      error={findDetailsError(draft) === error ? error : undefined}
      edited={edited}
      dialog={dialog}
      isPublishing={isPublishing}
      onStepperStateChange={onStepperStateChange}
      onChange={change}
      onEditQuestion={(index) => !isPublishing && setEdited(index)}
      onSaveQuestion={saveQuestion}
      onCloseEditor={() => setEdited(undefined)}
      onDeleteQuestion={(index) => !isPublishing && ask({ flow: 'delete', index })}
      onPublishQuestion={() => {
        if (questions.length < quizLimits.minQuestions) ask({ flow: 'inValidateQuestions' });
        else void publish(draft);
      }}
      deleteQuizThumbnailImage={() => {
        const imageId = draft.thumbnail?.mediaId;
        if (imageId) void commonsService.deleteSingleUploadedImage(imageId);
        change({ thumbnail: undefined });
      }}
      // Going back keeps what is written; Cancel throws it away.
      onCancel={() =>
        findDetailsError(draft) === 'title' && questions.length === 0
          ? navigation.pop()
          : ask({ flow: 'discard' })
      }
      onDialogClose={() => ask(undefined)}
      onConfirmingDialog={onConfirmingDialog}
      onBackPress={() => navigation.pop()}
    />
  );
}
