import { addressed } from '../../core/addresses';
import { encipher } from '../../core/ciphers';
import type { Id } from '../../core/records';
import { iso } from '../../core/times';
import { bankQuestion } from '../../questions/bank';
import { questionFor } from '../../questions/questionFor';
import { lifelineInfo, selectedOptions } from '../results/responseRecord';
import { flipIdAt, type Room } from './room';

export const keyFor = (questionId: Id, userId: Id) => questionId.slice(0, 8) + userId.slice(0, 8);

/** When a question is asked, in seconds and milliseconds. */
type Times = { seconds: number; start: number; end: number };

/** A question as it travels: only its player can read what is right. */
const questionIn = (
  { language, origin, user }: Room,
  id: Id | undefined,
  { seconds, start, end }: Times,
) => {
  const item = id === undefined ? undefined : bankQuestion(id);
  if (!item) return undefined;
  const question = questionFor(item, language);
  const right = { options: addressed(question.correctOptions, origin) };
  return {
    ...question,
    correctOptions: encipher(right, keyFor(question.questionId, user._id)),
    allottedTimeInSeconds: seconds,
    questionStartTime: iso(start),
    questionEndTime: iso(end),
  };
};

/** A question with everything that this player has done about it so far. */
export const questionReply = (room: Room, index: number, times: Times) => {
  const { sheet, play } = room;
  const answer = play.answers.find((one) => one.index === index);
  const lifelineRedeemed = play.lifelines.find((one) => one.index === index)?.name;
  const redeemed = lifelineInfo(play);
  // Without a reserve question the flip is used up; on the question that it replaced it still shows.
  const hasFlip = !redeemed.isFlipTheQuestionRedeemed || lifelineRedeemed === 'flip_the_question';
  return {
    ongoingQuestion: {
      ...questionIn(room, sheet.questionIds[index], times),
      ongoingQuestionIndex: index,
    },
    flipQuestion: hasFlip ? questionIn(room, flipIdAt(sheet, index), times) : undefined,
    hasUserAlreadyRespondedOnQuestion: answer !== undefined,
    userSelectedOptions: answer && selectedOptions(answer),
    totalTimeTakenInSeconds: answer?.score,
    lifelineRedeemed,
    lifelineRedeemInfo: redeemed,
  };
};
