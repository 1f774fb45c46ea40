/*
 * Lists the lifeline packs on sale and prepares one for display in a single language. Delivery
 * looks up the count here by the pack's id, so a changed `lifelineCount` also applies to orders
 * not yet delivered.
 */
import type { Id, Iso, Language, Text } from '../core/records';

type LifelinePack = {
  _id: Id;
  title: Text;
  description: Text;
  lifelineCount: number;
  price: number;
  createdAt: Iso;
};

/**
 * The price for each lifeline falls with size, as the descriptions promise: 49/20 is 2.45, 99/50
 * is 1.98, 199/120 about 1.66.
 */
export const lifelinePacks: LifelinePack[] = [
  {
    _id: '11fe11fe0000000000000001',
    title: { en: 'Starter pack', hi: 'शुरुआती पैक' },
    description: {
      en: 'A safety net for your next few prized quizzes.',
      hi: 'आपके अगले कुछ इनामी क्विज़ के लिए सहारा।',
    },
    lifelineCount: 20,
    price: 49,
    createdAt: '2025-01-01T00:00:00.000Z',
  },
  {
    _id: '11fe11fe0000000000000002',
    title: { en: 'Challenger pack', hi: 'चैलेंजर पैक' },
    description: {
      en: 'Enough for a month of quizzes, at a better price.',
      hi: 'एक महीने के क्विज़ के लिए काफी, बेहतर कीमत पर।',
    },
    lifelineCount: 50,
    price: 99,
    createdAt: '2025-01-01T00:00:01.000Z',
  },
  {
    _id: '11fe11fe0000000000000003',
    title: { en: 'Champion pack', hi: 'चैंपियन पैक' },
    description: { en: 'The lowest price for each lifeline.', hi: 'हर लाइफलाइन की सबसे कम कीमत।' },
    lifelineCount: 120,
    price: 199,
    createdAt: '2025-01-01T00:00:02.000Z',
  },
];

/**
 * The remaining fields pass through as they are, so a field added to the type reaches the result
 * too.
 */
export const showPack = ({ title, description, ...pack }: LifelinePack, language: Language) => ({
  ...pack,
  title: title[language],
  description: description[language],
});
