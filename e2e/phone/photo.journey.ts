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
  const worn = () => service.world.accounts.players.get(diya.userId)?.profilePhoto.imageUrl;
  await phone.until('the photo to be worn', () => worn()?.includes('/uploads/'));
  assert.match(String(worn()), /\.jpg$/);
});
