import type { Question } from '@/core/services/records/question';
import { fetchPicture } from '@/platform/fetchPicture';
import type { LiveQuiz } from '../rules/quizRecord';
import { readQuestions } from './loadLiveQuiz';

const getPictures = ({ supportingMedias = [], options = [] }: Question) =>
  [...supportingMedias, ...options.map((option) => option.optionSupportingMedia)].flatMap(
    (media) => media?.cfUrl || [],
  );

/**
 * Reads the pictures of a question ahead, by its place in the quiz: on a slow line the points would fall
 * before the answers can be seen. Only a quiz whose questions lie on the device can tell them.
 */
export async function fetchPictures(quiz: LiveQuiz, index: number): Promise<void> {
  const { decryptedQuestions = [] } = await readQuestions(quiz);
  decryptedQuestions
    .slice(index, index + 1)
    .flatMap(getPictures)
    .forEach(fetchPicture);
}
