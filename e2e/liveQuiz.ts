import type { Page } from '@playwright/test';
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import type { QuizWish } from '../service/quizzes/madeQuiz/makeQuiz';
import type { Service } from '../service/startService';
import { lookAgain } from './hands';
import { expect } from './test';

/**
 * Questions stay open so long that no slow machine races them; the journeys move the service's clock.
 * The last nine seconds of a question show its result.
 */
const SECONDS = 300;
export const result = SECONDS - 8.5;

/** A quiz that both demo players have registered for. */
export function makeQuiz(service: Service, wish: QuizWish) {
  const players = demoPlayers.flatMap(({ mobileNumber }) => {
    const player = playerWithNumber(service.world, mobileNumber);
    // Of a higher rating the app would tell first.
    if (player) player.rating = 900;
    return player?._id ?? [];
  });
  const key = service.makeQuiz({
    startsInSeconds: 250,
    allottedTimeInSeconds: SECONDS,
    players,
    ...wish,
  });
  const quiz = service.world.quizzes.byId.get(key.mcqId);
  if (!quiz) throw new Error('no quiz');
  const answersOf = (userId: string) =>
    service.world.quizzes.entries.get(quiz._id)?.find((entry) => entry.userId === userId)?.answers;
  return {
    ...key,
    answersOf,
    open: (page: Page) => page.getByTestId(`quizCard.${key.mcqId}.button`).click(),
    /** So many seconds after a question began. Whoever comes back to the app hears of it. */
    async goTo(question: number, seconds: number, pages: Page[]) {
      const time = quiz.startsAt + ((question - 1) * SECONDS + seconds) * 1000;
      service.shiftClock(time - Date.now());
      for (const page of pages) await lookAgain(page);
    },
  };
}

export const option = (page: Page, text: string) =>
  page.getByTestId('play.option').filter({ hasText: new RegExp(`^${text}$`) });
export const question = (page: Page, number: number) =>
  expect(page.getByTestId('play.progress')).toHaveAttribute('aria-valuenow', String(number));
