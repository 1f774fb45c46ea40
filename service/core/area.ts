import type { Player } from '../accounts/state';
import type { Promotion } from '../app/promotions';
import type { World } from '../areas';
import type { Delivery } from '../money/orders';
import type { QuizKind } from '../quizzes/kinds';
import type { Series } from '../quizzes/timetable/series';
import type { Call } from './calls';
import type { UploadFolder } from './files';
import type { Outside } from './outside';
import type { QuizSocketHandlers } from './quizSocket';
import type { Id, Language } from './records';
import type { Collections } from './savable';

export type Settings = {
  /** The code that every one-time message holds; `random` draws each. */
  oneTimeCode: string;
  /** Whether people of the world ask players for duels, and accept theirs. */
  isSociable: boolean;
  /** Whether the helpers for developers and tests are there. */
  controls: boolean;
  /** Whether the service answers with no more than it has promised; see `controls/terseReplies.ts`. */
  isTerse: boolean;
  log: (line: string) => void;
  uploads: UploadFolder;
};

/**
 * What every call, due job and socket event works with. Time and chance come in here and nowhere
 * else, so that a test can choose both. Changes to `world` are made without waiting in between:
 * checking a balance and booking on it are then one step that no other call can split.
 */
export type Moment = {
  world: World;
  now: number;
  random: () => number;
  /** Everything that reaches players by itself: sockets and push messages. */
  outside: Outside;
  settings: Settings;
  areas: Area[];
};

/** What there is to see at a time, for those who only look. */
export type Scene = Pick<Moment, 'world' | 'now' | 'areas'>;

/** For whom something is shown: a visitor, or a player, who also sees what concerns them. */
export type Viewer = Scene & { language: Language; user?: Player };

/**
 * Things that happen in one area and concern others, which the first need not know. An area adds those
 * that it tells.
 */
export interface Happenings {
  /** Comes with every call of a player who is signed in, so whoever hears it must be quick. */
  appUsed: { userId: Id };
  emailVerified: { userId: Id };
  friendReferred: { userId: Id; friendId: Id };
  accountDeleted: { userId: Id };
}

type Hearing = { [K in keyof Happenings]?: (moment: Moment, what: Happenings[K]) => void };

/**
 * What an area adds to the service. Names that others have to know stand in its folder too, as
 * `declare module`: what money moves for, socket events, happenings (see `arenas/area.ts`).
 */
export type Area = {
  calls?: Call[];
  /** Things to do at a time: `later(moment, time, 'name of the job', id of the thing)`. */
  jobs?: Record<string, (moment: Moment, about: string) => void>;
  /** Brings the area up to the present before anybody looks. It comes often, so it must be quick. */
  upkeep?: (moment: Moment) => void;
  hears?: Hearing;
  /** How things that players pay for are handed over, by the order's `flow`. */
  deliveries?: Record<string, Delivery>;
  /** Kinds of live quizzes, by the name that their records give them. */
  quizKinds?: Record<string, QuizKind>;
  /** Live quizzes that come by themselves. */
  series?: Series[];
  quizSocket?: QuizSocketHandlers;
  /** Banners on Home that lead to the area, for this player or visitor. */
  promotions?: (viewer: Viewer) => Promotion[];
  /** Fills the starting world `everyday`. `empty` has no seeds. */
  seed?: (moment: Moment) => void;
};

/** An area that remembers something: `state` makes it as it is in a new world. */
export type AreaWith<State extends () => Collections> = Area & { state: State };

export const tell = <K extends keyof Happenings>(
  moment: Moment,
  happening: K,
  what: Happenings[K],
) => {
  for (const area of moment.areas) area.hears?.[happening]?.(moment, what);
};
