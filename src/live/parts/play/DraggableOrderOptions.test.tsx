/*
 * Checks the way of ordering options that needs no dragging: the accessibility actions of a screen
 * reader. `draw` renders a prepared question with a mocked `moveOption`, and `step` calls an
 * option's action handler directly, so the cases can compare the moves asked for.
 */
import { render, screen } from '@testing-library/react-native';
import type { Question } from '@/core/services/records/question';
import { prepareQuestion } from '../../rules/questionInPlay';
import { getTimesFrom } from '../../rules/questionTimes';
import { DraggableOrderOptions } from './DraggableOrderOptions';

const options = ['Diwali', 'Holi', 'Onam'].map((name) => ({ optionId: name, optionString: name }));
const record = {
  questionId: 'q',
  questionTypes: ['rearrange_order'],
  options,
  allottedTimeInSeconds: 30,
} as unknown as Question;
/**
 * A constant in place of a random source keeps the prepared order the same on every run.
 */
const question = prepareQuestion(
  { question: record, correctOptions: [] },
  getTimesFrom(record, 0),
  () => 0.99,
);

function draw(isRevealed: boolean) {
  const { task } = question;
  // Narrows the task for the component's props, and fails loudly if the record stops giving an
  // ordering.
  if (task.kind !== 'ordering') throw new Error('not an ordering');
  const moveOption = jest.fn();
  render(
    <DraggableOrderOptions
      question={question}
      task={task}
      isRevealed={isRevealed}
      moveOption={moveOption}
    />,
  );
  return moveOption;
}
/**
 * Read from the prepared question, so the cases hold whatever order came out.
 */
const order = question.options.map(({ optionString }) => optionString);
/** Not by `fireEvent`, which asks first whether a finger could take hold. */
const step = (place: number, actionName: 'increment' | 'decrement') =>
  screen.getByLabelText(order[place]).props.onAccessibilityAction({ nativeEvent: { actionName } });

test('a screen reader tells the place of each option and moves it', () => {
  const moveOption = draw(false);
  const places = screen
    .getAllByTestId('play.option')
    .map(({ props }) => [props['aria-label'], props['aria-valuetext']]);
  expect(places).toEqual(order.map((text, at) => [text, `${at + 1} of 3`]));
  step(1, 'increment');
  step(1, 'decrement');
  // There is nothing above the first place.
  step(0, 'increment');
  // The mock moves nothing, so both steps start from place 1: up to 0, then down to 2. The step
  // from place 0 leaves no call.
  expect(moveOption.mock.calls).toEqual([
    [1, 0],
    [1, 2],
  ]);
});

test('nothing moves once the time is up', () => {
  const moveOption = draw(true);
  step(1, 'increment');
  expect(moveOption).not.toHaveBeenCalled();
});
