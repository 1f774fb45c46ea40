import { useEffect, useState } from 'react';
import { conditionalString } from '@/core/config/conditionalString';
import { useNewestRequest } from '@/core/kit/useNewestRequest';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { emptyReview, reviewOf, type Review } from '../../rules/review';

async function findReview(mcqId: string): Promise<Partial<Review>> {
  const { data: earlier } = await prizedQuizService.getUserFeedback(mcqId);
  if (earlier?.overallRating) return reviewOf(earlier);
  const { data } = await prizedQuizService.getFeedbackCategories(conditionalString.prizedMcq);
  return { categories: data?.categories?.map((category) => ({ ...category, rating: 0 })) ?? [] };
}

/** What the player has said about the quiz, or the form to say it. */
export function useReview(mcqId: string) {
  const [review, setReview] = useState(emptyReview);
  const load = useNewestRequest(findReview);
  useEffect(() => {
    // The player can give stars before the categories have come.
    void load(mcqId).then((found) => found && setReview((current) => ({ ...current, ...found })));
  }, [load, mcqId]);
  return [review, setReview] as const;
}
