import type { Promotion } from '../app/promotions';
import type { Scene, Viewer } from '../core/area';
import { anyone, signedIn } from '../core/calls';
import { paged, paging } from '../core/paging';
import { date, id, oneOf, optional, text, withDefault, type Read } from '../core/readers';
import { day, hour, timeOf } from '../core/times';
import { isValidAt } from '../pass/rules/membership';
import { entryOf, quizzesOf } from './entries';
import { kindOf } from './kinds';
import { isOver, quizRecord, statusOf } from './quizRecord';
import { hasPlace, isInRange } from './registration/enrolment';
import type { Quiz } from './state';

/** In the list for everybody, the app tells knockouts from all others, which it calls "general". */
const isOfKind = (scene: Scene, quiz: Quiz, wanted: string | undefined) => {
  const { list } = kindOf(scene, quiz);
  const { kind } = quiz;
  if (wanted === 'knockout') return kind === 'knockout';
  if (wanted === 'general') return list === 'prized' && kind !== 'knockout';
  return list === (wanted ?? 'prized');
};

/** What the app can order a list by; a leading minus turns it around. */
export const inOrder = (quizzes: Quiz[], sort: string) => {
  const timeOfQuiz = (quiz: Quiz) =>
    sort.includes('createdAt') ? quiz.announcedAt : quiz.startsAt;
  const direction = sort.startsWith('-') ? -1 : 1;
  return quizzes.sort((one, other) => direction * (timeOfQuiz(one) - timeOfQuiz(other)));
};

const query = {
  st: optional(oneOf('active', 'completed')),
  mtyp: optional(text),
  sort: withDefault(text, '-startDate'),
  /** Arenas: what the fee is paid in, and the category. */
  pps: optional(oneOf('zelk', 'cash')),
  qc: optional(text),
  /** The quizzes of a quizathon, and of these the ones of the day that begins then. */
  qtid: optional(id),
  srtd: optional(date),
  ...paging,
};
type Query = Read<typeof query>;

/** Over, or something can be done: a quiz that runs is of no use to those who are not in it. */
const isAsked = ({ world, now, user }: Viewer, quiz: Quiz, st: Query['st']) => {
  if (st === 'completed') return isOver(quiz, now);
  return (
    !isOver(quiz, now) && (now < quiz.startsAt || entryOf(world, quiz._id, user?._id) !== undefined)
  );
};

const isWithinDay = (time: number, start: number) => start <= time && time < start + day;

const isWanted = (viewer: Viewer, quiz: Quiz, wanted: Query) => {
  const { st, mtyp, pps, qc, qtid, srtd } = wanted;
  return (
    !quiz.isDraft &&
    isOfKind(viewer, quiz, mtyp) &&
    (!st || isAsked(viewer, quiz, st)) &&
    (!pps || (quiz.isPaidInZelks ?? false) === (pps === 'zelk')) &&
    (!qc || quiz.category === qc) &&
    (!qtid || quiz.quizathonId === qtid) &&
    (!srtd || isWithinDay(quiz.startsAt, timeOf(srtd)))
  );
};

const pinnedFirst = (one: Quiz, other: Quiz) =>
  Number(other.isPinned ?? false) - Number(one.isPinned ?? false);

const show = (viewer: Viewer) => (quiz: Quiz) => quizRecord(viewer, quiz);

const select = (viewer: Viewer, wanted: Query, quizzes: Iterable<Quiz>) => {
  const chosen = [...quizzes].filter((quiz) => isWanted(viewer, quiz, wanted));
  // The programme of an event is read from its beginning.
  const sort = wanted.qtid ? 'startDate' : wanted.sort;
  const rows = inOrder(chosen, sort);
  if (wanted.st === 'active') rows.sort(pinnedFirst);
  return paged(rows, wanted, show(viewer));
};

const all = signedIn.get('v1 user/mcq/prized/all/get', query, (call) =>
  select(call, call.query, call.world.quizzes.byId.values()),
);

const allForVisitors = anyone.get('v1 home/mcq/prized/all/get', query, (call) =>
  select({ ...call, user: undefined }, call.query, call.world.quizzes.byId.values()),
);

const created = signedIn.get('v1 user/mcq/author/all/get', query, (call) => {
  const { world, user } = call;
  const own = [...world.quizzes.byId.values()].filter(
    ({ createdBy }) => createdBy.userId === user._id,
  );
  return select(call, call.query, own);
});

/** With the filter "all", the player's whole agenda: leagues too, but neither arenas nor duels. */
const registered = signedIn.get(
  'v1 user/mcq/registered/all/get',
  { filter: optional(text), mtyp: optional(text), sort: query.sort, ...paging },
  (call) => {
    const { filter, mtyp, sort } = call.query;
    const chosen = quizzesOf(call.world, call.user._id)
      .map(({ quiz }) => quiz)
      .filter((quiz) =>
        filter === 'all' ? !kindOf(call, quiz).hasOwnDoor : isOfKind(call, quiz, mtyp),
      );
    return paged(inOrder(chosen, sort), call.query, show(call));
  },
);

const played = signedIn.get(
  'v1 user/mcq/response/all/get',
  { mtyp: optional(text), ...paging },
  (call) => {
    const chosen = quizzesOf(call.world, call.user._id)
      .filter(({ entry }) => entry.answers.length > 0 || entry.outcome)
      .filter(({ quiz }) => isOfKind(call, quiz, call.query.mtyp))
      .map(({ quiz }) => quiz);
    return paged(inOrder(chosen, '-startDate'), call.query, show(call));
  },
);

const suggestedWithin = 3 * hour;

/** Soon, and this player or visitor can still join it. */
const suits = (viewer: Viewer) => {
  const { world, now, user } = viewer;
  const membership = world.pass.memberships.get(user?._id ?? '');
  return (quiz: Quiz) =>
    isOfKind(viewer, quiz, undefined) &&
    quiz.kind !== 'closed' &&
    statusOf(quiz, now) === 'active' &&
    now < quiz.startsAt &&
    quiz.startsAt < now + suggestedWithin &&
    (!user || isInRange(quiz, user.rating)) &&
    hasPlace(viewer, quiz) &&
    (!kindOf(viewer, quiz).needsPass || isValidAt(membership, quiz.startsAt)) &&
    !entryOf(world, quiz._id, user?._id);
};

/** Those with the largest pool first. */
const suggested = signedIn.get('v2 user/mcq/suggested/all/get', paging, (call) => {
  const chosen = [...call.world.quizzes.byId.values()]
    .filter(suits(call))
    .sort((one, other) => other.prizes.pool - one.prizes.pool);
  return paged(chosen, call.query, show(call), (mcqs) => ({ mcqs }));
});

/** Leads to the quiz that begins next. */
export const promoteNextQuiz = (viewer: Viewer): Promotion[] => {
  const [next] = inOrder(
    [...viewer.world.quizzes.byId.values()].filter(suits(viewer)),
    'startDate',
  );
  return next ? [{ flowType: 'mcq', flowId: next._id, banner: 'quiz', place: 0 }] : [];
};

export const listCalls = [all, allForVisitors, created, registered, played, suggested];
