/*
 * Joins the question held by the desk with what only its editor needs: upload targets, pictures
 * waiting to be deleted, and the confirmation dialog. Edits go to the desk as functions from the
 * current question to the next one, and the changed draft returns through `useSlice`. Steps that
 * lose work are first put to the author through `confirm`, which stores the action until the
 * dialog is answered. Deleting a picture takes it from the draft at once, but from the service
 * only later.
 */
import { useState } from 'react';
import type { Media } from '@/core/services/records/common';
import type { OptionType } from '@/core/services/records/question';
import { useCustomTranslation } from '@/core/services/translation';
import { useSlice } from '@/core/store/useSlice';
import { commonsService } from '@/identity/services/commonsService';
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { ConfirmationDialogData } from '@/widgets/ConfirmationDialog';
import {
  addOption,
  findImage,
  hasOptionContent,
  questionInitialObject,
  removeImage,
  removeOption,
  setMedia,
  setOptionString,
  setOptionType,
  setQuestionString,
  toggleCorrect,
  type MediaTarget,
} from '../../rules/authoredQuestion';
import type { QuizDesk } from '../../services/quizDesk';

/**
 * Compares plain data by content. The order of keys counts, and fields that are undefined are the
 * same as missing ones.
 */
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** The question that is being written, and what the author is asked on the way. */
export function useQuestionDraft(desk: QuizDesk) {
  const { translationFn } = useCustomTranslation();
  // With no question open, this falls back to index 0 and the initial question, so the hook can
  // still be called.
  const { index = 0, question: draft = questionInitialObject } =
    useSlice(desk, (all) => all.writing) ?? {};
  /** As it was before; nothing for a new one. */
  const saved = useSlice(desk, (all) => all.draft?.questions[index]);
  /** Where files go. Each place has a dialog of its own, which may still send one when it is closed. */
  const [places, setPlaces] = useState<readonly MediaTarget[]>([]);
  /** Where the next file goes; its dialog is open as long as there is a target. */
  const [target, setTarget] = useState<MediaTarget>();
  /** Pictures to delete from the service once the question is saved without them. */
  const [removed, setRemoved] = useState<readonly string[]>([]);
  const [asked, askPlayer] = useState<{ text: TextKey; onConfirm: () => void; isOpen: boolean }>();

  // Forgets the places that belong to options and keeps the others. Needed whenever indexes change
  // their meaning, or a late upload could land in the wrong option.
  const forgetOptions = () => setPlaces((all) => all.filter((place) => !('optionIndex' in place)));

  const confirm = (text: TextKey, onConfirm: () => void) =>
    askPlayer({ text, onConfirm, isOpen: true });

  function deleteRemoved() {
    removed.forEach((imageId) => void commonsService.deleteSingleUploadedImage(imageId));
    setRemoved([]);
  }

  function save(isFollowed: boolean) {
    // If the desk does not save, everything stays as it is: the editor, the places and the list of
    // pictures to delete.
    if (!desk.saveQuestion()) return;
    deleteRemoved();
    if (!isFollowed) return;
    // When saving is followed by another question, index 4 leads to index 5, which is shown as
    // number 6. The places are emptied because they pointed into the question just saved.
    void desk.openQuestion(index + 1);
    setPlaces([]);
  }

  /** Asks first if something was written. */
  function leave() {
    if (isSame(draft, saved ?? questionInitialObject)) return void desk.closeQuestion();
    confirm(textKeys.writtenWillBeDeleted, () => {
      // A new question that is dropped leaves nothing that refers to the removed pictures, so they
      // can go. A question saved earlier still shows them, so its pictures stay on the service.
      if (!saved) deleteRemoved();
      void desk.closeQuestion();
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
    isNew: !saved,
    /** From 1. */
    number: index + 1,
    places,
    isOpen: (place: MediaTarget) => isSame(place, target),
    setTarget(place: MediaTarget | undefined) {
      setTarget(place);
      // A place is added once, and closing its dialog with `undefined` does not take it out, so
      // that an upload under way can still finish.
      if (place && !places.some((known) => isSame(known, place))) setPlaces([...places, place]);
    },
    save,
    leave,
    dialog,
    // Only the flag changes. The text stays, so the dialog does not lose its words while it
    // closes.
    onDialogClose: () => askPlayer((last) => last && { ...last, isOpen: false }),
    onDialogConfirm: () => asked?.onConfirm(),

    onQuestionChange: (text: string) => desk.changeQuestion((now) => setQuestionString(now, text)),
    onExplanationChange: (text: string) =>
      desk.changeQuestion((now) => ({ ...now, answerExplanation: text.trimStart() })),
    onOptionTextChanges: (index: number, text: string) =>
      desk.changeQuestion((now) => setOptionString(now, index, text)),
    onCorrectOptionChange: (index: number) =>
      desk.changeQuestion((now) => toggleCorrect(now, index)),
    onAddMoreOption: () => desk.changeQuestion(addOption),
    onDeleteOption(index: number) {
      // Without `forgetOptions`, a dialog opened for index 2 would, after index 1 is removed, send
      // its file to what used to be index 3.
      desk.changeQuestion((now) => removeOption(now, index));
      forgetOptions();
    },

    onOptionTypeChanges(type: OptionType) {
      if (type === draft.selectedOptionType) return;
      const changeType = () => {
        desk.changeQuestion((now) => setOptionType(now, type));
        forgetOptions();
      };
      if (hasOptionContent(draft)) confirm(textKeys.optionTypeChangeMessage, changeType);
      else changeType();
    },

    setMediaAfterUpload: (place: MediaTarget, media: Media) =>
      desk.changeQuestion((now) => setMedia(now, place, media)),

    deleteUploadedImage: (from: MediaTarget) =>
      confirm(textKeys.deleteImageMessage, () => {
        // The id is noted before the picture leaves the draft and is sent to the service after a
        // save. A picture without an id is just taken out.
        const imageId = findImage(draft, from)?.mediaId;
        if (imageId) setRemoved([...removed, imageId]);
        desk.changeQuestion((now) => removeImage(now, from));
      }),
  };
}

export type QuestionDraft = ReturnType<typeof useQuestionDraft>;
