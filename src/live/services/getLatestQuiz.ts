import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import type { LiveQuiz } from '../rules/quizRecord';

/** The quiz as it stands now. A play is built ahead: its times and its questions may come later. */
export const getLatestQuiz = (quiz: LiveQuiz): LiveQuiz =>
  quizOf<LiveQuiz>(quiz._id)(quizzesSlice.get()) ?? quiz;
