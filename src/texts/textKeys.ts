import { englishTexts } from './englishTexts';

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

const keyOf = (name: string): TextKey => ({ key: name, translationEnabled: 1 });

const isNamed = (name: string) =>
  Object.hasOwn(plainTexts, name) ||
  (Object.hasOwn(englishTexts, name) && !(unnamed as readonly string[]).includes(name));

const plainOrNamed: Record<string, TextKey | string> = {
  ...plainTexts,
  matchUpQuestionTypeHint: keyOf('matchUpQuestionTypeHint'),
};

/** A record is made when it is first asked for: there are 1,400 of them, and a start needs fifty. */
export const textKeys = new Proxy(plainOrNamed, {
  get(known, name: string) {
    // Who prints the table asks for much more than texts.
    if (!Object.hasOwn(known, name) && isNamed(name)) known[name] = keyOf(name);
    return known[name];
  },
}) as Record<Name, TextKey> & typeof plainTexts;

/** The entry that a word of the service names (a category, a gender, a flow), if there is one. */
export function findTextKey(name: string | undefined): TextKey | string | undefined {
  return name !== undefined && isNamed(name) ? textKeys[name as keyof typeof textKeys] : undefined;
}
