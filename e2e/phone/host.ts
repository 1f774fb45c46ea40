import type { Yoga } from 'yoga-layout/load';
import type { Font } from './fonts';

export type OS = 'android' | 'ios';

/** What a journey does to the phone. It stays so when the app is closed. */
export interface Settings {
  isOnline: boolean;
  /** Whether Firebase's servers answer while the phone is online. */
  isFirebaseReachable: boolean;
  isLocked: boolean;
  /**
   * What the player does in the payment checkout. cannotOpen: the system shows none. takenAway: they look for
   * a code in their messages and come back by the app's icon, by which Android has closed the checkout.
   */
  checkout: 'pay' | 'fail' | 'cancel' | 'cannotOpen' | 'takenAway';
}

export interface Request {
  url: string;
  method: string;
  headers: [string, string][];
  body?: Uint8Array<ArrayBuffer> | string | null;
}

export interface Answer {
  status: number;
  url: string;
  /** Pairs of name and value, as JSON text. */
  headers: string;
  body: Uint8Array;
  text: string;
}

export interface SocketListener {
  opened(): void;
  message(text: string): void;
  closed(code: number, reason: string): void;
  failed(reason: string): void;
}

export interface Socket {
  send(text: string): void;
  close(): void;
}

/**
 * All that the app's engine reaches of the phone around it. That engine has an `Object`, an `Error` and
 * so on of its own, so only texts, numbers and bytes go in.
 */
export interface Host {
  os: OS;
  /** The screen's size in points, and how many dots each has. */
  width: number;
  height: number;
  scale: number;
  /** What both systems lay their screens out with. */
  yoga: Yoga;
  findFont(name: string): Font;
  settings: Settings;
  /** Whether a player has opened the app, or the system has started it behind the scenes. */
  isOpened: boolean;
  /** The link that the player opened it by. */
  link?: string;
  /** Kinds of addresses of which an iPhone says whether something opens them. */
  schemes: string;
  /** Whether Android's `MainActivity` forgets what it was opened by before. */
  takesEachIntentOnce: boolean;
  /** What outlives the app: texts, by the name of whoever keeps them. */
  kept: Map<string, string>;
  /** The result takes it back. */
  after(milliseconds: number, work: () => void): () => void;
  /** Null for no answer. The result gives the request up. */
  request(request: Request, tell: (answer: Answer | null) => void): () => void;
  connect(request: Omit<Request, 'method'>, listener: SocketListener): Socket;
  /** Names a fault, which fails the journey at its end. */
  complain(fault: string): void;
}
