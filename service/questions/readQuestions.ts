/*
 * Reads a text of questions into items and collects a slip for each question it cannot read.
 * readQuestions cuts the text at its headings; itemOf then reads the heading, has the body lines
 * sorted by their marks and lets taskOf decide the kind of question. The inner functions throw
 * errors whose messages are written for the author of the question, and readQuestions catches them
 * one question at a time, so the others are still read. Rules on content are left to findSlips.
 */
import type { Answer, Both, Item, Level } from './item';

/** Something that is wrong in a file of questions, in words for whoever wrote it. */
export type Slip = { line: number; slug: string; slip: string };

/**
 * The line is that of the heading, counted from 1.
 */
export type WrittenItem = { line: number; item: Item };

const levels: Record<string, Level | undefined> = {
  easy: 'beginner',
  medium: 'intermediate',
  hard: 'advance',
};

/** How a line begins says what it is; a line without a mark belongs to the question or is a pair. */
const lineKinds = {
  right: /^\+ (.+)/,
  wrong: /^- (.+)/,
  order: /^\d\. (.+)/,
  why: /^> (.+)/,
  picture: /^picture: (.+)/,
  hiddenPicture: /^hidden picture: (.+)/,
  sound: /^sound: (.+)/,
  number: /^number: (.+)/,
  words: /^words: (.+)/,
  otherWords: /^other words: (.+)/,
  plain: /(.+)/,
};
type Kind = keyof typeof lineKinds;
/**
 * The first kind that fits a line wins, in the order written above. "plain" fits whatever has a
 * character in it, so it has to stay last.
 */
const kinds = Object.keys(lineKinds) as Kind[];

const sorted = (lines: string[]) => {
  // Each kind starts with an empty list, so taskOf can ask for a length without checking whether
  // the kind occurred.
  const found = Object.fromEntries(kinds.map((kind) => [kind, [] as string[]]));
  for (const line of lines) {
    const kind = kinds.find((one) => lineKinds[one].test(line)) ?? 'plain';
    found[kind].push(lineKinds[kind].exec(line)?.[1].trim() ?? '');
  }
  return found as Record<Kind, string[]>;
};

const columns = (text: string) => text.split('|').map((column) => column.trim());

/**
 * Without a "|" the text stays a single string, which then serves both languages.
 */
const both = (text: string): Both => {
  const [en, hi] = columns(text);
  return hi === undefined ? en : [en, hi];
};

/** A third column, or a second one, may name a file: then the text says what one sees or hears. */
const answer = (line: string): Answer => {
  // The greedy first group runs to the last "|": "Jaipur | जयपुर | jaipur.webp" leaves "Jaipur |
  // जयपुर" for both() to split. File names cannot contain spaces.
  const file = /^(.+)\| *(\S+\.(webp|mp3))$/.exec(line);
  if (!file) return both(line);
  const [, text, name, ending] = file;
  return ending === 'webp'
    ? { text: both(text), picture: name }
    : { text: both(text), sound: name };
};

const pair = (line: string): [Both, Both] => {
  // Languages are split first, sides second: "Jaipur = Pink | जयपुर = गुलाबी" becomes [Jaipur,
  // जयपुर] and [Pink, गुलाबी]. Without a "|" the English serves as Hindi too, and a side that is
  // lacking becomes ''.
  const [en, hi = en] = columns(line).map((side) => side.split(' = '));
  const sideAt = (index: number): Both =>
    en[index] === hi[index] ? (en[index] ?? '') : [en[index] ?? '', hi[index] ?? ''];
  return [sideAt(0), sideAt(1)];
};

const wordsOf = (line = ''): [string, string][] => {
  // Words are matched by place, and a lacking Hindi word becomes ''. A line that is absent
  // altogether gives one pair of empty words, which jumbleSlips reports.
  const [en, hi = ''] = columns(line).map((side) => side.split(/\s+/));
  return en.map((word, index) => [word, hi[index] ?? '']);
};

const numbersOf = (line: string) => {
  const found = /^(\d+)(?: to (\d+))? between (\d+) and (\d+)$/.exec(line);
  if (!found) throw new Error(`write "number: 18 between 5 and 30", not "number: ${line}"`);
  const [from, to, min, max] = found.slice(1).map(Number);
  // Without "to" its group is undefined and turns into NaN. "18 between 5 and 30" gives 18 on [5,
  // 30]; "15 to 20 between 5 and 30" gives [15, 20].
  const correct: number | [number, number] = Number.isNaN(to) ? from : [from, to];
  return { scale: [min, max] as [number, number], correct };
};

/** What only this kind of question has. */
const taskOf = (lines: Record<Kind, string[]>, isRiddle: boolean) => {
  const { right, wrong, order, number, words, otherWords, hiddenPicture, plain } = lines;
  // The first kind found decides, and marks of kinds further down are then not looked at.
  if (order.length > 0) return { order: order.map(both) };
  // The first two unmarked lines are the question in its two languages, so a third one makes it a
  // pairing.
  if (plain.length > 2) return { pairs: plain.slice(2).map(pair) };
  if (number.length > 0) return numbersOf(number[0]);
  if (words.length > 0) return { row: wordsOf(words[0]), others: wordsOf(otherWords[0]) };
  const [first, ...others] = right.map(answer);
  if (first === undefined) throw new Error('there is no right answer: begin its line with "+"');
  return {
    right: first,
    ...(others.length > 0 && { alsoRight: others }),
    wrong: wrong.map(answer),
    ...(isRiddle && { reveal: 'text' as const }),
    ...(hiddenPicture.length > 0 && { reveal: 'picture' as const }),
  };
};

const itemOf = (heading: string, body: string[]): Item => {
  const [slug, levelName, riddle] = heading.split(',').map((part) => part.trim());
  const level = levels[levelName];
  if (!level) throw new Error('say after the name how hard it is: easy, medium or hard');
  if (riddle && riddle !== 'riddle') throw new Error(`"${riddle}" can only be "riddle"`);
  const lines = sorted(body);
  const { plain, why, sound } = lines;
  // A hidden picture goes before an ordinary one and fills the same field; taskOf adds that it is
  // revealed bit by bit.
  const [picture] = [...lines.hiddenPicture, ...lines.picture];
  if (plain.length < 2) throw new Error('write the question in English and, below it, in Hindi');
  if (why.length !== 2) throw new Error('explain it in two lines with ">", English and Hindi');
  return {
    slug,
    level,
    ask: [plain[0], plain[1]],
    ...taskOf(lines, riddle === 'riddle'),
    ...(picture && { picture }),
    ...(sound.length > 0 && { sound: sound[0] }),
    why: [why[0], why[1]],
  };
};

/** Reads a file of `categories`; its README says how they are written. */
export const readQuestions = (text: string) => {
  const items: WrittenItem[] = [];
  const slips: Slip[] = [];
  const lines = text.split(/\r?\n/);
  const starts = lines.flatMap((line, index) => (line.startsWith('# ') ? [index] : []));
  starts.forEach((start, place) => {
    const heading = lines[start].slice(2);
    // For the last heading the end is undefined, and slice runs to the end of the text.
    const body = lines
      .slice(start + 1, starts[place + 1])
      .filter((line) => line.trim() !== '' && !line.startsWith('//'));
    try {
      items.push({ line: start + 1, item: itemOf(heading, body) });
    } catch (error) {
      const slip = error instanceof Error ? error.message : String(error);
      slips.push({ line: start + 1, slug: heading.split(',')[0], slip });
    }
  });
  return { items, slips };
};
