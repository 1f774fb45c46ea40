/*
 * Holds the state of a review form and turns it into the request that is sent. A form starts
 * either empty and editable, or filled from earlier feedback and read-only. Ratings then replace
 * the state with a new object, and the request is built from the last one.
 */
import { conditionalString } from '@/core/config/conditionalString';
import type { Feedback } from '@/core/services/records/board';
import type { ReviewRequest } from '@/quiz/services/prizedQuiz/quizResults';

/** 0: not rated. */
type CategoryRating = { _id: string; title: string; rating: number };

export type Review = {
  overallRating: number;
  categories: readonly CategoryRating[];
  reviewText: string;
  /** Given earlier; it can be looked at only. */
  isReadOnly: boolean;
};

export const emptyReview: Review = {
  overallRating: 0,
  categories: [],
  reviewText: '',
  isReadOnly: false,
};

export const reviewOf = ({ overallRating = 0, ratings = [], comment = '' }: Feedback): Review => ({
  overallRating,
  categories: ratings,
  reviewText: comment,
  isReadOnly: true,
});

/**
 * An id that is not in the list changes no rating.
 */
export const rateCategory = (review: Review, id: string, rating: number): Review => ({
  ...review,
  categories: review.categories.map((one) => (one._id === id ? { ...one, rating } : one)),
});

export function reviewRequestOf(mcqId: string, review: Review): ReviewRequest {
  const { prizedMcq } = conditionalString;
  const comment = review.reviewText.trim();
  // Categories still at 0 are left out. A comment of blanks is trimmed to nothing, and then the
  // request has no comment key.
  return {
    postId: mcqId,
    postType: prizedMcq,
    flowId: mcqId,
    flowType: prizedMcq,
    overallRating: review.overallRating,
    categories: review.categories
      .filter(({ rating }) => rating > 0)
      .map(({ _id, rating }) => ({ _id, rating })),
    images: [],
    ...(comment && { comment }),
  };
}
