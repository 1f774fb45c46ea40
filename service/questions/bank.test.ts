/*
 * Checks the written questions as a whole, so that a mistake in the content fails a test instead
 * of reaching a player. Two views of the same text are used: `written` keeps the line of each
 * item, for messages that lead back to the source, while `bank` holds the finished questions with
 * their ids. Most checks collect the offenders in a list and expect it to be empty, so one run
 * names all of them.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { mediaFolder } from '../core/media';
import { bank, categoryNames, readCategory, type BankQuestion } from './bank';
import { findRepeats } from './findRepeats';
import { filesOf, findSlips } from './findSlips';
import { questionFor } from './questionFor';

const english = (question: BankQuestion) => questionFor(question, 'en');
const hindi = (question: BankQuestion) => questionFor(question, 'hi');

/**
 * A Set keeps one of each value, so it is smaller than the list as soon as something repeats.
 */
const hasDoubles = (list: string[]) => new Set(list).size !== list.length;

/**
 * Read anew because the questions in `bank` no longer carry their line. Items that could not be
 * read are missing here too; the first test asks for their slips separately.
 */
const written = categoryNames.flatMap((category) =>
  readCategory(category).items.map((one) => ({ ...one, category })),
);
const placeOf = ({ category, line, item }: (typeof written)[number]) =>
  `${category}, line ${line}, ${item.slug}`;

// Three kinds of trouble are gathered before anything is expected: text that can't be read, slips
// within one item, and two items that ask the same. With a single `expect` at the end, a failure
// shows the full list and not just the first entry.
test('whoever writes questions hears what is wrong and where', () => {
  const unreadable = categoryNames.flatMap((category) =>
    readCategory(category).slips.map(
      ({ line, slug, slip }) => `${category}, line ${line}, ${slug}: ${slip}`,
    ),
  );
  const slips = written.flatMap((one) =>
    findSlips(one.item).map((slip) => `${placeOf(one)}: ${slip}`),
  );
  // The later item of a repeat is named first, as the one that asks again.
  const repeats = findRepeats(written).map(
    ([one, other]) => `${placeOf(other)} asks the same as ${placeOf(one)}`,
  );
  expect([...unreadable, ...slips, ...repeats]).toEqual([]);
});

test('every question has an id of its own that a cipher key can be cut from', () => {
  // Question ids and option ids go into one list, so an option may not share an id with a question
  // either, nor with an option of another question.
  const ids = bank.flatMap((question) => [
    question.id,
    ...english(question).options.map(({ optionId }) => optionId),
  ]);
  expect(hasDoubles(ids)).toBe(false);
  // Filtering for the ids that break the pattern makes a failure print the ids themselves, where a
  // plain true or false would not.
  expect(ids.filter((id) => !/^[0-9a-f]{24}$/.test(id))).toEqual([]);
  // Keys take the first eight digits of the id alone.
  expect(hasDoubles(bank.map(({ id }) => id.slice(0, 8)))).toBe(false);
});

test('the right order names every option once, keeps the order of its keys as JSON, and has to be found', () => {
  // Builds the records as players would get them, in both languages, because the options and the
  // key are made anew for each.
  const isBroken = (question: BankQuestion) => {
    // Questions without an `order` or `pairs` have no sequence to check and count as sound.
    if (!('order' in question || 'pairs' in question)) return false;
    return [english(question), hindi(question)].some((record) => {
      // Parsing can move keys: JavaScript lists whole-number keys first, in rising order, wherever
      // they stood in the text. A category called "1947" would jump ahead of its neighbours and no
      // longer line up with the categories.
      const key: Record<string, string> = JSON.parse(record.correctOptions[0].optionString);
      const ids = record.options.map(({ optionId }) => optionId);
      // Questions with an order have no categories of their own, so their places serve as keys:
      // four options give '1', '2', '3', '4'.
      const categories = record.matchUpCategories ?? ids.map((_, index) => String(index + 1));
      // Broken if one of three things holds: the keys differ from the categories in name or order;
      // the values are not exactly the option ids, each once; or the answers stand in the order in
      // which the options are shown, which gives the solution away. With options a, b, c, d the
      // key 1:c, 2:a, 3:d, 4:b is fine, but 1:a, 2:b, 3:c, 4:d is broken. The lists are copied
      // before sorting because `sort` works in place and the last comparison needs `ids` as shown.
      return (
        Object.keys(key).join() !== categories.join() ||
        [...Object.values(key)].sort().join() !== [...ids].sort().join() ||
        Object.values(key).join() === ids.join()
      );
    });
  };
  expect(bank.filter(isBroken).map(({ slug }) => slug)).toEqual([]);
});

test('no picture and no sound lies about unused', () => {
  // `filesOf` has to give names in the form in which the folder lists them, ending included, or
  // used files would be reported as unused.
  const used = new Set(bank.flatMap(filesOf));
  const files = readdirSync(join(mediaFolder, 'questions'));
  expect(files.filter((file) => !used.has(file))).toEqual([]);
});

// Counts what is in `bank`, so an item left out for a slip is missing here as well and can push a
// category below the limits.
test('every category can fill duels and leagues at every level', () => {
  for (const category of categoryNames) {
    const questions = bank.filter((question) => question.category === category);
    // `suitsDuel` demands a choice with a single right answer, no reveal, no sound on the question
    // and at most 90 characters in English. New questions of other kinds don't help to reach the
    // twelve.
    expect(questions.filter(({ suitsDuel }) => suitsDuel).length).toBeGreaterThanOrEqual(12);
    // Exactly three different levels: a category that lacks one fails, and so would one in which a
    // fourth turned up.
    expect(new Set(questions.map(({ level }) => level)).size).toBe(3);
  }
});
