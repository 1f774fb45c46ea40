/*
 * Holds the fixed list of what the wheel can stop on: Zelks, a percentage off the pass, or
 * nothing. The routes draw from the list by index and later find the drawn option again by its id,
 * so the ids must stay distinct.
 */
import type { Id, Language, Text } from '../core/records';

export const spinnerId: Id = '5b1225b12250000000000001';

type WheelOption = {
  _id: Id;
  type: 'zelk' | 'discount' | 'none';
  title: Text;
  zelkCount?: number;
  discountOnFlowType?: 'pass_plan';
  percent?: number;
};

/**
 * The number is padded to sixteen digits, which makes an id of 24 characters with the prefix; 10
 * becomes fourteen zeros and 10.
 */
const ids = (number: number) => `5b1225b1${String(number).padStart(16, '0')}`;
const zelks = (number: number, zelkCount: number): WheelOption => ({
  _id: ids(number),
  type: 'zelk',
  title: { en: `${zelkCount} Zelks`, hi: `${zelkCount} ज़ेल्क्स` },
  zelkCount,
});
const passDiscount = (number: number, percent: number): WheelOption => ({
  _id: ids(number),
  type: 'discount',
  title: { en: `${percent}% off Pro Pass`, hi: `प्रो पास पर ${percent}% छूट` },
  discountOnFlowType: 'pass_plan',
  percent,
});

/** In the order of the wheel's face, clockwise from the top. */
export const wheelOptions: WheelOption[] = [
  zelks(10, 10),
  passDiscount(11, 10),
  zelks(12, 25),
  {
    _id: ids(13),
    type: 'none',
    title: { en: 'Better luck next time', hi: 'अगली बार सही' },
  },
  zelks(14, 50),
  passDiscount(15, 25),
  zelks(16, 5),
  zelks(17, 100),
];

export const showOption = ({ title, ...option }: WheelOption, language: Language) => ({
  ...option,
  title: title[language],
});
