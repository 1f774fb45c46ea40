import type { Question } from '@/core/services/records/question';
import { fetchPicture } from '@/platform/fetchPicture';
import type { LiveQuiz } from '../rules/quizRecord';
import { readQuestions } from './loadLiveQuiz';

const getPictures = ({ supportingMedias = [], options = [] }: Question) =>
  [...supportingMedias, ...options.map((option) => option.optionSupportingMedia)].flatMap(
    (media) => media?.cfUrl || [],
  );

/** Deciphering takes a phone a while, so it is done once for a quiz. */
let last: { questions?: string; read: Promise<LiveQuiz> } | undefined;

function readOnce(quiz: LiveQuiz) {
  if (quiz.decryptedQuestions) return quiz;
  if (last?.questions !== quiz.questions) {
    last = { questions: quiz.questions, read: readQuestions(quiz) };
  }
  return last?.read ?? quiz;
}

/**
 * Reads the pictures of a question ahead, by its place in the quiz: on a slow line the points would fall
 * before the answers can be seen. Only a quiz whose questions lie on the device can tell them.
 */
export async function fetchPictures(quiz: LiveQuiz, index: number): Promise<void> {
  const { decryptedQuestions = [] } = await readOnce(quiz);
  decryptedQuestions
    .slice(index, index + 1)
    .flatMap(getPictures)
    .forEach(fetchPicture);
}
