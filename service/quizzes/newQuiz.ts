/*
 * Turns a plan into a whole quiz, with defaults for whatever the plan leaves out.
 */
import { serviceAccount } from '../accounts/players';
import { minute } from '../core/times';
import { lastQuestionEnd } from './rules/questionTimes';
import type { Quiz } from './state';

type Needed = '_id' | 'kind' | 'title' | 'picture' | 'startsAt' | 'questionIds' | 'flipIds';

export type QuizPlan = Pick<Quiz, Needed> & Partial<Quiz>;

/** A quiz as the app's own editors would set it up, where the plan says nothing else. */
export const newQuiz = <Plan extends QuizPlan>(plan: Plan): Quiz & Plan => {
  const opensAt = plan.opensAt ?? plan.startsAt - 30 * minute;
  // The plan is spread over the defaults, so a key that it holds with undefined also displaces
  // one. The computed opensAt comes after it for that reason.
  const quiz = {
    description: { en: '', hi: '' },
    level: 'beginner' as const,
    createdBy: serviceAccount,
    announcedAt: opensAt,
    secondsPerQuestion: 30,
    fee: 0,
    prizes: { pool: 100, byRank: { '1': 50, '2': 30, '3': 20 } },
    lifelines: { allowed: 3, zelks: 0 },
    rivals: 0,
    ...plan,
    opensAt,
  };
  // The end is worked out from the merged quiz, so the default 30 seconds per question are already
  // in it.
  return { ...quiz, endsAt: plan.endsAt ?? lastQuestionEnd(quiz) };
};
