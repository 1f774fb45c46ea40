import { mcqConfig } from './mcqConfig';
import type { QuestionTimes } from './questionTimes';

const { charRevealTimeInMilliSeconds, totalImageRevealPixelCount } = mcqConfig.config;

/**
 * For each day of the month, the order in which a picture is uncovered: 16 tiles as hexadecimal
 * digits, counted row by row.
 */
const randomDateWiseImagePixelRemovalCountArray = [
  '2e8a53b06c4d971f',
  'b409d762e1c83f5a',
  'a7038f16b95c4e2d',
  '40b958e263cf71ad',
  '8c52d7a6efb30914',
  'adc20be41953f768',
  '94207d68f15be3ac',
  'e5dc7109f82a4b63',
  '71e2d8baf65304c9',
  'd517c90b2ef846a3',
  'fba7582e0391d64c',
  '96d81fc703e524ab',
  '926b018cd753efa4',
  '20dba148c3ef9567',
  '876cb123d9af504e',
  'd19240ec573a86bf',
  '03d57fb81296eac4',
  '34765fc01d89e2ab',
  'b61fe7c9548302da',
  '2cb43ef6d905a781',
  '94c3e012b75d86af',
  'e42f53986bc7ad10',
  '4583bd2f91e06c7a',
  'cd8135e690724abf',
  'b4a675edc0231f89',
  '48c39efd762105ab',
  '213c976fa8b0de54',
  'e8b0297a46f13d5c',
  'a0b7829f43e165dc',
  '9d430f2851aeb7c6',
  'c19e7af0642d5b38',
];

/** Tile numbers, 0 to 15, in the order of that day. */
export const getTileOrder = (time: number) =>
  [...randomDateWiseImagePixelRemovalCountArray[new Date(time).getDate() - 1]].map((digit) =>
    parseInt(digit, 16),
  );

const getElapsed = ({ appearsAt }: QuestionTimes, now: number) => Math.max(0, now - appearsAt);

/** How many letters of a text are visible that appears letter by letter. */
export const getShownLetterCount = (times: QuestionTimes, now: number) =>
  Math.ceil(getElapsed(times, now) / charRevealTimeInMilliSeconds);

/** The first tile goes at once, the last one after half of the answer time. */
export const getTileInterval = ({ answerTime }: QuestionTimes) =>
  Math.max(1, Math.ceil(answerTime / (2 * totalImageRevealPixelCount)));

export const getOpenTileCount = (times: QuestionTimes, now: number) =>
  Math.min(
    totalImageRevealPixelCount,
    1 + Math.floor(getElapsed(times, now) / getTileInterval(times)),
  );
