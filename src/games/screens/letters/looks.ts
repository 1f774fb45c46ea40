import { textKeys, type TextKey } from '@/texts/textKeys';

/** What the screen of one letter game has of its own. */
export type LetterLook = {
  ground: string;
  panel: string;
  /** The colour of help that cannot be taken. */
  usedHelp: string;
  instruction: TextKey;
};

export const logoLook: LetterLook = {
  ground: '#d4f8e8',
  panel: '#8CFFCD',
  usedHelp: '#ADE3CC',
  instruction: textKeys.gtlInstructionText,
};

export const countryLook: LetterLook = {
  ground: '#E1D9FF',
  panel: '#C3B2FF',
  usedHelp: '#C3B2FF',
  instruction: textKeys.gtcInstructionText,
};

export const movieLook: LetterLook = {
  ground: '#D9E8FF',
  panel: '#B2D1FF',
  usedHelp: '#B2D1FF',
  instruction: textKeys.gtmInstructionText,
};

export const synonymLook: LetterLook = {
  ground: '#F9D9FF',
  panel: '#F4B2FF',
  usedHelp: '#F4B2FF',
  instruction: textKeys.gtlInstructionText,
};

export const antonymLook: LetterLook = {
  ground: '#FFD6E0',
  panel: '#FFB2C4',
  usedHelp: '#FFB2C4',
  instruction: textKeys.gtlInstructionText,
};
