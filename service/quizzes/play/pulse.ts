/*
 * Tells the open sockets of a quiz what is new since the previous pulse. Before the start that is
 * lobby news and now and then a sticker, and from the start until the end it is how many have
 * answered the running question. The times in the quiz are compared with the since that the caller
 * passes, so nothing has to be remembered here between pulses. A kind of quiz can add its own step
 * to either phase.
 */
import type { Moment } from '../../core/area';
import type { Id } from '../../core/records';
import { second } from '../../core/times';
import { rivalsOf } from '../crowd/rivals';
import { kindOf } from '../kinds';
import { contendersOf } from '../results/standings';
import type { Quiz } from '../state';
import { tellLobby } from './lobby';
import { anySticker } from './stickers';

/** About one sticker in six seconds, with two pulses a second. */
const stickerChance = 1 / 12;

const pulseOfLobby = (moment: Moment, quiz: Quiz, since: number) => {
  kindOf(moment, quiz).lobbyPulse?.(moment, quiz, since);
  const { now, random, outside } = moment;
  const isNew = ({ entersLobbyAt }: { entersLobbyAt: number }) => entersLobbyAt > since;
  const waiting = rivalsOf(moment, quiz).filter(({ entersLobbyAt }) => entersLobbyAt <= now);
  // Several rivals who enter between two pulses cause one message, with the full list.
  if (waiting.some(isNew)) tellLobby(moment, quiz);
  if (waiting.length > 0 && random() < stickerChance) {
    outside.toQuiz(quiz._id, 'new_sticker_received', { stickerUrl: anySticker(random) });
  }
};

const pulseOfPlay = (moment: Moment, quiz: Quiz, since: number) => {
  const { now, outside } = moment;
  // With 30 seconds per question, 65 seconds after the start gives 65 / 30, rounded down to index
  // 2.
  const index = Math.floor((now - quiz.startsAt) / (quiz.secondsPerQuestion * second));
  const questionId = quiz.questionIds[index];
  // Where everybody plays at another time there is no common one.
  if (!questionId) return;
  const answers = contendersOf(moment, quiz).flatMap((contender) =>
    contender.answers.filter((answer) => answer.index === index && answer.picked.length > 0),
  );
  // Without a new answer nothing is sent. Otherwise the count covers all answers to the question
  // so far, not just the new ones.
  if (!answers.some(({ at }) => at > since)) return;
  outside.toQuiz(quiz._id, 'ongoing_mcq_question_participation_metrics_updated', {
    questionId,
    answeredCount: answers.length,
  });
};

/** What has happened in a quiz since the last pulse, told to everybody whose socket is open. */
export const pulse = (moment: Moment, quizId: Id, since: number) => {
  const { world, now } = moment;
  const quiz = world.quizzes.byId.get(quizId);
  if (!quiz || now > quiz.endsAt) return;
  if (now < quiz.startsAt) return pulseOfLobby(moment, quiz, since);
  pulseOfPlay(moment, quiz, since);
  kindOf(moment, quiz).pulse?.(moment, quiz, since);
};
