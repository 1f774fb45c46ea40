/*
 * Follows the daily video from its card on Home to its place behind the logo, with the outside
 * video site replaced by a page of the service. The replacement and the listener for scripts are
 * both in place before the sign-in opens the app, so nothing slips past them. Closing the card is
 * final for Home, also after a reload, while the logo still plays the film.
 */
import { demoPlayers } from '../service/accounts/demoPlayers';
import { signIn } from './signIn';
import { expect, test } from './test';

test.beforeEach(async ({ page, service }) => {
  service.reset();
  // The service has a film of its own for the site that journeys do not reach.
  await page.route('https://www.youtube.com/embed/*', async (route) => {
    const path = new URL(route.request().url()).pathname;
    const headers = { accept: 'text/html' };
    // This request is made outside the page, so the page's routes don't apply to it. A path of
    // /embed/abc is fetched from /dev/video/embed/abc.
    const film = await page.request.get(`${service.url}/dev/video${path}`, { headers });
    await route.fulfill({ contentType: 'text/html', body: await film.text() });
  });
});

test('the hint of the day plays on Home until it is closed, then behind the logo', async ({
  page,
  service,
}) => {
  service.world.app.hintVideoId = 'hint_of-today';
  const scriptsFromOutside: string[] = [];
  page.on('request', (request) => {
    const isScript = request.resourceType() === 'script';
    if (isScript && !request.url().startsWith(service.url)) scriptsFromOutside.push(request.url());
  });
  await signIn(page, demoPlayers[1]);

  const card = page.getByTestId('hintOfTheDay.card');
  // The player sits in a frame within a frame, so both have to be passed to reach it.
  const film = page.getByTestId('shortVideo').frameLocator('iframe').frameLocator('iframe');
  await film.locator('.question').waitFor();
  await card.getByTestId('shortVideo.mute').click();
  await expect(card.getByTestId('shortVideo.mute')).toBeChecked();
  // Below another screen it does not sound on.
  await page.getByTestId('home.wallet').click();
  // The player is taken out of the page and not just covered, and on return it has to remember
  // that it was muted.
  await expect(page.getByTestId('shortVideo')).toHaveCount(0);
  await page.goBack();
  await film.locator('.question').waitFor();
  await expect(card.getByTestId('shortVideo.mute')).toBeChecked();
  await card.getByTestId('hintOfTheDay.close').dblclick();
  await expect(card).toHaveCount(0);

  await page.reload();
  await page.getByTestId('home.logo').click();
  await film.locator('.question').waitFor();
  await expect(page.getByTestId('loadingOverlay')).toHaveCount(0);
  await expect(card).toHaveCount(0);
  await page.goBack();
  await expect(page.getByTestId('hintOfTheDay.player')).toHaveCount(0);
  await expect(page.getByTestId('home')).toBeVisible();
  // Checked last, so that it covers both the card and the player behind the logo.
  expect(scriptsFromOutside).toEqual([]);
});
