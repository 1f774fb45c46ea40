export type PrizeLadderRung = {
  /** The number of its question. */
  id: number;
  /** Play money. */
  amount: string;
  isMilestone?: boolean;
};

/** The money ladder of the show, from its lowest rung. */
export const kbcPrizeLevelInfo: readonly PrizeLadderRung[] = [
  { id: 1, amount: '₹1,000' },
  { id: 2, amount: '₹2,000' },
  { id: 3, amount: '₹3,000' },
  { id: 4, amount: '₹5,000' },
  { id: 5, amount: '₹10,000', isMilestone: true },
  { id: 6, amount: '₹20,000' },
  { id: 7, amount: '₹40,000' },
  { id: 8, amount: '₹80,000' },
  { id: 9, amount: '₹1,60,000' },
  { id: 10, amount: '₹3,20,000', isMilestone: true },
  { id: 11, amount: '₹6,40,000' },
  { id: 12, amount: '₹12,50,000' },
  { id: 13, amount: '₹25,00,000' },
  { id: 14, amount: '₹50,00,000' },
  { id: 15, amount: '₹1,00,00,000' },
  { id: 16, amount: '₹7,00,00,000' },
];

export type Climb = {
  /** Questions that have been answered in this run: the place of the next one, counted from 0. */
  attempted: number;
  questionCount: number;
  /** The level that the player is on; one below it has been passed. */
  isCurrentLevel: boolean;
  isPassed: boolean;
};

/** How the rung at this place, counted from 0, looks, and whether its question opens. */
export const getRungState = (
  place: number,
  { attempted, questionCount, isCurrentLevel, isPassed }: Climb,
) => ({
  isMarked: isCurrentLevel && attempted < questionCount && place === attempted,
  hasDiamond: isCurrentLevel && place <= attempted,
  isOpen: place < questionCount && (isPassed || place <= attempted),
});

/** What the player had won before a wrong answer to this question. */
export const getLostAmount = (questionIndex: number) =>
  kbcPrizeLevelInfo[questionIndex - 1]?.amount ?? '₹0';
