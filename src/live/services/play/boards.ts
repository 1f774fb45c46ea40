import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { appState } from '@/core/services/appState';
import { askAgain } from '@/core/services/askAgain';
import type { Board } from '@/core/services/records/board';
import { findKnockoutResult, getKnockoutMaxWinnersCount } from '../../rules/knockout';
import { getShownRows } from '../../rules/leaderboard';
import { getLeagueOutcome, getOutcome } from '../../rules/outcome';
import { LATE_ANSWERS } from './answers';
import type { Play } from './play';
import type { PlayRoom } from './playRoom';
import { getBoardId, readBoard } from './readBoard';

/** How long the board waits for the player's own answer. */
const OWN_ANSWER = 1500;

/** How long the outcome waits for the quiz after the board: with each place taken the prize may have grown. */
const QUIZ = 3000;

const noPhoto = { imageId: '', imageUrl: '' };

function decideKnockout({ get, quiz, tell }: PlayRoom, board: Board, playerId: string) {
  const { questionCount, questionIndex } = get();
  const result = findKnockoutResult(board, playerId, {
    places: getKnockoutMaxWinnersCount(quiz),
    isLast: questionIndex === questionCount - 1,
  });
  if (result) tell({ event: 'knockoutDecided', result });
}

/** The play has not gone on to the next question. */
const standsAt =
  ({ questionIndex }: Play, { get }: PlayRoom) =>
  () =>
    get().questionIndex === questionIndex;

/** Until the new standing comes, the one before stays. */
async function showBoard(play: Play, room: PlayRoom): Promise<void> {
  if (!play.question) return;
  const wasSending = isSending(room.get());
  const board = await readBoard(room, standsAt(play, room), getBoardId(play.question));
  const user = appState.getUser();
  // That with the player's answer is on its way.
  const isOutdated = wasSending && !isSending(room.get());
  if (!board || !user || isOutdated) return;
  const { userId: _id, name, profilePhoto = noPhoto } = user;
  room.tell({
    event: 'boardCame',
    board: {
      currentLeaderboard: getShownRows(board, { _id, name, profilePhoto }),
      participationMetrics: board.participationMetricsInfo,
    },
  });
  // One player more may be left than the board says: it is read again once the own answer has arrived.
  if (room.quiz.mcqType === 'knockout' && !isSending(room.get())) decideKnockout(room, board, _id);
}

/**
 * Answers of others may have come after the last board was read, and a player may have been away for the
 * last question: the end is read by itself.
 */
async function showOutcome(play: Play, room: PlayRoom): Promise<void> {
  const { latest, lifetime, source, request, tell } = room;
  const quizRead = askAgain(latest.refresh, {
    isWanted: () => !source.isOwnPace && !lifetime.isOver(),
    isAnswer: Boolean,
  });
  const board = await readBoard(room, standsAt(play, room));
  if (!board) return;
  const tellOutcome = () => {
    const outcome = source.isOwnPace
      ? getLeagueOutcome(board, request.questionCategory)
      : getOutcome(board, latest.get());
    if (!lifetime.isOver()) tell({ event: 'outcomeCame', outcome });
  };
  const isInTime = await within(
    QUIZ,
    quizRead.then(() => true),
  );
  tellOutcome();
  if (!isInTime) void quizRead.then(tellOutcome);
}

/** A knockout is decided before its question ends, and ranked when it has. */
const getTimeToEnd = ({ question }: Play) =>
  Math.max(0, (question?.times.endsAt ?? 0) - serverClock.now());

const isClosing = ({ phase }: Play) => phase === 'result' || phase === 'leaderboard';
const isSending = ({ question }: Play) => question?.answerPhase === 'standing';

const isOver = (play: Play) => play.stage === 'ended' && !isSending(play);

/** The board of a knockout says who has won, so it waits until every answer can have come. */
function getPatience(play: Play, { quiz }: PlayRoom) {
  const { answersEndAt = 0 } = play.question?.times ?? {};
  const others = quiz.mcqType === 'knockout' ? answersEndAt + LATE_ANSWERS - serverClock.now() : 0;
  return Math.max(0, others, isSending(play) ? OWN_ANSWER : 0);
}

/**
 * The board is read when a question closes, once the player's own answer is on it; and again should
 * that have taken too long.
 */
export function followBoards(room: PlayRoom) {
  let stopWaiting = () => {};
  room.onChange((_, play, before) => {
    const hasChanged =
      isClosing(play) !== isClosing(before) || isSending(play) !== isSending(before);
    if (!isClosing(play) || !hasChanged) return;
    stopWaiting();
    stopWaiting = room.lifetime.after(getPatience(play, room), () => void showBoard(play, room));
  });

  // The service itself tells both players how a duel has ended.
  if (room.quiz.mcqType === 'duel') return;
  room.onChange((_, play, before) => {
    if (isOver(play) && !isOver(before))
      room.lifetime.after(getTimeToEnd(play), () => void showOutcome(play, room));
  });
}
