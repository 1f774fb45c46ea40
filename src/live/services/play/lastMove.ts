/*
 * Keeps the player's latest lifeline or answer on the phone and puts it back when the same
 * question comes again. The writer overwrites one single record on a change of the play; the
 * reader merges that record into the service's reply before the reply is turned into an arrival,
 * so a restored answer takes the same path as one that the service reports.
 */
import { playerShelf } from '@/core/services/playerShelf';
import type { Question, QuestionReply } from '@/core/services/records/question';
import { getAnsweredIds, getSentence, type QuestionInPlay } from '../../rules/questionInPlay';
import type { Arrival } from './play';
import type { PlayRoom } from './playRoom';
import type { PlayRequest } from './playSource';
import { getBoardId } from './readBoard';
import { readArrival } from './readReply';

/** The lifeline and the answer, in the service's words. */
type Move = Pick<
  QuestionReply,
  | 'lifelineRedeemed'
  | 'hasUserAlreadyRespondedOnQuestion'
  | 'userSelectedOptions'
  | 'totalTimeTakenInSeconds'
>;

const shelf = () => playerShelf<{ playId: string; questionId: string; move: Move }>('liveMove');

const getPlayId = ({ quiz, dailySeriesMcqId }: PlayRequest) => dailySeriesMcqId ?? quiz._id;

function describeMove(question: QuestionInPlay): Move {
  const { selectedLifeline, isAnswered, answeredScore, task, selectedNumberFromRange } = question;
  return {
    lifelineRedeemed: selectedLifeline,
    ...(isAnswered && {
      hasUserAlreadyRespondedOnQuestion: true,
      userSelectedOptions: getAnsweredIds(question).map((optionId) => ({
        optionId,
        ...(task.kind === 'slider' && { selectedNumberFromRange }),
        ...(task.kind === 'jumble' && { selectedJumbleWordsSequence: getSentence(question) }),
      })),
      totalTimeTakenInSeconds: answeredScore,
    }),
  };
}

/** Keeps what the player does with a question, before it is sent: they may leave, or the app be closed. */
export const keepMoves = ({ request, onChange }: PlayRoom) =>
  onChange((_, { question }, { question: before }) => {
    // True only at the step from unanswered to answered, so a later change to the same answer,
    // such as its verdict, is not written again.
    const isAnswer = question?.isAnswered && !before?.isAnswered;
    if (!question || (!isAnswer && question.selectedLifeline === before?.selectedLifeline)) return;
    const questionId = getBoardId(question);
    void shelf().set({ playId: getPlayId(request), questionId, move: describeMove(question) });
  });

async function findMove(request: PlayRequest, questionId: string) {
  const last = await shelf().get();
  // One record serves all plays, so it counts only if play and question both match: a move from
  // question 1 must not answer question 2.
  const isSame = last?.playId === getPlayId(request) && last.questionId === questionId;
  return isSame ? last.move : undefined;
}

/** The question as the player left it. An answer that the service has not heard yet goes out again. */
export async function readArrivalAsLeft(
  { request, clock }: PlayRoom,
  reply: QuestionReply,
  sent: Question,
): Promise<Arrival> {
  const isHeard = reply.hasUserAlreadyRespondedOnQuestion;
  const move = isHeard ? undefined : await findMove(request, sent.questionId);
  const arrival = await readArrival({ ...reply, ...move }, sent, clock);
  // A restored answer is still to be sent, which 'standing' says; a restored lifeline alone leaves
  // the arrival as it was read.
  return move?.hasUserAlreadyRespondedOnQuestion
    ? { ...arrival, question: { ...arrival.question, answerPhase: 'standing' } }
    : arrival;
}
