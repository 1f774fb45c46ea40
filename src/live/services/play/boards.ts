import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { findIn } from '@/core/services/http';
import type { Board } from '@/core/services/records/board';
import { findKnockoutWinners, getKnockoutMaxWinnersCount } from '../../rules/knockout';
import { getShownRows } from '../../rules/leaderboard';
import { LATE_ANSWERS } from './answers';
import type { Play } from './play';
import type { PlayRoom } from './playRoom';
import { untilAnswered } from './untilAnswered';

/** How long the board waits for the player's own answer. */
const OWN_ANSWER = 1500;

const noPhoto = { imageId: '', imageUrl: '' };

function decideKnockout({ get, quiz, tell }: PlayRoom, board: Board) {
  const { questionCount, questionIndex } = get();
  const knockoutWinnersIds = findKnockoutWinners(board, {
    places: getKnockoutMaxWinnersCount(quiz),
    isLast: questionIndex === questionCount - 1,
  });
  if (knockoutWinnersIds) tell({ event: 'knockoutDecided', knockoutWinnersIds });
}

/** The standing after a question, or at the end. Until it comes, the one before stays. */
async function showBoard(play: Play, room: PlayRoom): Promise<void> {
  const { questionIndex, question, questionCount, stage } = play;
  if (!question) return;
  const isFinal = stage === 'ended';
  // Everybody's board stands under the id of the question that everybody was given.
  const qid = isFinal
    ? undefined
    : (question.flippedWithQuestionId ?? question.question.questionId);
  const isWanted = () =>
    !room.lifetime.isOver() &&
    room.get().questionIndex === questionIndex &&
    (isFinal || room.get().stage !== 'ended');
  const { data: board } = await untilAnswered(
    () => room.source.readBoard(qid),
    (reply) => findIn(reply).phase !== 'failed',
    isWanted,
  );
  const user = appState.getUser();
  if (!board?.leaderboard || !user || !isWanted()) return;
  const { userId: _id, name, profilePhoto = noPhoto } = user;
  room.tell({
    event: 'boardCame',
    board: {
      currentLeaderboard: getShownRows(board, { _id, name, profilePhoto }),
      boardIndex: isFinal ? questionCount - 1 : questionIndex,
      participationMetrics: board.participationMetricsInfo,
    },
  });
  if (room.quiz.mcqType === 'knockout' && !isFinal) decideKnockout(room, board);
}

const isClosing = ({ phase }: Play) => phase === 'result' || phase === 'leaderboard';
const isSending = ({ question }: Play) => question?.answerPhase === 'standing';

/** A knockout is decided by its board: that one waits for everybody's answer. */
function getPatience(play: Play, { quiz }: PlayRoom) {
  const { answersEndAt = 0 } = play.question?.times ?? {};
  const others = quiz.mcqType === 'knockout' ? answersEndAt + LATE_ANSWERS - serverClock.now() : 0;
  return Math.max(0, others, isSending(play) ? OWN_ANSWER : 0);
}

/**
 * The board is read when a question closes, once the player's own answer is on it; and again should
 * that have taken too long. At the end it is the result: the last answers of others may have come late.
 */
export function followBoards(room: PlayRoom) {
  let stopWaiting = () => {};
  room.onChange((_, play, before) => {
    if (play.stage === 'ended' && before.stage !== 'ended') {
      stopWaiting();
      return void showBoard(play, room);
    }
    const hasChanged =
      isClosing(play) !== isClosing(before) || isSending(play) !== isSending(before);
    if (!isClosing(play) || !hasChanged) return;
    stopWaiting();
    stopWaiting = room.lifetime.after(getPatience(play, room), () => void showBoard(play, room));
  });
}
