/*
 * Builds each prized kind by spreading plainKind and overriding only what differs, so a change to
 * plainKind reaches them all; knockout also brings its own ranking and reply.
 */
import { plainKind, type QuizKind } from './kinds';
import { responsesOf } from './results/responseRecord';
import { contendersOf, endingIndex } from './results/standings';
import { rankKnockout } from './rules/ranking';

/** The last one standing. */
const knockout: QuizKind = {
  ...plainKind,
  hasPassBenefit: false,
  endsWithMistake: true,
  rank: rankKnockout,
  inReply: (room, index) => {
    const { quiz, entry } = room;
    // Undefined while nothing has ended the knockout. The comparison below is strict: with an
    // ending of 4, index 4 still reports false and index 5 true.
    const ending = endingIndex(room, quiz, contendersOf(room, quiz));
    // The app counts these: fewer than the questions before this one put the player out.
    const survived = { ...entry, answers: entry.answers.filter(({ isRight }) => isRight) };
    return {
      isKnockoutFinished: ending !== undefined && ending < index,
      questionIdToResponseInfoObject: responsesOf(survived, quiz),
    };
  },
};

export const prizedKinds: Record<string, QuizKind> = {
  general: plainKind,
  closed: plainKind,
  pass_exclusive: {
    ...plainKind,
    needsPass: true,
    savings: 'prized_exclusive_mcq_registration',
  },
  knockout,
};
