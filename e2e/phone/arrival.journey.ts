import { equal } from 'node:assert/strict';
import type { Service } from '../../service/startService';
import type { Phone } from './createPhone';
import { journey } from './journey';
import { findDiya, signIn } from './steps';

const SUGGESTED = 'quizzes.suggestedPrizedQuizzes';
const LINK = 'home.league.learnMore';
/** Until Home hears what a player who has just signed in may like. */
const LATE = 8_000;

/** To the league on Home, above which something is still to come. */
async function lookAtLeague(phone: Phone, service: Service) {
  service.orderFault({ match: 'suggested/all', delayMs: LATE });
  await signIn(phone, findDiya(service));
  await phone.press(LINK);
  await phone.see('learnMore');
  phone.goBack();
  await phone.see(LINK);
  equal(phone.topOf(SUGGESTED), undefined);
}

journey('what arrives above does not move what the player looks at', async (phone, service) => {
  await lookAtLeague(phone, service);
  const place = phone.topOf(LINK);
  await phone.see(SUGGESTED);
  equal(phone.topOf(LINK), place);
  // Back at the top.
  await phone.press('home.feature.prizedQuizzes');
  await phone.see('prizedQuizzes.list');
});

journey('nor does it take the finger from what is pressed', async (phone, service) => {
  await lookAtLeague(phone, service);
  await phone.press(LINK, undefined, LATE);
  await phone.see('learnMore');
});
