import { welcomeRivals } from '../../arenas/registrants';
import type { Moment } from '../../core/area';
import { rivalsOf } from '../crowd/rivals';
import { contendersOf, endingIndex } from '../results/standings';
import { responsesOf } from '../results/responseRecord';
import type { Contender } from '../rules/ranking';
import type { GivenAnswer, Quiz, QuizKind } from '../state';
import type { Room } from './room';

/** What a kind of quiz adds to live play. Kinds without an entry here have nothing to add. */
type Customs = {
  /** Further fields of the reply to a question request. */
  inReply?: (room: Room, index: number) => object;
  /** Tells the others about an answer. */
  afterAnswer?: (room: Room, answer: GivenAnswer) => void;
  /** What rivals have done since the last pulse, before the start and after it. */
  lobbyPulse?: (moment: Moment, quiz: Quiz, since: number) => void;
  pulse?: (moment: Moment, quiz: Quiz, since: number) => void;
};

const totalBefore = (answers: GivenAnswer[] = [], index: number) =>
  answers.reduce((sum, answer) => (answer.index < index ? sum + answer.marks : sum), 0);

/** What the other side of a duel hears about an answer. */
const duelNews = (quiz: Quiz, { userId, answers, lifelines }: Contender, answer: GivenAnswer) => ({
  userId,
  // The question that both were given, also when this player flipped it away.
  questionId: quiz.questionIds[answer.index],
  selectedOptions: answer.picked.map((optionId) => ({ optionId })),
  redeemedLifeLine: lifelines.find(({ index }) => index === answer.index)?.name,
  score: totalBefore(answers, answer.index + 1),
});

const customs: Partial<Record<QuizKind, Customs>> = {
  arena: { lobbyPulse: welcomeRivals },
  knockout: {
    inReply: ({ world, quiz, entry, now }, index) => {
      const ending = endingIndex(quiz, contendersOf(world, quiz, now), now);
      // The app counts these: fewer than the questions before this one put the player out.
      const survived = { ...entry, answers: entry.answers.filter(({ isRight }) => isRight) };
      return {
        isKnockoutFinished: ending !== undefined && ending < index,
        questionIdToResponseInfoObject: responsesOf(survived, quiz),
      };
    },
  },
  duel: {
    inReply: ({ world, quiz, user, now }, index) => {
      const both = contendersOf(world, quiz, now);
      const own = both.find(({ userId }) => userId === user._id);
      const other = both.find(({ userId }) => userId !== user._id);
      return {
        userScore: totalBefore(own?.answers, index),
        opponentScore: totalBefore(other?.answers, index),
      };
    },
    afterAnswer: (room, answer) => {
      const { outside, quiz, user, entry } = room;
      const news = duelNews(quiz, entry, answer);
      outside.toQuiz(quiz._id, 'duel_opponent_question_answered', news, user._id);
    },
    pulse: ({ world, now, outside }, quiz, since) => {
      for (const rival of rivalsOf(world, quiz, now)) {
        for (const answer of rival.answers.filter(({ at }) => at > since && at <= now)) {
          const news = duelNews(quiz, rival, answer);
          outside.toQuiz(quiz._id, 'duel_opponent_question_answered', news);
        }
      }
    },
  },
};

export const customsOf = ({ kind }: Quiz): Customs => customs[kind] ?? {};
