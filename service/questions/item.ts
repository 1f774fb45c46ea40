/** English and Hindi side by side; one text alone when both are the same, such as a number. */
export type Both = string | [en: string, hi: string];

export type Level = 'beginner' | 'intermediate' | 'advance';

/** An answer with a picture or a sound: its text says what one sees or hears. */
export type Answer = Both | { text: Both; picture: string } | { text: Both; sound: string };

type Common = {
  /** Ids are made of it, so it stays as it is when texts are corrected. */
  slug: string;
  level: Level;
  ask: Both;
  why: Both;
  /** Names a file of `media/questions`. A question has one of the two at most. */
  picture?: string;
  sound?: string;
};

export type Choice = Common & {
  right: Answer;
  /** Further right answers; the player has to find all. */
  alsoRight?: Answer[];
  wrong: Answer[];
  /** What appears bit by bit while the time runs. */
  reveal?: 'text' | 'picture';
};

/** Things in their right order. */
export type Ordering = Common & { order: Both[] };

/** The left side stands still, the right side is put in its order. */
export type Pairing = Common & { pairs: [left: Both, right: Both][] };

/** A number on a scale: one is right, or all from the first to the second. */
export type Estimate = Common & { scale: [number, number]; correct: number | [number, number] };

type Word = [en: string, hi: string];

/**
 * Words to be put into a row. The answer is compared in English, so the row has to read well word
 * for word in both languages: names and fixed terms do.
 */
export type Jumble = Common & { row: Word[]; others: Word[] };

export type Item = Choice | Ordering | Pairing | Estimate | Jumble;
