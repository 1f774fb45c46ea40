/*
 * Keeps the label, colours and bookmark of each answer status in one table, so the places that
 * draw a status agree.
 */
import { isMarked, type AnswerStatus } from '../../../rules/answerSheet';
import { textKeys, type TextKey } from '@/texts/textKeys';

type Look = { label: TextKey; fill: string; border: string; hasBadge: boolean };

/**
 * The badge is asked of isMarked and not set by hand, so it follows the rules. For that the status
 * must repeat the key it is stored under.
 */
const look = (status: AnswerStatus, label: TextKey, fill: string, border: string): Look => ({
  label,
  fill,
  border,
  hasBadge: isMarked(status),
});

const ORANGE = '#FFA500';

/** How the state of a question is drawn: numbers on it are dark. */
export const statusLooks: Readonly<Record<AnswerStatus, Look>> = {
  not_visited: look('not_visited', textKeys.notViewed, '#FFFFFF', '#BEBEBE'),
  answered: look('answered', textKeys.hasAnswered, ORANGE, ORANGE),
  not_answered: look('not_answered', textKeys.notAnswered, '#E0E0E0', '#D3D3D3'),
  review: look('review', textKeys.review, '#FFFFFF', '#BEBEBE'),
  answered_and_review: look('answered_and_review', textKeys.answeredAndReview, ORANGE, ORANGE),
};

/**
 * 7 becomes 07, 12 stays as it is, and 100 keeps its three digits, since padStart does not cut.
 */
export const twoDigits = (count: number) => String(count).padStart(2, '0');
