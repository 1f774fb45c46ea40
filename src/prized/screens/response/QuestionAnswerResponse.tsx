/*
 * Chooses the view for a reviewed question by the kind of its task and hands over the part of the
 * answer which that view needs. Sliders and jumbled sentences read the first selected entry,
 * orderings the list of options, and choices the whole question.
 */
import type { ReviewedQuestion } from '../../rules/responseQuiz';
import { getShownSentence } from '../../rules/shownSentence';
import { ImageOptionsResponse, TextOptionsResponse } from './ChoiceResponse';
import { JumbleWordAnswerResponse } from './JumbleWordAnswerResponse';
import { OrderAnswerResponse } from './OrderAnswerResponse';
import { SliderAnswerResponse } from './SliderAnswerResponse';

type Props = {
  question: ReviewedQuestion;
  openImageViewerModal: (address: string) => void;
};

/** The player's answer in the form that suits the kind of question. */
export function QuestionAnswerResponse(props: Props) {
  const { task, options, selected, question } = props.question;
  switch (task.kind) {
    case 'ordering':
      return <OrderAnswerResponse task={task} options={options} />;
    case 'slider':
      // Nothing may have been selected; `chosen` is then undefined.
      return <SliderAnswerResponse task={task} chosen={selected[0]?.selectedNumberFromRange} />;
    case 'jumble':
      return (
        <JumbleWordAnswerResponse
          selected={getShownSentence(task, selected[0]?.selectedJumbleWordsSequence)}
          correct={getShownSentence(task, task.sentence)}
        />
      );
    case 'choice': {
      const types = [question.selectedOptionType, ...(question.overallOptionTypes ?? [])];
      // A single 'image' is enough, be it the selected type or one of the overall types, which may
      // be absent.
      const isOfPictures = types.includes('image');
      return isOfPictures ? (
        <ImageOptionsResponse {...props} />
      ) : (
        <TextOptionsResponse {...props} />
      );
    }
  }
}
