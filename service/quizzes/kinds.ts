import type { Moment, Scene, Viewer } from '../core/area';
import type { Id } from '../core/records';
import type { WalletFlow, ZelkFlow } from '../money/state';
import type { SavingsFlow } from '../pass/state';
import type { Chance, RivalPlayer } from './crowd/rivals';
import type { WishedQuiz } from './madeQuiz/makeQuiz';
import type { Room } from './play/room';
import { rankByMarks, type Contender, type Standing } from './rules/ranking';
import type { Entry, GivenAnswer, Play, Quiz } from './state';

/** In what one kind of live quizzes differs from the others. Areas bring theirs as `quizKinds`. */
export type QuizKind = {
  /** The list that shows it: "prized" is the one for everybody, others go by the app's name for them. */
  list: string;
  /** Players come in by calls of its own. */
  hasOwnDoor?: boolean;
  /** Everybody plays when they like: it can be joined after its start, and clashes with nothing. */
  isOpenEnded?: boolean;
  /** Until when it can be joined, where that is not its start. */
  lastEntry?: (quiz: Quiz) => number;
  /** From when on it may begin, where its start is not known yet. */
  mayStartFrom?: (quiz: Quiz) => number;
  lobbySeconds: number;
  /** Whether it cannot be found any more once it is called off: by this its lobby learns of it. */
  vanishes?: (quiz: Quiz) => boolean;
  /** Members pay less, or nothing. */
  hasPassBenefit: boolean;
  /** Under this name the pass remembers what it saved. */
  savings: SavingsFlow;
  /** Only members may register. */
  needsPass: boolean;
  /** A lifeline without a price takes nothing from the player's pack. Elsewhere packs go first, always. */
  sparesPacks?: boolean;
  /** One slip and the player is out. */
  endsWithMistake: boolean;
  rank: (contenders: Contender[], upTo: number) => Standing[];
  prizeFlow: WalletFlow & ZelkFlow;
  /** The figures of the profile that it counts for. */
  stats: 'prized' | 'leagues';
  /** The notification that names the prize. */
  prizeNews: string;

  /** What its record has besides the fields of every quiz, or in their place. */
  fields?: (viewer: Viewer, quiz: Quiz) => object;
  /** The ways through its questions that a player has taken. */
  playsOf: (entry: Entry) => Play[];

  // The people of the world who take part:
  /** When one of them registers. */
  rivalJoins?: (quiz: Quiz, chance: Chance) => number;
  /** How often they are right, and between how many seconds they answer. Else their skill decides. */
  rivalry?: { rightShare: number; seconds: [number, number] };
  /** What one of them does, where that is more than to answer all questions. */
  rivalPlays?: (quiz: Quiz, rival: RivalPlayer) => Play;

  /** Calls it off when there is nothing to rank; true when it has done so. */
  callOff?: (moment: Moment, quiz: Quiz) => boolean;

  // In live play:
  /** Further fields of the reply to a question request. */
  inReply?: (room: Room, index: number) => object;
  /** Tells the others about an answer. */
  afterAnswer?: (room: Room, answer: GivenAnswer) => void;
  /** What rivals have done since the last pulse, before the start and after it. */
  lobbyPulse?: (moment: Moment, quiz: Quiz, since: number) => void;
  pulse?: (moment: Moment, quiz: Quiz, since: number) => void;

  // For quizzes made to order:
  /** What makes a quiz this kind. `wish` may hold fields of its own. */
  made?: (moment: Moment, wish: WishedQuiz) => Partial<Quiz>;
  /** Puts it into the world, where that is more than a place for each of the players. */
  place?: (moment: Moment, quiz: Quiz, players: Id[]) => void;
};

/** The usual one, from which the others take what they do not change. */
export const plainKind: QuizKind = {
  list: 'prized',
  lobbySeconds: 300,
  hasPassBenefit: true,
  savings: 'prized_mcq_registration',
  needsPass: false,
  endsWithMistake: false,
  rank: rankByMarks,
  prizeFlow: 'mcq_winner_prize',
  stats: 'prized',
  prizeNews: 'mcq_winners_prize_credited',
  playsOf: (entry) => [entry],
};

export const kindNamed = ({ areas }: Pick<Scene, 'areas'>, name: string): QuizKind | undefined => {
  for (const { quizKinds = {} } of areas) {
    if (Object.hasOwn(quizKinds, name)) return quizKinds[name];
  }
  return undefined;
};

/** A quiz whose area has gone is still there to be seen. */
export const kindOf = (scene: Pick<Scene, 'areas'>, { kind }: Quiz): QuizKind =>
  kindNamed(scene, kind) ?? plainKind;
