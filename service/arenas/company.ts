/*
 * Keeps a supply of arenas that people of the world host. keepArenasOpen walks through the
 * four-minute steps that have come due since hosting.next, and openOne opens an arena for each. A
 * start that still lies ahead is left to the schedule, which calls startHosted; one that has
 * already passed is made at once. The turn, counted from the time of the step, decides category,
 * fee and privacy, while the random draws decide who comes.
 */
import { byOf } from '../accounts/players';
import type { Moment } from '../core/area';
import type { Id, Text } from '../core/records';
import { later } from '../core/schedule';
import { minute } from '../core/times';
import { categoryTexts } from '../practice/texts';
import { categoryNames, type Category } from '../questions/bank';
import { peopleOf } from '../quizzes/crowd/people';
import { registeredIds } from '../quizzes/entries';
import { arenaWithId, draftArena, openArena, startArena, type Arena } from './arena';

/** People of the world open arenas too, so that there is always one to join, and some that were won. */
const every = 4 * minute;
/**
 * After a long pause only this much is caught up: steps at 45, 41 and so on down to 1 minute ago,
 * twelve arenas at most.
 */
const looksBack = 45 * minute;

/**
 * Taken in rotation by turn. Odd turns get the cash fees, and since turn % 6 === 5 is odd too, a
 * private arena is never paid in Zelks.
 */
const fees = [
  { fee: 5, isPaidInZelks: true },
  { fee: 10, isPaidInZelks: false },
  { fee: 20, isPaidInZelks: true },
  { fee: 25, isPaidInZelks: false },
];

/**
 * Draws without repeats: each item gets a random place, and the first ones in that order are kept.
 * With fewer items than asked for, all come back.
 */
const someOf = <T>(items: T[], count: number, random: () => number) =>
  items
    .map((item) => ({ item, place: random() }))
    .sort((one, other) => one.place - other.place)
    .slice(0, count)
    .map(({ item }) => item);

/** As the app suggests it to a host. */
const titleOf = (host: string, category: Category): Text => ({
  en: `${host}'s ${categoryTexts[category].en} Arena`,
  hi: `${host} का ${categoryTexts[category].hi} एरीना`,
});

const openOne = (moment: Moment, turn: number): Arena | undefined => {
  const { world, random } = moment;
  // From 6 to 21 people, the host included: a draw of 0.99 gives 6 + 15.
  const count = 6 + Math.floor(random() * 16);
  const [hostId, ...guests] = someOf(peopleOf(moment), count, random);
  const host = world.accounts.players.get(hostId);
  if (!host) return undefined;
  const category = categoryNames[turn % categoryNames.length];
  const arena = draftArena(moment, {
    host: byOf(host),
    title: titleOf(host.name, category),
    category,
    ...fees[turn % fees.length],
    isPrivate: turn % 6 === 5,
  });
  arena.rivalIds = [hostId, ...guests];
  openArena(moment, arena);
  return arena;
};

/** The host has waited long enough. */
export const startHosted = (moment: Moment, arenaId: Id) => {
  const quiz = arenaWithId(moment.world, arenaId);
  if (!quiz || quiz.arena.startedAt || quiz.isCancelled) return;
  if (registeredIds(moment, quiz).length > 1) startArena(moment, quiz);
};

export const keepArenasOpen = (moment: Moment) => {
  const { world, now, random } = moment;
  const { hosting } = world.arenas;
  // The clock of a test may also go back.
  const isTime = hosting.next <= now || hosting.next > now + every;
  // Where no quizzes are planned, nobody opens arenas either.
  if (!world.quizzes.timetable || !isTime) return;
  // If the clock went back, hosting.next lies ahead and the walk begins at now.
  let at = Math.max(Math.min(hosting.next, now), now - looksBack);
  for (; at <= now; at += every) {
    // The copied moment lets the arena open at the time of its step. Neighbouring steps differ by
    // one turn.
    const arena = openOne({ ...moment, now: at }, Math.floor(at / every));
    const startsAt = at + (6 + 3 * random()) * minute;
    if (arena && startsAt > now) later(moment, startsAt, 'startHosted', arena._id);
    else if (arena) startHosted({ ...moment, now: startsAt }, arena._id);
  }
  // The first step after now, so calls until then do nothing.
  hosting.next = at;
};
