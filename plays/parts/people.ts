/*
 * Walks people through entering the app, by signing up, logging in or taking the free week, with
 * the app's real hooks run on undrawn screens. `createVisit` looks at the top route on each
 * `goOn`, opens hands for it once, keeps them by route key and presses them; when a route
 * disappears, its hands are left. The functions `login`, `signup` and `trial` make those hands,
 * and the first two share `withQuestion`, which steps in when a newcomer is asked for a friend's
 * code. What happens is noted on the `Person`, which outlives the screens. `end` must be called
 * when the app stops, or the screens stay open.
 */
import type { useEntrance } from '@/accounts/parts/useEntrance';
import type { RouteName } from '@/core/config/routes';
import type { Phone } from '../phone';
import type { Stage } from '../play';
import type { Screen } from '../hooks';

/** One who has come to the phone. */
export type Person = {
  name: string;
  /** Whoever has none comes by Google. */
  mobileNumber?: string;
  email: string;
  password: string;
  /** Knows that there is an account. */
  isKnown: boolean;
  /** Who has invited them. */
  friendsCode?: string;
  /** Has said so. */
  hasNamedFriend?: boolean;
  /** Has been offered the free week. */
  isOffered?: boolean;
  /** Has heard since the last sign-in that they do not get it. */
  isRefused?: boolean;
};

/**
 * The mobile number decides where there is one, and the email only without it. Gives undefined as
 * long as the service has no such account.
 */
export const playerOf = ({ world }: Stage['service'], { mobileNumber, email }: Person) =>
  [...world.accounts.players.values()].find((player) =>
    mobileNumber ? player.mobileNumber === mobileNumber : player.email === email,
  );

type Hands = { press: () => void; leave: () => void };
type Seat = { stage: Stage; phone: Phone; person: Person };

const screens: Partial<Record<RouteName, (seat: Seat) => Hands>> = {
  login,
  Signup: signup,
  PassTrial: trial,
};

/** From one start of the app to its end. */
export function createVisit(stage: Stage, phone: Phone, people: Person[]) {
  const { random, service, tell } = stage;
  const { navigation, appState } = phone.app;
  // By route key and not by name, so the same screen opened twice has hands of its own each time.
  const open = new Map<string, Hands>();
  const stop = navigation.subscribe(() => {
    const there = navigation.getRoutes().map(({ key }) => key);
    open.forEach(({ leave }, key) => {
      if (there.includes(key)) return;
      // Taken out before it is left, so a navigation caused by leaving does not leave it a second
      // time.
      open.delete(key);
      leave();
    });
  });
  const whoIsIn = () => {
    const userId = appState.getUser()?.userId;
    return userId ? people.find((person) => playerOf(service, person)?._id === userId) : undefined;
  };
  return {
    whoIsIn,

    /** The next sensible thing on the screen that lies on top, for whoever holds the phone. */
    goOn(holder: Person) {
      // Whoever is signed in goes before the holder, for the screen belongs to their account.
      const person = whoIsIn() ?? holder;
      const { key, name } = navigation.getCurrentRoute();
      const screen = screens[name];
      if (!screen) {
        // One step at a time: from a screen without hands back to Home, and from there, at the
        // next call, to an entrance if nobody is signed in.
        if (name !== 'Home') navigation.reset([{ name: 'Home' }]);
        else if (!appState.getUser()) navigation.push(person.isKnown ? 'login' : 'Signup');
        return;
      }
      // Only a screen that was pressed before can be left, with one chance in ten; its hands are
      // let go by the subscription above.
      if (open.has(key) && random() < 0.1) {
        tell(`leaves the screen ${name}`);
        return navigation.dismiss(key);
      }
      // The person is fixed when the screen is first pressed, and later presses keep to them.
      const hands = open.get(key) ?? screen({ stage, phone, person });
      open.set(key, hands);
      hands.press();
    },
    end() {
      // Stops listening first, so the screens are left by the next line alone.
      stop();
      open.forEach(({ leave }) => leave());
    },
  };
}

export const accountOf = ({ email, name }: Person) => ({ email, name });

/**
 * Stands in for the provider that would tell a drawn screen its route; read as the screen opens.
 */
const surroundings = ({ RouteContext, navigation }: Phone['app']) =>
  [[RouteContext, navigation.getCurrentRoute()]] as const;

function login(seat: Seat): Hands {
  const { stage, phone, person } = seat;
  const { signIn, useEntrance } = phone.app;
  const { mobileNumber: username, password } = person;
  const screen = phone.look(() => useEntrance('login'), surroundings(phone.app));
  return withQuestion(seat, screen, () => {
    stage.tell(`${person.name} logs in`);
    person.isRefused = false;
    if (username) {
      void screen.shown.enter('form', () => signIn.withPassword({ username, password }));
    } else {
      // The choice must be set before the sign-in starts, since the account is asked for on the
      // way.
      phone.willChoose(accountOf(person));
      void screen.shown.enter('google', signIn.withGoogle);
    }
  });
}

function signup(seat: Seat): Hands {
  const { stage, phone, person } = seat;
  const { createReferral, signUp, useEntrance, navigation } = phone.app;
  const { name, mobileNumber, password, friendsCode = '' } = person;
  const referral = createReferral();
  const screen = phone.look(() => useEntrance('signup'), surroundings(phone.app));
  // Signing up by number takes two presses: the first asks for a code, and a later one sends the
  // form with it. If asking fails, this stays false and the next press asks again.
  let isCodeSent = false;
  return withQuestion(seat, screen, () => {
    const { enter, run } = screen.shown;
    stage.tell(`${person.name} signs up`);
    person.isRefused = false;
    if (!mobileNumber) {
      phone.willChoose(accountOf(person));
      void enter('google', () => signUp.withGoogle(referral.find(friendsCode)));
    } else if (!isCodeSent) {
      void run('form', async () => {
        isCodeSent = await signUp.askForCode(mobileNumber);
        // That the number is taken shows only in the last message on the phone; the person then
        // goes on to the login.
        person.isKnown = phone.messages.at(-1) === 'User already exists';
        if (person.isKnown) navigation.replace('login');
      });
    } else {
      const form = { name, mobileNumber, password, otp: '1234' };
      // Noted before the answer comes, so it says that a code was sent along, not that it was
      // accepted.
      person.hasNamedFriend ||= friendsCode !== '';
      void enter('form', async () => signUp.withCode(form, await referral.find(friendsCode)));
    }
  });
}

/** Newcomers from Google are asked for a friend's code: they look for it in another app, or go on without. */
function withQuestion(
  { stage: { random, tell }, phone, person }: Seat,
  screen: Screen<ReturnType<typeof useEntrance>>,
  press: () => void,
): Hands {
  let sheet: Screen<ReturnType<Phone['app']['useReferralCode']>> | undefined;
  return {
    leave() {
      sheet?.leave();
      screen.leave();
    },
    press() {
      const { isNewUser, onUserReferralBottomSheetClose: end } = screen.shown;
      // Everyone but a newcomer goes straight on to the screen's own press. A newcomer without a
      // code closes the question, and one with a code needs at least two presses: one to open the
      // sheet and type, another to send.
      if (!isNewUser) return press();
      if (!person.friendsCode) return void end();
      if (!sheet) {
        sheet = phone.look(() => phone.app.useReferralCode(end));
        return sheet.shown.change(person.friendsCode);
      }
      // Half of the presses pass without a deed, while the player is away looking for the code.
      if (random() < 0.5) return;
      tell(`${person.name} names a friend`);
      person.hasNamedFriend = true;
      void sheet.shown.validateReferralCode();
    },
  };
}

function trial({ stage, phone, person }: Seat): Hands {
  const { random, service, tell, complain } = stage;
  const { navigation, useTrialClaim } = phone.app;
  const { key } = navigation.getCurrentRoute();
  tell(`${person.name} is offered the free week`);
  person.isOffered = true;
  // The checks stand inside the hook, so every drawing is held against the service's memberships,
  // and not just what is there when the player presses.
  const screen = phone.look(() => {
    const claim = useTrialClaim();
    const userId = phone.app.appState.getUser()?.userId ?? '';
    const hasIt = service.world.pass.memberships.has(userId);
    if (claim.phase === 'used' && hasIt)
      complain('reads that the free week is used up, and has it');
    // An account that the service does not hold is no ground for a complaint.
    if (claim.phase === 'claimed' && !hasIt && service.world.accounts.players.has(userId))
      complain('celebrates a free week that is none');
    // Set anew at each drawing, so a later claim that is not refused takes it back.
    person.isRefused = claim.phase === 'refused';
    return claim;
  }, surroundings(phone.app));
  return {
    leave: screen.leave,
    press() {
      const { phase, claimTrailPass } = screen.shown;
      tell(`the free week: ${phase}`);
      if (phase === 'claiming' && random() < 0.7) return;
      // A claim under way is waited for in seven of ten presses and left in the others. A claimed
      // week is closed at once; in any other phase the player leaves or claims with even chances.
      if (phase === 'claimed' || phase === 'claiming' || random() < 0.5) navigation.dismiss(key);
      else void claimTrailPass();
    },
  };
}
