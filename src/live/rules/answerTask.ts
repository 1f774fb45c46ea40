import type { Option, Question } from '@/core/services/records/question';

/** What the player has to do, with what would be right. */
export type AnswerTask =
  | { kind: 'choice'; correctOptionIds: readonly string[] }
  /** The categories of a match-up stand still; the options are put beside them. */
  | { kind: 'ordering'; correctOptionsOrder: readonly string[]; matchUpCategories?: string[] }
  | { kind: 'slider'; minValue: number; maxValue: number; correct?: readonly [number, number] }
  /** `sourceWords` are the same words in the language in which answers are compared. */
  | {
      kind: 'jumble';
      words: string[];
      sourceWords: string[];
      slotCount: number;
      sentence?: string;
    };

const readRange = (text = ''): readonly [number, number] | undefined => {
  const found = /^\s*(-?[\d.]+)\s*-\s*(-?[\d.]+)\s*$/.exec(text);
  return found ? [Number(found[1]), Number(found[2])] : undefined;
};

const readWords = (text = '') => text.split(',').map((word) => word.trim());

/** The right order travels as JSON text: name → option id. */
function readOrder(text = '', categories?: string[]): string[] {
  try {
    const order: Record<string, string> = JSON.parse(text);
    return categories ? categories.map((category) => order[category]) : Object.values(order);
  } catch {
    return [];
  }
}

function getJumble([option]: readonly Option[], sentence?: string): AnswerTask {
  const words = readWords(option.optionString);
  const { originalOptionString: original } = option;
  return {
    kind: 'jumble',
    words,
    sourceWords: original ? readWords(original) : words,
    slotCount: sentence?.split(' ').length ?? words.length,
    sentence,
  };
}

/** `correct` is empty when the solution could not be read: then no answer is known to be right. */
export function getAnswerTask(question: Question, correct: readonly Option[]): AnswerTask {
  const { questionTypes = [], options, matchUpCategories } = question;
  const solution = correct[0]?.optionString;
  if (questionTypes.includes('rearrange_order')) {
    return { kind: 'ordering', correctOptionsOrder: readOrder(solution) };
  }
  if (questionTypes.includes('match_up')) {
    const correctOptionsOrder = readOrder(solution, matchUpCategories);
    return { kind: 'ordering', correctOptionsOrder, matchUpCategories };
  }
  if (questionTypes.includes('slider')) {
    const [minValue, maxValue] = readRange(options[0].optionString) ?? [0, 100];
    return { kind: 'slider', minValue, maxValue, correct: readRange(solution) };
  }
  if (questionTypes.includes('jumble_word')) return getJumble(options, solution);
  return { kind: 'choice', correctOptionIds: correct.map(({ optionId }) => optionId) };
}
