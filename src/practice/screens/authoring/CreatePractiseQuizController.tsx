/*
 * Holds the state of the quiz writing screen and decides what each action in it does. The draft
 * itself lives in the quiz desk, which is read through slices and changed through its methods; the
 * step, the complaint, the open dialog and the published id are kept here. Publishing runs in two
 * stages: the service call stores the new id, and an effect then leaves for the quiz's detail
 * page.
 */
import { useEffect, useState } from 'react';
import { routes } from '@/core/config/routes';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { useIsFocused } from '@/core/navigation/useRoute';
import type { Id } from '@/core/services/records/common';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellRefusal } from '@/core/services/tellRefusal';
import { useCustomTranslation } from '@/core/services/translation';
import { useSlice } from '@/core/store/useSlice';
import { commonsService } from '@/identity/services/commonsService';
import { textKeys } from '@/texts/textKeys';
import { findDetailsError, quizLimits, type DetailsError } from '../../rules/quizDraft';
import { publishQuiz } from '../../services/publishQuiz';
import { quizDesk } from '../../services/quizDesk';
import { CreatePractiseQuizUI, type AuthoringDialog } from './CreatePractiseQuizUI';
import type { Step } from './QuizStepper';

/** Where players write a quiz of their own. */
export function CreatePractiseQuizController() {
  const { translationFn } = useCustomTranslation();
  // State keeps the desk of the first render, so the slices and handlers below work on one desk
  // for as long as the screen is mounted.
  const [desk] = useState(quizDesk);
  const draft = useSlice(desk, (all) => all.draft);
  const isWriting = useSlice(desk, (all) => all.writing !== undefined);
  const [step, setStep] = useState<Step>(1);
  // Questions belong to the second one, also when the app was closed while one was written.
  if (isWriting && step === 1) setStep(2);
  const [error, setError] = useState<DetailsError>();
  const [dialog, askPlayer] = useState<AuthoringDialog>();
  // Set once publishing has succeeded; the effect below waits for it.
  const [published, setPublished] = useState<Id>();

  const [publish, isPublishing] = useOneAtATime(async () => {
    // A refusal comes back as a value. It is told to the player and ends here, so the id stays
    // unset and the screen stays open.
    const outcome = await publishQuiz(desk);
    if ('failed' in outcome) return tellRefusal(outcome.failed, textKeys.somethingWentWrong);
    snackbarRef.showSnackbar(translationFn(textKeys.quizPublished), 'success');
    setPublished(outcome.mcqId);
  });

  // The author may be in a live quiz meanwhile.
  const isFocused = useIsFocused();
  // Focus is a dependency, so a quiz published while another screen is in front opens its detail
  // page when this one is shown again, rather than replacing it behind the player's back.
  useEffect(() => {
    if (!published || !isFocused) return;
    navigation.replace(routes.practiceQuizDetail, { data: { mcqId: published } });
  }, [isFocused, published]);

  // Stands after the hooks, since React needs them to run in the same order on each render.
  if (!draft) return null;
  const { questions } = draft;

  // Both directions pass the same check: with a details error the step stays and the complaint is
  // set. Nothing moves during publishing.
  function onStepperStateChange(to: Step) {
    if (!draft || isPublishing) return;
    const found = findDetailsError(draft);
    setError(found);
    if (!found) setStep(to);
  }

  function onConfirmingDialog(confirmed: AuthoringDialog) {
    if (confirmed.flow === 'delete') {
      // Removes by position, so index 1 of three questions leaves the first and the third.
      void desk.changeQuiz({ questions: questions.filter((_, at) => at !== confirmed.index) });
    }
    if (confirmed.flow === 'discard') {
      void desk.clear();
      navigation.pop();
    }
  }

  return (
    <CreatePractiseQuizUI
      desk={desk}
      draft={draft}
      isWriting={isWriting}
      step={step}
      // The complaint goes as soon as the field is filled.
      error={findDetailsError(draft) === error ? error : undefined}
      dialog={dialog}
      isPublishing={isPublishing}
      onStepperStateChange={onStepperStateChange}
      onChange={desk.changeQuiz}
      onEditQuestion={(index) => !isPublishing && void desk.openQuestion(index)}
      onDeleteQuestion={(index) => !isPublishing && askPlayer({ flow: 'delete', index })}
      onPublishQuestion={() => {
        // Too few questions bring up a notice in place of the service call.
        if (questions.length < quizLimits.minQuestions) askPlayer({ flow: 'inValidateQuestions' });
        else void publish();
      }}
      deleteQuizThumbnailImage={() => {
        // The deletion on the service is not awaited; the draft lets go of the picture at once,
        // whatever the outcome.
        const imageId = draft.thumbnail?.mediaId;
        if (imageId) void commonsService.deleteSingleUploadedImage(imageId);
        void desk.changeQuiz({ thumbnail: undefined });
      }}
      // Going back keeps what is written; Cancel throws it away.
      onCancel={() =>
        findDetailsError(draft) === 'title' && questions.length === 0
          ? navigation.pop()
          : askPlayer({ flow: 'discard' })
      }
      onDialogClose={() => askPlayer(undefined)}
      onConfirmingDialog={onConfirmingDialog}
      onBackPress={() => navigation.pop()}
    />
  );
}
