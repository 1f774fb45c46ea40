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

const isSame = (one: MediaTarget, other?: MediaTarget) =>
  JSON.stringify(one) === JSON.stringify(other);

/** The question that is being written. It becomes part of the quiz when it is saved. */
export function useQuestionDraft({ question, onSave, onClose }: Options) {
  const { translationFn } = useCustomTranslation();
  const [first, setFirst] = useState(question ?? questionInitialObject);
  const [draft, setDraft] = useState(first);
  /** Where files go. Each place has a dialog of its own, which may still send one when it is closed. */
  const [places, setPlaces] = useState<readonly MediaTarget[]>([]);
  /** Where the next file goes; its dialog is open as long as there is a target. */
  const [target, setTarget] = useState<MediaTarget>();
  /** Pictures to delete from the service once the question is saved without them. */
  const [removed, setRemoved] = useState<readonly string[]>([]);
  const [asked, ask] = useState<{ text: TextKey; onConfirm: () => void; isOpen: boolean }>();

  const forgetOptions = () => setPlaces((all) => all.filter((place) => !('optionIndex' in place)));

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
    setPlaces([]);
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
    isOpen: (place: MediaTarget) => isSame(place, target),
    setTarget(place: MediaTarget | undefined) {
      setTarget(place);
      if (place && !places.some((known) => isSame(known, place))) setPlaces([...places, place]);
    },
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
      forgetOptions();
    },

    onOptionTypeChanges(type: OptionType) {
      if (type === draft.selectedOptionType) return;
      const changeType = () => {
        change((now) => setOptionType(now, type));
        forgetOptions();
      };
      if (hasOptionContent(draft)) confirm(textKeys.optionTypeChangeMessage, changeType);
      else changeType();
    },

    setMediaAfterUpload: (place: MediaTarget, media: Media) =>
      change((now) => setMedia(now, place, media)),

    deleteUploadedImage: (from: MediaTarget) =>
      confirm(textKeys.deleteImageMessage, () => {
        const imageId = findImage(draft, from)?.mediaId;
        if (imageId) setRemoved([...removed, imageId]);
        change((now) => removeImage(now, from));
      }),
  };
}

export type QuestionDraft = ReturnType<typeof useQuestionDraft>;
