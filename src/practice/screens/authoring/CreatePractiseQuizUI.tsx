/*
 * Puts the quiz writing screen together: the page with its stepper and bottom buttons, the
 * question editor above it, the picture popup and the dialogs. Nearly everything is passed in, and
 * actions go back up through callbacks. Its own state is whether the picture popup is open, plus a
 * reference to the scroll view of the first step. The step shown follows the props, so a press on
 * Next or on the stepper is a request that the owner may turn down.
 */
import { useRef, useState, type ComponentRef } from 'react';
import type { ScrollView } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { ImageUploader } from '@/profile/parts/ImageUploader';
import { QUIZ_PICTURE } from '@/profile/services/shrinkPhoto';
import { textKeys } from '@/texts/textKeys';
import { ConfirmationDialog, type ConfirmationDialogData } from '@/widgets/ConfirmationDialog';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { PageScroll } from '@/widgets/page/PageScroll';
import type { DetailsError, QuizDraft } from '../../rules/quizDraft';
import type { QuizDesk } from '../../services/quizDesk';
import { AddQuestionsUI } from './AddQuestionsUI';
import { authoringStyles } from './authoringStyles';
import { CreatePractiseQuizDetailUI } from './CreatePractiseQuizDetailUI';
import { CreateQuestionUI } from './CreateQuestionUI';
import { QuizBottomNavigation } from './QuizBottomNavigation';
import { QuizStepper, type Step } from './QuizStepper';

/** Asks before something is deleted, or tells that questions are missing. */
export type AuthoringDialog =
  { flow: 'delete'; index: number } | { flow: 'inValidateQuestions' } | { flow: 'discard' };

type Props = {
  desk: QuizDesk;
  draft: QuizDraft;
  /** Whether a question is being written. */
  isWriting: boolean;
  step: Step;
  error: DetailsError;
  /**
   * Undefined while no dialog is open.
   */
  dialog?: AuthoringDialog;
  isPublishing: boolean;
  onStepperStateChange: (step: Step) => void;
  onChange: (change: Partial<QuizDraft>) => void;
  onEditQuestion: (index: number) => void;
  onDeleteQuestion: (index: number) => void;
  onPublishQuestion: () => void;
  deleteQuizThumbnailImage: () => void;
  onCancel: () => void;
  /**
   * Clears the dialog, while onConfirmingDialog carries out what was asked; the two are separate
   * callbacks.
   */
  onDialogClose: () => void;
  onConfirmingDialog: (dialog: AuthoringDialog) => void;
  onBackPress: () => void;
};

export function CreatePractiseQuizUI(props: Props) {
  const { draft, isWriting, step, onChange, onStepperStateChange } = props;
  const styles = authoringStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const [isAddingThumbnail, setIsAddingThumbnail] = useState(false);
  // Empty during the second step, because the scroll view is mounted in the first one only; hence
  // the optional call on it.
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  // The question editor is a sibling of the page, not a replacement, so the page stays mounted
  // beneath it and keeps its place. Adding a question passes the index after the last one: with
  // three questions, 0 to 2 edit and 3 stands for a new one.
  return (
    <>
      <Page
        testID="createQuiz"
        isCovered={isWriting}
        bar={{ title: translationFn(textKeys.createQuiz), onBackPress: props.onBackPress }}
        foot={
          <QuizBottomNavigation
            stepperState={step}
            showLoader={props.isPublishing}
            onCancel={props.onCancel}
            onNext={() => {
              // What may be missing stands at the top.
              scrollView.current?.scrollTo({ y: 0 });
              // Only asks for the second step. If the details have an error the first one stays,
              // by then scrolled to where the complaint appears.
              onStepperStateChange(2);
            }}
            onPublishQuestion={props.onPublishQuestion}
          />
        }
      >
        <PageBody scrollsInside>
          <QuizStepper stepperState={step} onStepperStateChange={onStepperStateChange} />
          {step === 1 ? (
            <PageScroll
              ref={scrollView}
              contentContainerStyle={[styles.content, { paddingTop: 12 }]}
            >
              <CreatePractiseQuizDetailUI
                draft={draft}
                error={props.error}
                onChange={onChange}
                onAddThumbnail={() => setIsAddingThumbnail(true)}
                deleteQuizThumbnailImage={props.deleteQuizThumbnailImage}
              />
            </PageScroll>
          ) : (
            <AddQuestionsUI
              draft={draft}
              onEditDetails={() => onStepperStateChange(1)}
              onAddQuestion={() => props.onEditQuestion(draft.questions.length)}
              onEditQuestion={props.onEditQuestion}
              onDeleteQuestion={props.onDeleteQuestion}
            />
          )}
        </PageBody>
      </Page>
      {isWriting ? <CreateQuestionUI desk={props.desk} /> : null}
      <ImageUploader
        modalVisible={isAddingThumbnail}
        longestSide={QUIZ_PICTURE}
        onModalStateChange={setIsAddingThumbnail}
        setImageAfterUpload={(thumbnail) => onChange({ thumbnail })}
      />
      <Dialog {...props} />
    </>
  );
}

/**
 * Keyed by the flow of the dialog, so a new flow needs an entry here to have a body text.
 */
const bodies = {
  delete: textKeys.deleteQuestionMessage,
  discard: textKeys.writtenWillBeDeleted,
  inValidateQuestions: textKeys.inValidQuestionsCountMessage,
};

/**
 * Builds the texts for the open dialog. Two flows ask for a decision and get Cancel and Confirm;
 * the notice about missing questions has a single OK.
 */
function Dialog({ dialog, onDialogClose, onConfirmingDialog }: Props) {
  const { translationFn } = useCustomTranslation();
  if (!dialog) return null;
  const isQuestion = dialog.flow !== 'inValidateQuestions';
  // Capitals are applied after translation, since a changed key would no longer find its text.
  const upper = (key: typeof textKeys.ok) => translationFn(key).toUpperCase();
  const data: ConfirmationDialogData = {
    visible: true,
    options: {
      headerText: translationFn(isQuestion ? textKeys.areYouSure : textKeys.inValidQuestionsCount),
      bodyText: translationFn(bodies[dialog.flow]),
      cancelButtonText: isQuestion ? upper(textKeys.cancel) : undefined,
      confirmButtonText: upper(isQuestion ? textKeys.confirm : textKeys.ok),
    },
  };
  // The dialog itself goes back with the confirmation, so the owner learns the flow and, for a
  // deletion, which index was meant. Closing ignores whatever the widget reports and just clears
  // the dialog.
  return (
    <ConfirmationDialog
      confirmationDialogData={data}
      onConfirmationDialogDataChange={onDialogClose}
      onConfirmation={() => onConfirmingDialog(dialog)}
    />
  );
}
