/*
 * Serves the wheel and pays out what it stopped on. Opening the wheel draws a player's option and
 * remembers it; the claim must bring that option back, enciphered with the same key, before it is
 * credited. The spin in world.wheel.spins ties the two calls together, so a claim without an
 * earlier opening is refused. Visitors see the options but get no draw.
 */
import { byOf, serviceAccount } from '../accounts/players';
import type { Player } from '../accounts/state';
import { ok, refuse } from '../core/answers';
import type { Moment } from '../core/area';
import { anyone, signedIn } from '../core/calls';
import { decipher, encipher } from '../core/ciphers';
import { text } from '../core/readers';
import type { Id, Language } from '../core/records';
import { bookZelks } from '../money/books';
import { notify } from '../notifications/notify';
import { grantPassOffer } from '../pass/passes';
import { showOption, spinnerId, wheelOptions } from './options';

/**
 * Half of the key comes from the given id and half from the spinner's, eight characters each, so a
 * claim deciphers only with the key of the same player.
 */
const keyFor = (id: Id) => id.slice(0, 8) + spinnerId.slice(0, 8);

/**
 * The first draw stands, so opening the wheel again cannot change it. With eight options a
 * random() of 0.5 gives index 4, which is 50 Zelks.
 */
const draw = ({ world, random }: Moment, userId: Id) => {
  const known = world.wheel.spins.get(userId);
  if (known) return known;
  const option = wheelOptions[Math.floor(random() * wheelOptions.length)];
  const spin = { optionId: option._id, isCredited: false };
  world.wheel.spins.set(userId, spin);
  return spin;
};

const optionOf = (id: Id) => wheelOptions.find(({ _id }) => _id === id);

const faceIn = (language: Language) => ({
  options: wheelOptions.map((option) => showOption(option, language)),
});

const wheel = signedIn.get('v1 user/spinner/info/get', {}, (call) => {
  const spin = draw(call, call.user._id);
  if (spin.isCredited) return refuse('already_spun_the_wheel');
  const key = keyFor(call.user._id);
  const face = faceIn(call.language);
  const option = face.options.find(({ _id }) => _id === spin.optionId);
  return ok({
    spinnerId,
    options: encipher(face, key),
    selectedOption: encipher({ option }, key),
  });
});

const wheelForVisitors = anyone.get('v1 pl/spinner/info/get', {}, ({ language }) =>
  ok({ spinnerId, options: encipher(faceIn(language), keyFor(spinnerId)) }),
);

/**
 * The option without a prize has neither amount and passes through with no effect. A discount ends
 * after the pass offer, and only Zelks are booked and notified here.
 */
const credit = (moment: Moment, player: Player, optionId: Id) => {
  const { zelkCount, percent } = optionOf(optionId) ?? {};
  if (percent) grantPassOffer(moment, player._id, percent);
  if (!zelkCount) return;
  bookZelks(moment, player._id, zelkCount, 'spin_the_wheel_reward', {
    createdBy: serviceAccount,
    createdFor: byOf(player),
  });
  notify(moment, player._id, {
    action: 'jx_zelks_credited',
    flowType: 'zelks',
    flowBasedImage: 'zelks',
    otherInfo: { zelkCount },
  });
};

const claim = signedIn.post('v1 user/spinner/reward/credit', { allottedOption: text }, (call) => {
  const { user, world, body } = call;
  const spin = world.wheel.spins.get(user._id);
  if (spin?.isCredited) return refuse('already_spun_the_wheel');
  // Object() makes an empty object of null or undefined, so a deciphered value without an option
  // ends in the refusal below instead of a thrown error.
  const claimed = Object(Object(decipher(body.allottedOption, keyFor(user._id))).option);
  if (!spin || claimed._id !== spin.optionId) return refuse('invalid_option');
  spin.isCredited = true;
  credit(call, user, spin.optionId);
  return ok();
});

export const wheelCalls = [wheel, wheelForVisitors, claim];
