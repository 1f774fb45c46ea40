import { useState } from 'react';
import type { Media } from '@/core/services/records/common';
import type { OptionType } from '@/core/services/records/question';
import { useCustomTranslation } from '@/core/services/translation';
import { commonsService } from '@/identity/services/commonsService';
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { ConfirmationDialogData } from '@/widgets/ConfirmationDialog';
import {
  addOption,
  check,
  findImage,
  hasOptionContent,
  isSound,
  questionInitialObject,
  removeImage,
  removeOption,
  setMedia,
  setOptionString,
  setOptionType,
  setQuestionString,
  toggleCorrect,
  type AuthoredQuestion,
  type MediaTarget,
} from '../../rules/authoredQuestion';

type Options = {
  /** The one that is edited; nothing for a new one. */
  question?: AuthoredQuestion;
  onSave: (question: AuthoredQuestion) => void;
  onClose: () => void;
};

/** The question that is being written. It becomes part of the quiz when it is saved. */
export function useQuestionDraft({ question, onSave, onClose }: Options) {
  const { translationFn } = useCustomTranslation();
  const [first, setFirst] = useState(question ?? questionInitialObject);
  const [draft, setDraft] = useState(first);
  /** Where the next uploaded file goes; the dialog is open as long as there is a target. */
  const [target, setTarget] = useState<MediaTarget>();
  /** Pictures to delete from the service once the question is saved without them. */
  const [removed, setRemoved] = useState<readonly string[]>([]);
  const [asked, ask] = useState<{ text: TextKey; onConfirm: () => void; isOpen: boolean }>();

  /** Counts up when what is still being uploaded has lost its place: another question, or other options. */
  const [places, setPlaces] = useState(0);
  const movePlaces = () => setPlaces((count) => count + 1);

  const confirm = (text: TextKey, onConfirm: () => void) => ask({ text, onConfirm, isOpen: true });
  const change = (step: (draft: AuthoredQuestion) => AuthoredQuestion) => setDraft(step);

  function deleteRemoved() {
    removed.forEach((imageId) => void commonsService.deleteSingleUploadedImage(imageId));
    setRemoved([]);
  }

  function save(isFollowed: boolean) {
    const checked = check(draft);
    setDraft(checked);
    if (!isSound(checked)) return;
    deleteRemoved();
    onSave({ ...checked, saved: true });
    if (!isFollowed) return onClose();
    setFirst(questionInitialObject);
    setDraft(questionInitialObject);
    movePlaces();
  }

  /** Asks first if something was written. */
  function leave() {
    if (draft === first) return onClose();
    confirm(textKeys.writtenWillBeDeleted, () => {
      if (!question) deleteRemoved();
      onClose();
    });
  }

  const dialog: ConfirmationDialogData = {
    visible: asked?.isOpen === true,
    options: {
      headerText: translationFn(textKeys.areYouSure),
      bodyText: asked && translationFn(asked.text),
      cancelButtonText: translationFn(textKeys.cancel).toUpperCase(),
      confirmButtonText: translationFn(textKeys.confirm).toUpperCase(),
    },
  };

  return {
    draft,
    places,
    target,
    setTarget,
    save,
    leave,
    dialog,
    onDialogClose: () => ask((last) => last && { ...last, isOpen: false }),
    onDialogConfirm: () => asked?.onConfirm(),

    onQuestionChange: (text: string) => change((now) => setQuestionString(now, text)),
    onExplanationChange: (text: string) =>
      change((now) => ({ ...now, answerExplanation: text.trimStart() })),
    onOptionTextChanges: (index: number, text: string) =>
      change((now) => setOptionString(now, index, text)),
    onCorrectOptionChange: (index: number) => change((now) => toggleCorrect(now, index)),
    onAddMoreOption: () => change(addOption),
    onDeleteOption(index: number) {
      change((now) => removeOption(now, index));
      movePlaces();
    },

    onOptionTypeChanges(type: OptionType) {
      if (type === draft.selectedOptionType) return;
      const changeType = () => {
        change((now) => setOptionType(now, type));
        movePlaces();
      };
      if (hasOptionContent(draft)) confirm(textKeys.optionTypeChangeMessage, changeType);
      else changeType();
    },

    setMediaAfterUpload(media: Media) {
      if (target) change((now) => setMedia(now, target, media));
    },

    deleteUploadedImage: (from: MediaTarget) =>
      confirm(textKeys.deleteImageMessage, () => {
        const imageId = findImage(draft, from)?.mediaId;
        if (imageId) setRemoved([...removed, imageId]);
        change((now) => removeImage(now, from));
      }),
  };
}

export type QuestionDraft = ReturnType<typeof useQuestionDraft>;
