/*
 * Checks that a change of tier is announced once the app starts, upwards after a login and
 * downwards after a reload. Between the two, the rating is changed directly in the service's
 * world.
 */
import { demoPlayers } from '../service/accounts/demoPlayers';
import { playerWithNumber } from '../service/accounts/players';
import { logIn, press } from './hands';
import { expect, test } from './test';
import { visit } from './visit';

const [aarav] = demoPlayers;

test('a new tier is announced at the start after the rating has moved', async ({
  page,
  service,
}) => {
  service.reset();
  const player = playerWithNumber(service.world, aarav.mobileNumber);
  if (!player) throw new Error('Aarav plays in every world.');
  await visit(page);
  await page.goto('/');
  await press(page, 'home.login');
  await logIn(page, aarav);
  const change = page.getByTestId('tierChange');

  // Closing has to lead to the landing page with no further announcement behind it.
  const expectChange = async (texts: string[]) => {
    for (const text of texts) await expect(change.getByText(text, { exact: true })).toBeVisible();
    await press(page, 'tierChange.close');
    await expect(change).toHaveCount(0);
    await expect(page.getByTestId('landing')).toBeVisible();
  };
  await expectChange(['Congratulations !', 'Enthusiast', '1150 VNR']);

  // This writes to the service's own player, so the reload alone brings 990 to an app that last
  // announced 1150.
  player.rating = 990;
  await page.reload();
  await expectChange(['You moved down to', 'Novice', '990 VNR']);
});
