/*
 * Turns the text of one level file into levels and a list of slips. A heading opens a level; any
 * other line that isn't blank or a remark is split into columns, tested by `slipOf`, and read by
 * `guess` or `statement` into the latest level. A line that fails is reported and left out, while
 * the rest is still read.
 */
import { picture } from '../core/addresses';
import { fingerprint } from '../core/ids';
import type { Id, Media } from '../core/records';
import type { Family } from './families';

export type GameQuestion = {
  questionId: Id;
  questionString: string;
  questionTranslation?: { hi: string };
  hint: string;
  hintTranslation: { hi: string };
  answer: string;
  supportingMedias?: Media[];
};

export type GameLevel = { _id: Id; quizLevel: number; questions: GameQuestion[] };

/**
 * Ids come from the content, so they stay the same from one start to the next. Correcting a hint
 * keeps a question's id; changing its sign, answer or statement gives a new one, which runs
 * holding the old id don't match.
 */
const idOf = (name: string): Id => fingerprint(`game ${name}`).slice(0, 24);

/** `picture.webp | MANGO | hint | hint in Hindi`, or a word in place of the picture. */
const guess = ({ type, ask }: Family, columns: string[]): GameQuestion => {
  const [sign, answer, hint, hintHi] = columns;
  return {
    questionId: idOf(`${type} ${sign} ${answer}`),
    ...(ask
      ? {
          questionString: ask.en,
          questionTranslation: { hi: ask.hi },
          supportingMedias: [{ cfUrl: picture(`games/${sign}`) }],
        }
      : { questionString: sign }),
    hint,
    hintTranslation: { hi: hintHi },
    answer,
  };
};

/** `TRUE | statement | statement in Hindi | hint | hint in Hindi` */
const statement = ({ type }: Family, columns: string[]): GameQuestion => {
  const [answer, said, saidHi, hint, hintHi] = columns;
  return {
    questionId: idOf(`${type} ${said}`),
    questionString: said,
    questionTranslation: { hi: saidHi },
    hint,
    hintTranslation: { hi: hintHi },
    answer,
  };
};

/** How many letters the app has tiles for; the gaps of a movie's title need none. */
const MOST_LETTERS = 14;
const MOST_LETTERS_OF_A_MOVIE = 18;

const slipOf = ({ type }: Family, columns: string[]) => {
  const isStatement = type === 'true_and_false';
  const count = isStatement ? 5 : 4;
  // Columns are trimmed before they get here, so one with only spaces counts as empty.
  if (columns.length !== count || columns.includes('')) return `write ${count} columns`;
  if (isStatement) return /^(TRUE|FALSE)$/.test(columns[0]) ? '' : 'begin with TRUE or FALSE';
  const answer = columns[1];
  // Single spaces and capitals are required because the player's answer is brought to this very
  // form before the two are compared.
  if (!/^[A-Z]+( [A-Z]+)*$/.test(answer)) return `write "${answer}" in capital letters`;
  const isMovie = type === 'guess_the_movie';
  // RED SUN counts as 6 letters for a movie, but as 7 in other families, where the space takes a
  // place.
  const letters = isMovie ? answer.replaceAll(' ', '') : answer;
  return letters.length > (isMovie ? MOST_LETTERS_OF_A_MOVIE : MOST_LETTERS)
    ? `"${answer}" has too many letters`
    : '';
};

/** Reads a file of `levels`; the README there says how they are written. */
export const readLevels = (family: Family, text: string) => {
  const levels: GameLevel[] = [];
  const slips: string[] = [];
  text.split(/\r?\n/).forEach((line, index) => {
    if (line.trim() === '' || line.startsWith('//')) return;
    if (line.startsWith('#')) {
      // The number comes from the order of the headings, not from what is written after the sign:
      // the third heading opens level 3 even if it says 7.
      const quizLevel = levels.length + 1;
      levels.push({ _id: idOf(`${family.type} level ${quizLevel}`), quizLevel, questions: [] });
      return;
    }
    const columns = line.split('|').map((column) => column.trim());
    const slip = levels.length === 0 ? 'begin with "# 1"' : slipOf(family, columns);
    // Blank lines and remarks are counted in the index too, so the number matches the line in the
    // file.
    if (slip) slips.push(`${family.file}:${index + 1} ${slip}`);
    else {
      const read = family.type === 'true_and_false' ? statement : guess;
      levels.at(-1)?.questions.push(read(family, columns));
    }
  });
  return { levels, slips };
};
