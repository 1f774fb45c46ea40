import assert from 'node:assert/strict';
import { journey } from './journey';
import { findDiya, signIn } from './steps';

journey('a player wears a photo that the phone has taken', async (phone, service) => {
  const diya = findDiya(service);
  await signIn(phone, diya);
  await phone.press('landing.tab.profile');
  await phone.press('profile.photo');
  await phone.press('profile.pictures.upload');
  await phone.press('imageUploader.select');
  await phone.press('imageUploader.upload');
  await phone.press('profile.pictures.update');
  const player = () => service.world.accounts.players.get(diya.userId);
  await phone.until('the photo to be worn', () =>
    player()?.profilePhoto.imageUrl.includes('/uploads/'),
  );
  // Nobody loads what the camera has taken, least of all for a small round picture.
  const widthOf = async (address = '') =>
    (await (await fetch(address.replace('service:', service.url))).text()).replace(/\D/g, '');
  assert.equal(await widthOf(player()?.profilePhoto.imageUrl), '640');
  assert.equal(await widthOf(player()?.profileThumbnailPhoto.imageUrl), '192');
});
