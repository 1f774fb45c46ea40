/*
 * Runs the reader and the checks together on small questions written as text. The constants on top
 * build one sound question, and each case spoils a single part of it, so the expected words can be
 * traced to that part. The last test passes two readings of one fact to findRepeats.
 */
import { findRepeats } from './findRepeats';
import { findSlips } from './findSlips';
import { readQuestions } from './readQuestions';

const heading = '# pink-city, easy\nWhich city is pink?\nकौन-सा शहर गुलाबी है?\n';
const reason = '> It was painted.\n> इसे रंगा गया।';
const options = (right: string, wrong = '- Agra | आगरा\n- Pune | पुणे\n- Kochi | कोच्चि') =>
  `${heading}+ ${right}\n${wrong}\n${reason}`;

/**
 * Slips of the reader come first, then those of the items it could read. A question that cannot be
 * read yields no item, so findSlips adds nothing for it.
 */
const slipsIn = (text: string) => {
  const { items, slips } = readQuestions(text);
  return [...slips.map(({ slip }) => slip), ...items.flatMap(({ item }) => findSlips(item))];
};

test('a sound question has no slips', () => {
  expect(slipsIn(options('Jaipur | जयपुर'))).toEqual([]);
});

// The third column is a piece of the message, as a case may raise further slips: "Agra" given
// twice is named once per language.
test.each([
  ['no level', '# pink-city\nWhich?\nकौन?\n> a\n> b', 'easy, medium or hard'],
  [
    'no Hindi question',
    '# a, easy\nWhich?\n+ A | ए\n> a\n> b',
    'in English and, below it, in Hindi',
  ],
  ['no right answer', `${heading}- Agra | आगरा\n${reason}`, 'no right answer'],
  ['no explanation', `${heading}+ Jaipur | जयपुर`, 'explain it'],
  ['a number without a scale', `${heading}number: 18\n${reason}`, 'number: 18 between 5 and 30'],
  ['an option without Hindi', options('Jaipur'), 'the Hindi of "Jaipur" is missing'],
  ['an option twice', options('Agra | आगरा'), '"Agra" is there twice'],
  ['two wrong options', options('Jaipur | जयपुर', '- Agra | आगरा\n- Pune | पुणे'), 'has 3 options'],
  ['a telling length', options('Jaipur of Rajasthan | जयपुर'), 'by far the longest'],
  ['a missing picture', options('Jaipur | जयपुर | jaipur.webp'), 'no file jaipur.webp'],
  [
    'a scale too fine',
    `${heading}number: 50 between 1 and 999\n${reason}`,
    'hardly anybody can hit',
  ],
  [
    'a word without its Hindi',
    `${heading}words: Pink City | गुलाबी\nother words: Red | लाल\n${reason}`,
    'needs one Hindi word',
  ],
  [
    'a long question',
    options('Jaipur | जयपुर').replace('Which', 'Which '.repeat(20)),
    '90 are the most',
  ],
])('%s is named in plain words', (_, text, slip) => {
  expect(slipsIn(text).join('\n')).toContain(slip);
});

test('the same fact in other words is found', () => {
  const again = options('Jaipur | जयपुर')
    .replace('pink-city', 'city-in-pink')
    .replace('Which city is pink?', 'Which famous city is called pink?');
  const { items } = readQuestions(`${options('Jaipur | जयपुर')}\n\n${again}`);
  expect(
    findRepeats(items)
      .flat()
      .map(({ line }) => line),
  ).toEqual([1, 11]);
});
