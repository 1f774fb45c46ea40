import { byOf, serviceAccount } from '../accounts/players';
import { oneOf, readAll, withDefault } from '../core/readers';
import { later } from '../core/schedule';
import { minute } from '../core/times';
import { plainKind, type QuizKind } from '../quizzes/kinds';
import { placeQuiz } from '../quizzes/madeQuiz/makeQuiz';
import { isArena, type Arena } from './arena';
import { arenaFields } from './arenaFields';
import { returnUnplayed } from './cancelArena';
import { welcomeRivals } from './registrants';

const fillsWithin = 6 * minute;

const wishShape = { inviteType: withDefault(oneOf('private', 'public'), 'public') };

export const arenaKind: QuizKind = {
  ...plainKind,
  list: 'arena',
  hasOwnDoor: true,
  /** Its host lets it begin at any moment. */
  mayStartFrom: (quiz) =>
    isArena(quiz) && quiz.arena.startedAt === undefined ? quiz.opensAt : quiz.startsAt,
  lobbySeconds: 600,
  // One that was played tells that nobody has answered.
  vanishes: (quiz) => isArena(quiz) && quiz.arena.startedAt === undefined,
  hasPassBenefit: false,
  prizeFlow: 'arena_winner_prize',
  prizeNews: 'mcq_arena_winners_prize_credited',
  fields: arenaFields,
  callOff: returnUnplayed,
  // Its start is not known yet.
  rivalJoins: ({ opensAt }, chance) => opensAt + fillsWithin * chance(),
  lobbyPulse: welcomeRivals,
  /** It waits for its host, the first of the players, until the start that was wished for. */
  made: ({ world }, { players, wanted }): Partial<Arena> => {
    const host = world.accounts.players.get(players[0]);
    const isPrivate = readAll(wishShape, wanted).inviteType === 'private';
    return {
      createdBy: host ? byOf(host) : serviceAccount,
      arena: { isPrivate, guests: [] },
    };
  },
  place: (moment, quiz, players) => {
    placeQuiz(moment, quiz, players);
    later(moment, quiz.startsAt, 'closeArena', quiz._id);
  },
};
