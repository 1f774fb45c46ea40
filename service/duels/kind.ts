/*
 * Fits duels into the general handling of quizzes by overriding parts of plainKind. A player's
 * answer is announced as it is given, while the answers of people of the world are announced by
 * the pulse once their time has come. Both build the same message, and its score comes from the
 * same sum as the scores in replies.
 */
import { peopleOf } from '../quizzes/crowd/people';
import { rivalsOf } from '../quizzes/crowd/rivals';
import { plainKind, type QuizKind } from '../quizzes/kinds';
import { contendersOf } from '../quizzes/results/standings';
import type { Contender } from '../quizzes/rules/ranking';
import type { GivenAnswer, Quiz } from '../quizzes/state';
import { isDuel } from './duel';
import { duelFields } from './duelFields';
import { addDuel, duelParts } from './openDuel';

/**
 * The answer at `index` itself is left out: with marks 100, 0 and 50, index 2 gives 100 and index
 * 3 gives 150. Without answers the sum is 0.
 */
const totalBefore = (answers: GivenAnswer[] = [], index: number) =>
  answers.reduce((sum, answer) => (answer.index < index ? sum + answer.marks : sum), 0);

/** What the other side hears about an answer. */
const newsOf = (quiz: Quiz, { userId, answers, lifelines }: Contender, answer: GivenAnswer) => ({
  userId,
  // The question that both were given, also when this player flipped it away.
  questionId: quiz.questionIds[answer.index],
  selectedOptions: answer.picked.map((optionId) => ({ optionId })),
  redeemedLifeLine: lifelines.find(({ index }) => index === answer.index)?.name,
  score: totalBefore(answers, answer.index + 1),
});

export const duelKind: QuizKind = {
  ...plainKind,
  list: 'duel',
  hasOwnDoor: true,
  hasPassBenefit: false,
  sparesPacks: true,
  fields: duelFields,
  rivalry: { rightShare: 0.6, seconds: [3, 12] },
  inReply: (room, index) => {
    const both = contendersOf(room, room.quiz);
    const own = both.find(({ userId }) => userId === room.user._id);
    const other = both.find(({ userId }) => userId !== room.user._id);
    return {
      userScore: totalBefore(own?.answers, index),
      opponentScore: totalBefore(other?.answers, index),
    };
  },
  afterAnswer: ({ outside, quiz, user, entry }, answer) => {
    const news = newsOf(quiz, entry, answer);
    outside.toQuiz(quiz._id, 'duel_opponent_question_answered', news, user._id);
  },
  pulse: (moment, quiz, since) => {
    for (const rival of rivalsOf(moment, quiz)) {
      // An answer exactly at `since` is left out and one exactly at `now` is included, so pulses
      // that follow on from each other tell each answer once.
      for (const answer of rival.answers.filter(({ at }) => at > since && at <= moment.now)) {
        const news = newsOf(quiz, rival, answer);
        moment.outside.toQuiz(quiz._id, 'duel_opponent_question_answered', news);
      }
    }
  },
  /** Where only one player is named, somebody of the world plays against them. */
  made: (moment, { players }) => {
    // Named players come first, so people of the world only fill the places left open.
    const [requesterId, opponentId] = [...players, ...peopleOf(moment)];
    return duelParts(moment, { requesterId, opponentId });
  },
  place: (moment, quiz) => {
    if (isDuel(quiz)) addDuel(moment, quiz);
  },
};
