import { journey } from './journey';
import { findDiya, goTo, signIn } from './steps';

journey('who finds nobody plays a duel against the house', async (phone, service) => {
  const diya = findDiya(service);
  await signIn(phone, diya);
  await phone.press('home.feature.challenge');
  await phone.see('duelHome.empty');
  await phone.press('duelHome.character');
  await phone.press('character.Frost');
  await phone.press('characters.select');
  await phone.press('duelHome.start');
  await phone.press('category.sports');
  await phone.press('duelCategories.start');
  await phone.see('duelSearch.seconds');
  service.shiftClock(61_000);
  phone.leave();
  phone.open();
  await phone.see('duel.startsIn');
  const duel = [...service.world.quizzes.byId.values()]
    .filter(({ kind }) => kind === 'duel')
    .at(-1);
  const id = duel?._id ?? '';
  for (let q = 0; q < 5; q += 1) {
    goTo(phone, service, id, q * 24 + 2);
    await phone.see('play.progress', `Question ${q + 1}/5`);
    if (q === 1) await phone.press('play.lifeline.flip_the_question');
    goTo(phone, service, id, q * 24 + 15.5);
    goTo(phone, service, id, q * 24 + 19);
    await phone.see('duel.graph');
  }
  goTo(phone, service, id, 122);
  await phone.see('duel.goOn');
  await phone.press('duel.goOn');
  await phone.see('duelHome');
});
