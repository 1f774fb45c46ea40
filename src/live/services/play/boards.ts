import { appState } from '@/core/services/appState';
import type { Board } from '@/core/services/records/board';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { findKnockoutWinners, getKnockoutMaxWinnersCount } from '../../rules/knockout';
import { getShownRows, SHOWN_ROWS } from '../../rules/leaderboard';
import type { PlayRoom } from './playRoom';

const noPhoto = { imageId: '', imageUrl: '' };

/** Under the id of the question that everybody was given. */
async function readBoard({ get, quiz, source }: PlayRoom): Promise<Board | undefined> {
  const { question } = get();
  const wanted = { mcqId: quiz._id, page: 1, limit: SHOWN_ROWS };
  if (source.isOwnPace) {
    return (await prizedQuizService.getDailySeriesPrizedMcqV2Leaderboard(wanted)).data;
  }
  const qid = question?.flippedWithQuestionId ?? question?.question.questionId;
  if (quiz.mcqType === 'duel') {
    return (await prizedQuizService.getChallengeLeaderboard({ ...wanted, qid })).data;
  }
  if (quiz.mcqType !== 'knockout') {
    return (await prizedQuizService.getPrizedQuizLeaderboard({ ...wanted, qid })).data;
  }
  const limit = Math.max(SHOWN_ROWS, getKnockoutMaxWinnersCount(quiz));
  const reply = await prizedQuizService.getKnockoutPrizedMcqV2Leaderboard({
    ...wanted,
    limit,
    qid,
  });
  return reply.data;
}

function decideKnockout({ get, quiz, tell }: PlayRoom, board: Board) {
  const { questionCount, questionIndex } = get();
  const knockoutWinnersIds = findKnockoutWinners(board, {
    places: getKnockoutMaxWinnersCount(quiz),
    isLast: questionIndex === questionCount - 1,
  });
  if (knockoutWinnersIds) tell({ event: 'knockoutDecided', knockoutWinnersIds });
}

/** The standing after a question. When it does not come, the one before stays. */
export async function showBoard(room: PlayRoom): Promise<void> {
  const { questionIndex } = room.get();
  const board = await readBoard(room);
  const user = appState.getUser();
  const isWanted = !room.lifetime.isOver() && room.get().questionIndex === questionIndex;
  if (!board?.leaderboard || !user || !isWanted) return;
  const { userId: _id, name, profilePhoto = noPhoto } = user;
  room.tell({
    event: 'boardCame',
    board: {
      currentLeaderboard: getShownRows(board, { _id, name, profilePhoto }),
      participationMetrics: board.participationMetricsInfo,
    },
  });
  if (room.quiz.mcqType === 'knockout') decideKnockout(room, board);
}
