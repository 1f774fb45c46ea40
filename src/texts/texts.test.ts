/*
 * Guards the tables of texts and the lookup of their keys: a translation keeps the marks of its
 * English text, and names without an entry give undefined.
 */
import { englishTexts } from './englishTexts';
import { hindiTexts } from './hindiTexts';
import { findTextKey, textKeys } from './textKeys';

/** What the app relies on inside a text: values to fill, line breaks, bold words, emoji. */
const marksOf = (text: string) =>
  (text.match(/\{\w+\}|\n|<\/?b>|\*|\p{Extended_Pictographic}/gu) ?? []).sort();

test('a Hindi text carries the same marks as its English one', () => {
  // The marks are sorted, so Hindi may order them differently but not drop or add one. A missing
  // Hindi text fails too, as `marksOf` throws on undefined.
  const names = Object.keys(englishTexts) as (keyof typeof englishTexts)[];
  const marks = (texts: Record<string, string>) =>
    Object.fromEntries(names.map((name) => [name, marksOf(texts[name])]));
  expect(marks(hindiTexts)).toEqual(marks(englishTexts));
});

test('a word of the service finds its entry, an unknown one nothing', () => {
  expect(findTextKey('male')).toEqual({ key: 'male', translationEnabled: 1 });
  expect(findTextKey('fiftyFifty')).toBe('50:50');
  // `constructor` is inherited by plain objects but is no entry; `notesCompiler` is among the
  // names that `textKeys` leaves out.
  for (const name of ['a new category', 'constructor', 'notesCompiler', undefined])
    expect(findTextKey(name)).toBeUndefined();
});

test('the table of keys invents nothing for a test runner that looks it over', () => {
  // The same object both times, as the proxy stores a record when it is first asked for.
  expect(textKeys.male).toBe(textKeys.male);
  // Every record has a member of this name.
  expect(textKeys.valueOf).toEqual({ key: 'valueOf', translationEnabled: 1 });
  const asked = ['toJSON', 'asymmetricMatch', '$$typeof', 'then'] as unknown as 'male'[];
  expect(asked.map((name) => textKeys[name])).toEqual(asked.map(() => undefined));
});
