import { practiceCategories } from '@/practice/rules/practiceCategories';

/** Subjects of the practice quizzes, as the row of cards wants them. */
export const categoryCards = practiceCategories.map(({ value, name, background, mascot }) => ({
  _id: value,
  name,
  ground: background,
  mascot,
}));

export type CategoryCard = (typeof categoryCards)[number];
