/*
 * Deals bank questions into the 25 levels of the show when the module loads, sixteen rungs and one
 * question in reserve for each. Within a difficulty, the suitable questions are mixed by
 * fingerprint, those named in top move to the end, and the last ones needed are dealt out rung by
 * rung. makeLevels then stacks easy, medium and hard. Nothing is random, so the levels stay the
 * same as long as the bank and the list do.
 */
import { fingerprint } from '../core/ids';
import type { Id, Media } from '../core/records';
import { bank, type BankQuestion } from '../questions/bank';
import type { Level as Difficulty } from '../questions/item';
import { questionFor } from '../questions/questionFor';

type Translated = { hi: string };

export type ShowQuestion = {
  questionId: Id;
  questionString: string;
  questionTranslation: Translated;
  options: { optionId: Id; optionString: string; optionTranslation: Translated }[];
  correctOptions: { optionId: Id }[];
  supportingMedias?: Media[];
  audio?: Media;
  answerExplanation: string;
  answerExplanationTranslation: Translated;
};

export type ShowLevel = {
  _id: Id;
  quizLevel: number;
  /** One a rung, from easy to hard. */
  questions: ShowQuestion[];
  /** Takes the place of another, whichever that is. */
  flipQuestion: ShowQuestion;
};

/** As many as the sets open. */
const LEVELS = 25;

/**
 * Numbers and other kinds of answer fail here; an array passes whatever it holds.
 */
const isText = (answer: unknown) => typeof answer === 'string' || Array.isArray(answer);

/** Four answers in words, of which one is right. */
const suitsShow = (question: BankQuestion) =>
  'right' in question &&
  !question.alsoRight &&
  !question.reveal &&
  question.wrong.length === 3 &&
  [question.right, ...question.wrong].every(isText);

/**
 * The right option goes along as an id only, its text being among the options. Hindi is matched by
 * index, so both languages must list the options in the same order.
 */
const showQuestion = (question: BankQuestion): ShowQuestion => {
  const english = questionFor(question, 'en');
  const hindi = questionFor(question, 'hi');
  return {
    questionId: english.questionId,
    questionString: english.questionString,
    questionTranslation: { hi: hindi.questionString },
    options: english.options.map(({ optionId, optionString }, index) => ({
      optionId,
      optionString,
      optionTranslation: { hi: hindi.options[index].optionString },
    })),
    correctOptions: english.correctOptions.map(({ optionId }) => ({ optionId })),
    supportingMedias: english.supportingMedias,
    audio: english.audio,
    answerExplanation: english.answerExplanation,
    answerExplanationTranslation: { hi: hindi.answerExplanation },
  };
};

/** Mixed by their ids: the same questions stand in the same level after every start. */
const deckOf = (difficulty: Difficulty) =>
  bank
    .filter((question) => question.level === difficulty && suitsShow(question))
    .map((question) => ({ question, place: fingerprint(`show ${question.id}`) }))
    .sort((one, other) => (one.place < other.place ? -1 : 1))
    .map(({ question }) => question);

/** For the top of the ladder, rung by rung. Any other hard question fills a gap. */
const top = [
  'space-invaders-speed prince-of-persia-brother baba-budan samosa-without-potato nelson-111 first-mobile-call matrix-code first-message-lo ip-address apple-bullock-cart gateway-of-india-model indira-point auroville navapur-station day-longer-than-year botanical-berry cleopatra-closer one-rupee-signature rupee-sher-shah king-cobra-nest bones-of-hands-and-feet fan-cools akbar-could-not wifi-meaning snooker-home',
  'third-umpire-first hide-the-pain-harold telephone-first-words umling-la cd-minutes silver-medal-gold paralympic-devendra terracotta-horse kiliki sholay-village entertainer-sting mountain-king-whistle buried-cartridges monopoly-inventor banjo-roots bidri-metal boxing-rounds morse-inventor-job led-nobel mangalyaan-price valley-of-flowers longest-city-name london-bridge-sold mouse-lifespan pokhran-smile',
  'everest-name nalanda-books gandhi-extras mother-teresa-birth mr-bean-degree voting-ink fax-older most-time-zones flag-brazil-stars raja-harishchandra-queen fibre-optics-father uncle-pai jantar-mantar shortest-war jadhav-first sattriya svara-pa-voice pattachitra bhool-bhulaiyaa-origin turkish-march abracadabra tricolour-designer heartbeats-whale calendar-vikram first-test-india',
].flatMap((rung) => rung.split(' '));

/**
 * A slug missing from top gives -1. All such questions tie, so the stable sort keeps them in their
 * mixed order, ahead of the listed ones.
 */
const heightOf = ({ slug }: BankQuestion) => top.indexOf(slug);

/** So many questions for each level, from easy to hard. */
const rungsOf = (difficulty: Difficulty, count: number) => {
  // slice keeps the end of the deck, where the listed questions stand; a surplus falls away at the
  // front. Six hard rungs take 6 × 25 = 150 places, and the 75 listed ones, if all are in the
  // deck, fill the last three rungs. A deck with fewer than count × 25 questions would leave the
  // highest places without one.
  const deck = deckOf(difficulty)
    .sort((one, other) => heightOf(one) - heightOf(other))
    .slice(-count * LEVELS);
  // Of the hard deck, rung 5 of level 0 is place 125 and of level 1 place 126. A rung is spread
  // over all levels before the next begins, so a level gets one question from each stretch of 25.
  return (level: number) =>
    Array.from({ length: count }, (_, rung) => showQuestion(deck[rung * LEVELS + level]));
};

const makeLevels = (): ShowLevel[] => {
  // The order matters, as the levels below take easy, medium and hard by position. Seven medium
  // questions are drawn for six rungs: 4 + 6 + 6 = 16, and one is left for the reserve.
  const ladder = [rungsOf('beginner', 4), rungsOf('intermediate', 7), rungsOf('advance', 6)];
  return Array.from({ length: LEVELS }, (_, level) => {
    // The lowest medium rung becomes the reserve; the other six stay in the ladder.
    const [easy, [flipQuestion, ...medium], hard] = ladder.map((rungs) => rungs(level));
    return {
      _id: fingerprint(`show level ${level + 1}`).slice(0, 24),
      quizLevel: level + 1,
      questions: [...easy, ...medium, ...hard],
      flipQuestion,
    };
  });
};

/**
 * Built once and shared by those who import it, so a change to one of these objects would show in
 * later replies too.
 */
export const showLevels = makeLevels();
