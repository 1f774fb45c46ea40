import { demoPlayers } from '../../service/accounts/demoPlayers';
import { playerWithNumber } from '../../service/accounts/players';
import type { Service } from '../../service/startService';
import type { Phone } from './createPhone';

/** Diya, who has neither money nor a pass, and whom nothing is offered. */
export function findDiya({ world }: Service) {
  const [, diya] = demoPlayers;
  const player = playerWithNumber(world, diya.mobileNumber);
  if (!player) throw new Error('Diya plays in every world.');
  // Of a higher rating the app would tell first.
  player.rating = 900;
  const at = new Date().toISOString();
  world.pass.trials.set(`player ${player._id}`, at);
  world.money.wallets.set(player._id, []);
  return { ...diya, userId: player._id };
}

/** From the first start on to Home. */
export async function visit(phone: Phone) {
  phone.open();
  await phone.press('chooseLanguage.en');
  await phone.press('chooseLanguage.continue');
  // Nothing else can be pressed before the mascot has shown the tabs.
  for (let step = 1; step <= 5; step += 1) await phone.press('tour');
}

type Credentials = { mobileNumber: string; password: string };

export async function fillLogin(phone: Phone, player: Credentials) {
  await phone.type('login.mobileNumber', player.mobileNumber);
  await phone.type('login.password', player.password);
  await phone.press('login.submit');
}

export async function signIn(phone: Phone, player: Credentials) {
  await visit(phone);
  await phone.press('home.login');
  await fillLogin(phone, player);
  await phone.see('home.wallet');
}

/** So many seconds after the quiz has begun. The player looks away for a moment. */
export function goTo(phone: Phone, service: Service, mcqId: string, seconds: number) {
  const quiz = service.world.quizzes.byId.get(mcqId);
  if (!quiz) throw new Error('There is no such quiz.');
  service.shiftClock(quiz.startsAt + seconds * 1000 - Date.now());
  phone.leave();
  phone.open();
}
