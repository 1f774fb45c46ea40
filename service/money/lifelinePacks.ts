import type { Id, Iso } from '../core/records';

type LifelinePack = {
  _id: Id;
  title: string;
  description: string;
  lifelineCount: number;
  price: number;
  createdAt: Iso;
};

export const lifelinePacks: LifelinePack[] = [
  {
    _id: '11fe11fe0000000000000001',
    title: 'Starter pack',
    description: 'A safety net for your next few prized quizzes.',
    lifelineCount: 20,
    price: 49,
    createdAt: '2025-01-01T00:00:00.000Z',
  },
  {
    _id: '11fe11fe0000000000000002',
    title: 'Challenger pack',
    description: 'Enough for a month of quizzes, at a better price.',
    lifelineCount: 50,
    price: 99,
    createdAt: '2025-01-01T00:00:01.000Z',
  },
  {
    _id: '11fe11fe0000000000000003',
    title: 'Champion pack',
    description: 'The lowest price for each lifeline.',
    lifelineCount: 120,
    price: 199,
    createdAt: '2025-01-01T00:00:02.000Z',
  },
];
