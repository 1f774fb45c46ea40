import type { Question } from '@/core/services/records/question';
import { fetchPicture } from '@/platform/fetchPicture';

/** Reads the pictures of a question and of its options ahead. */
export const fetchQuestionPictures = ({ supportingMedias = [], options = [] }: Question) =>
  [...supportingMedias, ...options.map((option) => option.optionSupportingMedia)]
    .flatMap((media) => media?.cfUrl || [])
    .forEach(fetchPicture);
