import { serverClock } from '@/core/kit/serverClock';
import { playerShelf } from '@/core/services/playerShelf';
import type { Question, QuestionReply } from '@/core/services/records/question';
import { getAnsweredIds, getSentence, type QuestionInPlay } from '../../rules/questionInPlay';
import { withAnswersEnded, type QuestionTimes } from '../../rules/questionTimes';
import type { Arrival } from './play';
import type { PlayRoom } from './playRoom';
import { getBoardId } from './readBoard';
import { readArrival, type Clock } from './readReply';

/** The lifeline and the answer, in the service's words. */
type Move = Pick<
  QuestionReply,
  | 'lifelineRedeemed'
  | 'hasUserAlreadyRespondedOnQuestion'
  | 'userSelectedOptions'
  | 'totalTimeTakenInSeconds'
>;

/**
 * A question as the player has left it. It lies on the phone until its quiz is over. Times that the phone has only
 * guessed are not kept.
 */
type Left = { quizEndsAt: number; times?: QuestionTimes; move: Move };

type AllLeft = Readonly<Record<string, Left>>;

const shelf = () => playerShelf<AllLeft>('liveMove');

/** Of a league the player has several plays. */
const nameOf = ({ quiz, request }: PlayRoom, questionId: string) =>
  `${request.dailySeriesMcqId ?? quiz._id} ${questionId}`;

const ofRunning = (all: AllLeft | null): AllLeft =>
  Object.fromEntries(
    Object.entries(all ?? {}).filter(
      ([, { quizEndsAt }]) => !serverClock.isMeasured() || quizEndsAt > serverClock.now(),
    ),
  );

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

/**
 * Keeps when a question runs, and what the player does with it before that is sent: they may leave, or the app be
 * closed.
 */
export const keepMoves = (room: PlayRoom) =>
  room.onChange((_, { question }, { question: before }) => {
    const isKept =
      question?.times === before?.times &&
      question?.selectedLifeline === before?.selectedLifeline &&
      question?.isAnswered === before?.isAnswered;
    if (!question || isKept) return;
    const quizEndsAt = Date.parse(room.latest.get().endDate);
    const { times } = question;
    const left = { quizEndsAt, move: describeMove(question), ...(!times.isGuessed && { times }) };
    const name = nameOf(room, getBoardId(question));
    void shelf().change((all) => ({ ...ofRunning(all), [name]: { ...all?.[name], ...left } }));
  });

/** By the phone's own clock nobody can tell how much of its time has gone. */
function getOwnTimes({ times, answerPhase }: QuestionInPlay, clock: Clock, left?: Left) {
  if (left?.times && clock.isMeasured()) return left.times;
  return answerPhase === 'open' ? times : withAnswersEnded(times, clock.now());
}

/**
 * The question as the player left it; at their own pace its time has run meanwhile. What the service has not heard
 * yet goes out: their answer, or that they have missed it.
 */
export async function readArrivalAsLeft(
  room: PlayRoom,
  reply: QuestionReply,
  sent: Question,
): Promise<Arrival> {
  const { clock } = room;
  const left = (await shelf().get())?.[nameOf(room, sent.questionId)];
  const isHeard = reply.hasUserAlreadyRespondedOnQuestion;
  const known = isHeard ? reply : { ...reply, ...left?.move };
  const { question, ...others } = await readArrival(known, sent, clock);
  const times = clock.isOwnPace ? getOwnTimes(question, clock, left) : question.times;
  const isMissed = clock.isOwnPace && times.answersEndAt <= clock.now();
  const isFinal = question.isAnswered || isMissed;
  const answerPhase = isFinal && !isHeard ? 'standing' : question.answerPhase;
  return { ...others, question: { ...question, times, answerPhase } };
}
