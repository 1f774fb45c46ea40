/*
 * Lists the sets on sale and works out how far a player may climb. An offer names only its last
 * level; the first follows from the offer before it, so the sets of a type join without gap or
 * overlap. A purchase is kept in the world as a set id. boughtSetsOf turns these ids into last
 * levels, and lastOpenLevel takes the highest, or the free levels if nothing was bought.
 */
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

type Offer = { title: Text; endSet: number; price: number };

const jumbo = (endSet: number): Offer => ({
  title: { en: 'Jumbo set', hi: 'जंबो सेट' },
  endSet,
  price: 99,
});
const champion = (endSet: number): Offer => ({
  title: { en: 'Champion set', hi: 'चैंपियन सेट' },
  endSet,
  price: 79,
});

const papers = (endSet: number): Offer => ({
  title: { en: 'Test set', hi: 'टेस्ट सेट' },
  endSet,
  price: 29,
});

/** One after the other, as far as there are levels. */
const offers: Record<SetType, Offer[]> = {
  kaun_banega_crorepati: [jumbo(15), champion(25)],
  fastest_finger_first: [jumbo(25)],
  ssc_cgl_tier_one_general_awareness: [papers(4)],
  ssc_cgl_tier_one_english_comprehension: [papers(4)],
  ssc_cgl_tier_one_quantitative_aptitude: [papers(4)],
};

const description = (from: number, to: number): Text => ({
  en: `Opens levels ${from} to ${to}, for good.`,
  hi: `लेवल ${from} से ${to} तक हमेशा के लिए खुल जाते हैं।`,
});

/**
 * The id is made of the type's place in setTypes and the set's turn among its offers. Purchases
 * are stored by that id, so new types and offers belong at the end: moving one would change what
 * players own.
 */
const setsOf = (type: SetType, place: number): QuizSet[] =>
  offers[type].map(({ title, endSet, price }, turn, all) => {
    // For the first game this gives 2 + 1 = 3 up to 15, then 15 + 1 = 16 up to 25.
    const startSet = (turn === 0 ? FREE_LEVELS : all[turn - 1].endSet) + 1;
    return {
      _id: `5e75e75e00000000000000${place}${turn + 1}`,
      type,
      title,
      description: description(startSet, endSet),
      price,
      startSet,
      endSet,
    };
  });

/**
 * flatMap passes the index as second argument, which setsOf takes as place.
 */
export const quizSets = setTypes.flatMap(setsOf);

export const quizSetWith = (_id?: Id) => quizSets.find((set) => set._id === _id);

/**
 * The type is taken out and not sent. Both ends count: levels 3 to 15 make 15 - 3 + 1 = 13.
 */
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
    // An id that matches no set gives undefined and drops out, just like a set of another type.
    const set = quizSetWith(_id);
    return set?.type === type ? [{ endSet: set.endSet }] : [];
  });

/** The highest level that the player may play. */
export const lastOpenLevel = (world: World, userId: Id, type: SetType) =>
  Math.max(FREE_LEVELS, ...boughtSetsOf(world, userId, type).map(({ endSet }) => endSet));
