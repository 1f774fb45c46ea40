import type { Media } from '@/core/services/records/common';
import type { AuthoredQuestion } from './authoredQuestion';

export const quizLimits = {
  maxTitleLength: 140,
  maxDescriptionLength: 800,
  maxTagLength: 40,
  maxTagsLength: 15,
  minDuration: 5,
  maxDuration: 180,
  minQuestions: 3,
} as const;

/** A quiz that its author has not published yet. */
export type QuizDraft = {
  title: string;
  description: string;
  tags: readonly string[];
  /** The one that is being typed. */
  tag: string;
  /** In minutes. */
  duration: number;
  thumbnail?: Media;
  questions: readonly AuthoredQuestion[];
};

export const blankDraft: QuizDraft = {
  title: '',
  description: '',
  tags: [],
  tag: '',
  duration: quizLimits.minDuration,
  questions: [],
};

export type DetailsError = 'title' | 'description' | undefined;

export function findDetailsError({ title, description }: QuizDraft): DetailsError {
  if (!title.trim()) return 'title';
  return description.trim() ? undefined : 'description';
}

const addTag = (tags: readonly string[], tag: string) =>
  tag.trim() && tags.length < quizLimits.maxTagsLength ? [...tags, tag.trim()] : tags;

/** Each comma ends a tag, also one that follows its last letter, and those of a pasted text. */
export function typeTag(draft: QuizDraft, text: string): QuizDraft {
  const parts = text.split(',').map((part) => part.trimStart().slice(0, quizLimits.maxTagLength));
  const tag = parts.pop() ?? '';
  return { ...draft, tags: parts.reduce(addTag, draft.tags), tag };
}

/** The body of the call that makes the quiz; a tag without its comma counts too. */
export const getQuizBody = (draft: QuizDraft) => ({
  title: draft.title.trim(),
  description: draft.description.trim(),
  allottedTimeInSeconds: draft.duration * 60,
  fullMarks: draft.questions.length,
  questions: draft.questions,
  tags: addTag(draft.tags, draft.tag),
  ...(draft.thumbnail && { thumbnailImage: draft.thumbnail }),
});

export type PracticeQuizBody = ReturnType<typeof getQuizBody>;
