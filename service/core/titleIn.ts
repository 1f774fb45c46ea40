import type { Language, Text } from './records';

/** What players call something themselves has one wording only. */
export type Title = Text | string;

/** Books and notifications hold titles in both languages: a player may change theirs. */
export const titleIn = (title: Title, language: Language) =>
  typeof title === 'string' ? title : title[language];
