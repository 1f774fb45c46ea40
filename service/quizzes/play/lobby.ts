/*
 * Works out who is waiting for a quiz to start and tells the quiz's sockets when somebody comes or
 * goes. Entering and leaving both go through lobbyQuizOf, so an unregistered user, or anyone from
 * the start onwards, causes no news. Both messages take their total from the same list of waiting
 * ids.
 */
import { personWithId } from '../../accounts/players';
import type { Moment } from '../../core/area';
import type { QuizSeat } from '../../core/quizSocket';
import type { Id } from '../../core/records';
import { rivalsOf } from '../crowd/rivals';
import { entryOf } from '../entries';
import type { Quiz } from '../state';

/** Who waits for the start: registered players with an open socket, and rivals. */
const waitingIds = (moment: Moment, quiz: Quiz): Id[] => {
  const { world, now, outside } = moment;
  const players = outside
    .quizConnections(quiz._id)
    .map(({ userId }) => userId)
    .filter((userId) => entryOf(world, quiz._id, userId));
  const rivals = rivalsOf(moment, quiz).filter(({ entersLobbyAt }) => entersLobbyAt <= now);
  // Two open sockets of one player give the same id twice, and the set keeps one. Connections A, A
  // and B with one rival R make a total of 3.
  return [...new Set([...players, ...rivals.map(({ userId }) => userId)])];
};

export const lobbyInfo = (moment: Moment, quiz: Quiz) => {
  const ids = waitingIds(moment, quiz);
  const profiles = ids.map((id) => personWithId(moment.world, id));
  return { profiles, totalUserCount: ids.length };
};

export const tellLobby = (moment: Moment, quiz: Quiz) =>
  moment.outside.toQuiz(quiz._id, 'mcq_lobby_new_member_added', lobbyInfo(moment, quiz));

/** The quiz of a registered player, while it still has a lobby. */
const lobbyQuizOf = ({ world, now, quizId, user }: QuizSeat): Quiz | undefined => {
  const quiz = world.quizzes.byId.get(quizId);
  const isMember = entryOf(world, quizId, user._id) !== undefined;
  return quiz && isMember && now < quiz.startsAt ? quiz : undefined;
};

export const enterLobby = (seat: QuizSeat) => {
  const quiz = lobbyQuizOf(seat);
  if (quiz) tellLobby(seat, quiz);
};

export const leaveLobby = (seat: QuizSeat) => {
  const quiz = lobbyQuizOf(seat);
  const userId = seat.user._id;
  // A device that connects anew replaces its old socket, and nobody has left.
  const isThere = seat.outside.quizConnections(seat.quizId).some((one) => one.userId === userId);
  if (!quiz || isThere) return;
  // Counted only once no connection of this player is left, so the total sent is already without
  // them.
  const { totalUserCount } = lobbyInfo(seat, quiz);
  const news = { userInfo: { userId }, totalUserCount };
  seat.outside.toQuiz(quiz._id, 'mcq_lobby_member_left', news);
};
