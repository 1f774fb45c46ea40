import type { World } from '../areas';
import type { Id, Language, Text } from '../core/records';

/** What sets are sold for: two games, and three papers of an exam. */
export const setTypes = [
  'kaun_banega_crorepati',
  'fastest_finger_first',
  'ssc_cgl_tier_one_general_awareness',
  'ssc_cgl_tier_one_english_comprehension',
  'ssc_cgl_tier_one_quantitative_aptitude',
] as const;

export type SetType = (typeof setTypes)[number];

type QuizSet = {
  _id: Id;
  type: SetType;
  title: Text;
  description: Text;
  /** Rupees. */
  price: number;
  /** The levels that it opens, both inclusive. */
  startSet: number;
  endSet: number;
};

/** Open to everybody. */
const FREE_LEVELS = 2;

/** Where the first set ends, which the app knows too, and where the second does. */
const ends: Record<SetType, [first: number, second: number]> = {
  kaun_banega_crorepati: [15, 25],
  fastest_finger_first: [25, 40],
  ssc_cgl_tier_one_general_awareness: [20, 30],
  ssc_cgl_tier_one_english_comprehension: [20, 30],
  ssc_cgl_tier_one_quantitative_aptitude: [20, 30],
};

const description = (from: number, to: number): Text => ({
  en: `Opens levels ${from} to ${to}, for good.`,
  hi: `लेवल ${from} से ${to} तक हमेशा के लिए खुल जाते हैं।`,
});

const setsOf = (type: SetType, place: number): QuizSet[] => {
  const [first, second] = ends[type];
  const idOf = (turn: number) => `5e75e75e00000000000000${place}${turn}`;
  return [
    {
      _id: idOf(1),
      type,
      title: { en: 'Jumbo set', hi: 'Jumbo सेट' },
      description: description(FREE_LEVELS + 1, first),
      price: 99,
      startSet: FREE_LEVELS + 1,
      endSet: first,
    },
    {
      _id: idOf(2),
      type,
      title: { en: 'Champion set', hi: 'चैंपियन सेट' },
      description: description(first + 1, second),
      price: 79,
      startSet: first + 1,
      endSet: second,
    },
  ];
};

export const quizSets = setTypes.flatMap(setsOf);

export const quizSetWith = (_id?: Id) => quizSets.find((set) => set._id === _id);

export const showSet = ({ type, ...set }: QuizSet, language: Language) => ({
  ...set,
  title: set.title[language],
  description: set.description[language],
  currency: 'INR',
  kbcCount: set.endSet - set.startSet + 1,
});

/** As the ladder of the game wants to know them. */
export const boughtSetsOf = ({ prep }: World, userId: Id, type: SetType) =>
  (prep.boughtSets.get(userId) ?? []).flatMap((_id) => {
    const set = quizSetWith(_id);
    return set?.type === type ? [{ endSet: set.endSet }] : [];
  });

/** The highest level that the player may play. */
export const lastOpenLevel = (world: World, userId: Id, type: SetType) =>
  Math.max(FREE_LEVELS, ...boughtSetsOf(world, userId, type).map(({ endSet }) => endSet));
