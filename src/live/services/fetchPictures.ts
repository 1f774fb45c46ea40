import type { LiveQuiz } from '../rules/quizRecord';
import { fetchQuestionPictures } from './fetchQuestionPictures';
import { readQuestions } from './loadLiveQuiz';

/**
 * Reads the pictures of a question ahead, by its place in the quiz: on a slow line the points would fall
 * before the answers can be seen. Only a quiz whose questions lie on the device can tell them.
 */
export async function fetchPictures(quiz: LiveQuiz, index: number): Promise<void> {
  const { decryptedQuestions = [] } = await readQuestions(quiz);
  decryptedQuestions.slice(index, index + 1).forEach(fetchQuestionPictures);
}
