/*
 * Plays several people who share one phone: they sign in, hand it on, restart the app and delete
 * accounts while the lines are spoilt. Chance picks each act, and few of them are waited for, so
 * they overlap. Once the lines are mended, the road compares the app with the service's own
 * records: first for whoever is still in, then for each person in turn. What does not agree goes
 * to `complain`.
 */
import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick } from '../random';
import { accountOf, createVisit, playerOf, type Person } from '../parts/people';

/** Nobody here has done anything to read these. */
const reproaches = ['Username or password is not correct', 'Please log in', 'Entered invalid OTP'];

/** Newcomers and others come to one phone, sign in each by their own way, and leave it to the next. */
export const accounts: Road = async (stage) => {
  const { random, service, pass, tell, complain } = stage;
  const phone = await stage.takePhone('phone');
  const people = invite(service);
  let person = pick(random, people);
  phone.onMessage(({ message }) => {
    const { accounts } = service.world;
    const { userId } = phone.app.appState.get().userDeviceMetaInfo ?? {};
    const isGone = message === 'Account deleted!';
    if (isGone && userId && accounts.players.has(userId))
      complain('is told to be deleted, and is not');
    // `person` is read when the message comes, so it is whoever holds the phone by then. Somebody
    // without an account may well be told that the password is wrong; only for an owner of one is
    // that a fault.
    if (reproaches.includes(message) && playerOf(service, person)) complain(`reads "${message}"`);
  });
  const isClaimRefused = random() < 0.2;
  if (isClaimRefused) await refuseTrials(service);
  stage.spoilLines();

  let visit = createVisit(stage, phone, people);
  /** Has come in, and not gone. */
  let inside: string | undefined;
  const restart = async () => {
    // The visit ends while the app is still open, and its successor is made only after the app has
    // opened again.
    visit.end();
    phone.close();
    await pass(random() * 20_000);
    await phone.open();
    visit = createVisit(stage, phone, people);
  };
  for (let act = 0; act < 30; act += 1) {
    // One draw decides the act: below 0.1 a restart, then sign-ins forgotten, a handover, and from
    // 0.2 to 0.22 a deletion. A draw of 0.21 with nobody signed in falls through to an ordinary
    // step.
    const chance = random();
    if (chance < 0.1) await restart();
    else if (chance < 0.15) {
      forgetSignIns(stage);
    } else if (chance < 0.2) {
      person = pick(random, people);
      tell(`the phone goes to ${person.name}`);
      // This sign-out is wanted, so it must not count as one at the end.
      inside = undefined;
      const { authManager, navigation } = phone.app;
      void authManager.logout().then(() => navigation.reset([{ name: 'Home' }]));
      await pass(10);
    } else if (chance < 0.22 && getUserId(phone)) {
      tell('deletes the account');
      // With the account go the friend named for it and the fact of being known; otherwise the
      // last checks would expect them of a new account.
      Object.assign(visit.whoIsIn() ?? {}, { hasNamedFriend: false, isKnown: false });
      const { deleteAccount, navigation } = phone.app;
      const reason = { deletionReason: 'Others', deletionMessage: null };
      void deleteAccount(reason, () => true).then(
        (isGone) => isGone && navigation.reset([{ name: 'Home' }]),
      );
    } else visit.goOn(person);
    // Squared, so that short pauses prevail: 0.5 gives 2.5 s, 0.9 gives 8.1 s.
    await pass(random() ** 2 * 10_000);
    // Keeps the last id when nobody is in, which is how an unwanted sign-out shows after the loop.
    // After a deletion the id remains too, but `hasAccount` then turns it down.
    inside = getUserId(phone) ?? inside;
  }

  await stage.mendLines();
  const hasAccount = (userId?: string): userId is string =>
    service.world.accounts.players.has(userId ?? '');
  let userId = getUserId(phone);
  if (!userId && hasAccount(inside)) complain('has been signed out');
  if (hasAccount(userId) && !service.isConnected(userId)) complain('cannot be called any more');
  // Shows whether the app, started afresh on good lines, still holds somebody whose account is
  // gone.
  await restart();
  userId = getUserId(phone);
  if (userId && !hasAccount(userId)) complain('is in, and has no account');
  if (userId) {
    // The question for a friend's code may come first.
    for (let act = 0; act < 15 && !isOffered(phone); act += 1) {
      visit.goOn(person);
      await pass(5_000);
    }
    checkWeek(stage, phone, visit.whoIsIn(), isClaimRefused);
  }
  // One after the other, as they share the phone and each check signs the one before out.
  for (const one of people) await checkAccount(stage, phone, one);
};

const getUserId = ({ app }: Phone) => app.appState.getUser()?.userId;
const isOffered = ({ app }: Phone) => app.navigation.getCurrentRoute().name === 'PassTrial';

type Service = Stage['service'];

/** Those that it has given a while ago. */
function forgetSignIns({ random, service, now, tell }: Stage) {
  const { sessions } = service.world.accounts;
  tell('the service forgets who is in');
  sessions.forEach(({ since }, token) => {
    // A sign-in of 20 s ago stays, one of 31 s ago is forgotten.
    if (now() - Date.parse(since) > 30_000) sessions.delete(token);
  });
  if (random() < 0.5) service.cutSockets();
}

function invite(service: Service): Person[] {
  const password = 'quiz1234';
  // The first player of the service serves as the friend, so there must be one before anybody is
  // invited.
  const [{ referralCode: friendsCode }] = service.world.accounts.players.values();
  const person = (name: string, more: Partial<Person>): Person => ({
    ...{ name, password, email: `${name.toLowerCase()}@example.com`, isKnown: false },
    ...more,
  });
  // Whoever has a mobile number is later checked with number and password, the others through
  // Google.
  return [
    person('Asha', { mobileNumber: '9111111111', friendsCode }),
    person('Ravi', { friendsCode }),
    person('Tara', {}),
    person('Diya', { mobileNumber: '9000000002', isKnown: true }),
  ];
}

const refuseTrials = (service: Service) =>
  service.lever('/dev/fault', {
    match: 'membership/free/claim',
    times: 1_000,
    refusal: { status: 'trial_not_allowed', message: 'No trial for you.' },
  });

/** The free week comes once, or is still offered; what has been refused is not offered again. */
function checkWeek(
  { service, complain }: Stage,
  phone: Phone,
  person: Person | undefined,
  isClaimRefused: boolean,
) {
  const { trials, memberships } = service.world.pass;
  const userId = phone.player().userId;
  // The week is used up for the phone as well as for the player: if one person has had it here,
  // the next finds it used on this device.
  const isUsed =
    memberships.has(userId) || trials.has(`player ${userId}`) || trials.has(`device ${phone.name}`);
  if (!isOffered(phone)) {
    // Of a refusal they may have read when they had gone on.
    const hasHeard = isUsed || (isClaimRefused && person?.isOffered);
    if (!hasHeard) complain('the free week is never offered again');
  } else if (isUsed) complain('the free week is offered, though it is used up');
  else if (person?.isRefused) complain('a refused claim comes back');
}

/** Whoever has an account gets in, finds what is theirs, and nothing of the others. */
async function checkAccount({ service, complain, pass }: Stage, phone: Phone, person: Person) {
  const player = playerOf(service, person);
  if (!player) return;
  const { authManager, signIn, completeSignIn, appState, generalSlice, passSlice } = phone.app;
  const { name, mobileNumber, password } = person;
  // Puts a general word for the name, so the same fault reads the same whoever meets it.
  const fail = (words: string) =>
    complain(`${name} ${words}`.replace(name, mobileNumber ? 'a player' : 'a player of Google'));
  await phone.wait(authManager.logout());
  phone.willChoose(accountOf(person));
  const accepted = await phone.wait(
    mobileNumber ? signIn.withPassword({ username: mobileNumber, password }) : signIn.withGoogle(),
  );
  if (accepted) await phone.wait(completeSignIn(accepted));
  // Ends here, because all that follows reads the app's state as this player's.
  if (appState.getUser()?.userId !== player._id) return fail('cannot get in');
  await pass(60_000);
  if (!service.isConnected(player._id)) fail('cannot be called');

  const zelks = service.world.money.zelks.get(player._id) ?? [];
  const gifts = zelks.filter(
    ({ awardedForFlowType }) => awardedForFlowType === 'generic_promotion',
  );
  // Exactly one: none means that the gift was lost, two that it was given twice.
  if (gifts.length !== 1) fail(`has got the welcome Zelks ${gifts.length} times`);
  if (person.hasNamedFriend && !player.referredBy) fail('has named a friend, whom nobody knows of');
  if (player.referredBy && !person.friendsCode) fail('has a friend whom somebody else has named');

  // The app must show the sum of the service's entries: 100 and 50 have to appear as 150.
  if (generalSlice.get().zelkAmount !== zelks.reduce((sum, { amount }) => sum + amount, 0)) {
    fail("sees somebody else's Zelks");
  }
  const shown = passSlice.get().passInfo.passPurchasedInfo?.validTill;
  // Without a pass both sides are undefined, and that agrees.
  if (shown !== service.world.pass.memberships.get(player._id)?.validTill) {
    fail("sees somebody else's pass");
  }
  const kept = [...phone.kept];
  const credentials = kept.filter(([key]) => key.startsWith('secret credential.'));
  if (credentials.length > 1) fail(`finds credentials of others: ${credentials}`);
  const inTheOpen = kept.flatMap(([key, text]) => (key.startsWith('secret ') ? [] : text)).join();
  // Ten digits that begin with 9, as the numbers in `invite` do. A player of Google has no number,
  // so for them any match is a fault.
  const numbers = inTheOpen.match(/\b9\d{9}\b/g) ?? [];
  if (numbers.some((number) => number !== mobileNumber)) fail('finds the number of somebody else');
  for (const other of service.world.accounts.players.values()) {
    const hears = other.pushTokens.some(({ token }) => token === `token of ${phone.name}`);
    // Fails both ways: when another player still has this phone's token, and when this player has
    // not.
    if (hears !== (other === player)) fail('hears the news of others');
  }
}
