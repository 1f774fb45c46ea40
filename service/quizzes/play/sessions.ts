import { ok } from '../../core/answers';
import type { QuizSeat } from '../../core/quizSocket';

/** What the same player has open in the same quiz. */
const othersOf = ({ outside, quizId, user, socketId }: QuizSeat) =>
  outside
    .quizConnections(quizId)
    .filter((one) => one.userId === user._id && one.socketId !== socketId);

/** A device has one socket. On a second device the player has to choose. */
export const compareSessions = (seat: QuizSeat) => {
  const { outside, deviceId, socketId } = seat;
  const others = othersOf(seat);
  for (const other of others) {
    if (other.deviceId === deviceId) outside.closeQuizSocket(other.socketId);
  }
  const elsewhere = others.find((other) => other.deviceId !== deviceId);
  if (!elsewhere) return;
  outside.toQuizSocket(socketId, 'vornelle_another_session_active', {
    activeSocketId: elsewhere.socketId,
  });
};

/** The player goes on here. */
export const endOtherSession = (seat: QuizSeat, { socketId }: Record<string, unknown>) => {
  const { outside } = seat;
  const other = othersOf(seat).find((one) => one.socketId === socketId);
  if (other) {
    const reason = 'another_device';
    outside.toQuizSocket(other.socketId, 'vornelle_end_active_session', { reason });
    outside.closeQuizSocket(other.socketId);
  }
  return ok();
};
