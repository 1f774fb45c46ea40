/*
 * Chooses the component that takes the answer to a question and hands it the one callback it
 * needs. The kind of task is asked first; questions that are not ordering, slider or jumble fall
 * through to pictures or, failing those, to a list of texts.
 */
import { memo } from 'react';
import type { QuestionInPlay } from '../../rules/questionInPlay';
import { DraggableOrderOptions } from './DraggableOrderOptions';
import { ImageOptionsGrid } from './ImageOptionsGrid';
import { JumbleWordTiles } from './JumbleWords';
import { RangeSliderOption } from './RangeSliderOption';
import { TextOptionsList, type Rival } from './TextOptionsList';

/**
 * The component is memoised, so these functions should keep their identity between renders, or the
 * options are drawn again each time.
 */
export type AnswerActions = {
  selectOption: (optionId: string) => void;
  selectJumbleWord: (index: number) => void;
  selectNumber: (number: number) => void;
  moveOption: (from: number, to: number) => void;
};

type Props = AnswerActions & {
  question: QuestionInPlay;
  /** The time for answers is over. */
  isRevealed: boolean;
  rival?: Rival;
};

/**
 * Looks at the first option alone for a picture; with no options at all it is simply false.
 */
const hasPictures = ({ question: { overallOptionTypes, options } }: QuestionInPlay) =>
  overallOptionTypes?.includes('image') || Boolean(options[0]?.optionSupportingMedia?.cfUrl);

/** The answer side of a question, whatever its kind. */
export const AnswerOptions = memo(function AnswerOptions(props: Props) {
  const { question, isRevealed } = props;
  const { task } = question;
  const { questionId } = question.question;
  const shown = { question, isRevealed };
  // The test also narrows `task` to the type that this component expects, as do the two below.
  if (task.kind === 'ordering') {
    return (
      <DraggableOrderOptions
        key={questionId}
        {...shown}
        task={task}
        moveOption={props.moveOption}
      />
    );
  }
  if (task.kind === 'slider') {
    return (
      <RangeSliderOption
        key={questionId}
        {...shown}
        task={task}
        selectNumber={props.selectNumber}
      />
    );
  }
  if (task.kind === 'jumble') {
    return (
      <JumbleWordTiles
        key={questionId}
        {...shown}
        task={task}
        selectJumbleWord={props.selectJumbleWord}
      />
    );
  }
  if (hasPictures(question)) {
    return <ImageOptionsGrid key={questionId} {...shown} selectOption={props.selectOption} />;
  }
  // Without a key, unlike the others: the list stays mounted from one text question to the next,
  // so state inside it is not reset.
  return <TextOptionsList {...shown} selectOption={props.selectOption} rival={props.rival} />;
});
