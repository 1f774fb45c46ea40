/*
 * Follows a player through the lucky wheel and the profile, and compares what the page shows with
 * what the service has stored. The wheel's outcome is planted in the service's world and its
 * booking made to fail once; the pictures are chosen on the page and then read back from the
 * player's record.
 */
import { answerTo, lookAgain, press } from './hands';
import { signIn } from './signIn';
import { expect, test } from './test';

test('the wheel is spun once, and gives what it stops on only when the service has booked it', async ({
  page,
  service,
}) => {
  service.reset();
  const userId = await signIn(page);
  // 25 Zelks.
  const optionId = '5b1225b10000000000000012';
  // With the outcome set and not yet credited, the spin has a known end: 120 and 25 make 145.
  service.world.wheel.spins.set(userId, { optionId, isCredited: false });
  await expect(page.getByTestId('home.zelks')).toHaveText('120');
  await page.getByLabel('Lucky wheel').first().click();
  const claim = '**/spinner/reward/credit';
  await page.route(claim, (route) => route.fulfill({ status: 500, json: { status: 'failure' } }));
  await press(page, 'wheel.spin');
  await expect(page.getByTestId('snackbar')).toBeVisible({ timeout: 30_000 });
  // The failed booking must leave the balance as it was.
  await expect(page.getByTestId('wheel.zelks')).toHaveText('120');

  // From here the claim reaches the service again, and the same prize can be booked.
  await page.unroute(claim);
  await press(page, 'wheel.spin');
  await expect(page.getByTestId('wheel.won')).toContainText('25 Zelks');
  await expect(page.getByTestId('wheel.zelks')).toHaveText('145');
  // The service only says by now that the wheel has been spun.
  const read = answerTo(page, /spinner\/info/);
  await lookAgain(page);
  await read;
  await expect(page.getByTestId('wheel.quizzes')).toBeVisible();
  await expect(page.getByTestId('wheel.won')).toContainText('25 Zelks');
  await page.goBack();
  await expect(page.getByTestId('home.zelks')).toHaveText('145');
  // There is nothing left to promote.
  await expect(page.getByLabel('Lucky wheel')).toHaveCount(0);

  // The news of it stands under the bell, and has been seen then.
  await press(page, 'home.bell');
  await expect(page.getByTestId('bell')).toContainText('Free Gift for you from Vornelle');
  await page.getByTestId('bell.notification').first().click();
  await expect(page.getByTestId('balances')).toBeVisible();
  // The first step back leaves the balances for the bell, the second the bell for Home.
  await page.goBack();
  await page.goBack();
  await expect(page.getByTestId('home.bell')).toHaveText('');
});

test('a player wears a ready-made face, then a photo of their own, and reads how they play', async ({
  page,
  service,
}) => {
  service.reset();
  const userId = await signIn(page);
  await press(page, 'landing.tab.profile');
  // A function, so that each check reads the player's present photo and not the one at sign-in.
  const worn = () => service.world.accounts.players.get(userId)?.profilePhoto.imageUrl;
  await press(page, 'profile.photo');
  await press(page, 'profile.avatar.vn_avatar_female_3');
  await press(page, 'profile.pictures.update');
  await expect(page.getByTestId('profile.pictures')).toHaveCount(0);
  expect(worn()).toContain('vn_female_avatar_3');

  await press(page, 'profile.photo');
  await press(page, 'profile.pictures.upload');
  // The chooser is awaited before the press that opens it, or its event could be missed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'imageUploader.select');
  await (await chooser).setFiles('service/media/questions/abacus.webp');
  await press(page, 'imageUploader.upload');
  await press(page, 'profile.pictures.update');
  await expect(page.getByTestId('profile.pictures')).toHaveCount(0);
  expect(worn()).toContain('/uploads/');
  // Everybody who sees the player loads these.
  const { profilePhoto, profileThumbnailPhoto } = service.world.accounts.players.get(userId) ?? {};
  // The pictures are fetched and decoded in the browser, which gives their real widths. Stored
  // addresses begin with `service:`, which is replaced by the service's URL first.
  const widths = await page.evaluate(
    (addresses) =>
      Promise.all(
        addresses.map(async (address) => {
          const picture = await createImageBitmap(await (await fetch(address)).blob());
          return picture.width;
        }),
      ),
    [profilePhoto, profileThumbnailPhoto].map((photo) =>
      String(photo?.imageUrl).replace('service:', service.url),
    ),
  );
  // In the order of the list above: the photo is 640 pixels wide, the thumbnail 192.
  expect(widths).toEqual([640, 192]);

  await press(page, 'profile.overview.prizedQuiz');
  await expect(page.getByTestId('profile.overview')).toContainText('Quizzes Won');
  await press(page, 'profile.achievement.quizMaster');
  await expect(page.getByTestId('profile.levels')).toContainText('Quiz Master 3');
});
