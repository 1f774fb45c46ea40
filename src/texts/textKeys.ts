import { englishTexts } from './englishTexts';

/** Names a text of the tables; `translationFn` gives it in the current language. */
export type TextKey = { key: string; translationEnabled: number };

const unnamed = ['membershipResumesOn', 'notesCompiler'] as const;

type Name =
  | Exclude<keyof typeof englishTexts, (typeof unnamed)[number]>
  // No screen shows it, so the tables have no text for it.
  | 'matchUpQuestionTypeHint';

const names = new Set<string>([...Object.keys(englishTexts), 'matchUpQuestionTypeHint']);
unnamed.forEach((name) => names.delete(name));

const records = Object.fromEntries(
  [...names].map((key): [string, TextKey] => [key, { key, translationEnabled: 1 }]),
) as Record<Name, TextKey>;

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

export const textKeys = { ...records, ...plainTexts };

/** The entry that a word of the service names (a category, a gender, a flow), if there is one. */
export function findTextKey(name: string | undefined): TextKey | string | undefined {
  return name !== undefined && Object.hasOwn(textKeys, name)
    ? textKeys[name as keyof typeof textKeys]
    : undefined;
}
