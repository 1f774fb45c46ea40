import type { Page } from '@playwright/test';
import type { Service } from '../service/startService';
import { lookAgain, press } from './hands';

/** The player is asked for a duel over what they do, lets it pass, and is back there. */
export async function sitOutDuel(page: Page, service: Service, userId: string) {
  await page.request.post('/dev/duel/request', { data: { userId, questionCategory: 'culture' } });
  await press(page, 'challengeRequest.accept');
  await page.getByTestId('duel.startsIn').waitFor();
  const duel = [...service.world.quizzes.byId.values()].findLast(({ kind }) => kind === 'duel');
  service.shiftClock((duel?.endsAt ?? 0) + 3_000 - Date.now());
  // Told only afterwards, the time that has gone would count for what lies below.
  const asked = page.waitForRequest(/currentdate/);
  await lookAgain(page);
  await (await asked).response();
  await press(page, 'duel.goOn');
}
