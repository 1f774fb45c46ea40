import type { englishTexts } from './englishTexts';
import { loadedTexts } from './loadedTexts';

/** Names a text of the tables; `translationFn` gives it in the current language. */
export type TextKey = { key: string; translationEnabled: number };

const unnamed = ['membershipResumesOn', 'notesCompiler'] as const;

type Name =
  | Exclude<keyof typeof englishTexts, (typeof unnamed)[number]>
  // No screen shows it, so the tables have no text for it.
  | 'matchUpQuestionTypeHint';

/** The same in every language. */
const plainTexts = {
  blankSpace: ' ',
  emptyString: '',
  rupee_sign: '₹',
  nextBreak: '\n',
  vorNelle: 'Vornelle',
  razorpayTransactionDescription: 'Payment of {name} on Vornelle',
  missedNotifications: 'Missed Notifications',
  missedNotificationMessage: 'You may have missed few notifications. Tap to see them.',
  emojiClock: '⏰',
  emojiLighting: '⚡',
  emojiSandWatch: '⏳',
  emojiFingerDown: '👇',
  fiftyFifty: '50:50',
} as const;

const records: Record<string, TextKey | string> = { ...plainTexts };

/** An entry for every text, made when it is first asked for: the browser starts without most texts. */
export const textKeys = new Proxy(records, {
  get: (made, key) =>
    typeof key === 'string' ? (made[key] ??= { key, translationEnabled: 1 }) : undefined,
}) as Record<Name, TextKey> & typeof plainTexts;

const hasEntry = (name: string) =>
  Object.hasOwn(plainTexts, name) ||
  (Object.hasOwn(loadedTexts.en, name) && !(unnamed as readonly string[]).includes(name));

/** The entry that a word of the service names (a category, a gender, a flow), if there is one. */
export const findTextKey = (name: string | undefined): TextKey | string | undefined =>
  name !== undefined && hasEntry(name) ? textKeys[name as Name] : undefined;
