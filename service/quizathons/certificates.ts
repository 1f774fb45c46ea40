/*
 * Gives each player at most one certificate per event, once the event is over and at least one
 * question was answered. A claim passes the checks, has the picture drawn, stores it as an upload
 * and keeps the result in the certificates map under event and player. That map is the only
 * record: the claim's answer and the event's details both read it through certificateOf, and
 * deleting an account clears it.
 */
import type { World } from '../areas';
import { ok, refuse } from '../core/answers';
import type { Moment } from '../core/area';
import { signedIn } from '../core/calls';
import { id, oneOf, text, type Reader } from '../core/readers';
import type { Id } from '../core/records';
import { keepUpload } from '../profile/uploads';
import { entryOf } from '../quizzes/entries';
import { quizzesOfQuizathon } from './boards';
import { certificatePicture } from './certificatePicture';
import { quizathonWithId } from './quizathon';
import { quizathonTexts } from './texts';

const keyOf = (quizathonId: Id, userId: Id) => `${quizathonId} ${userId}`;

/** What the player has claimed, as the event's record and the answer to the claim hold it. */
export const certificateOf = ({ quizathons }: World, quizathonId: Id, userId: Id | undefined) => {
  const held = quizathons.certificates.get(keyOf(quizathonId, userId ?? ''));
  return held && { certificateId: held._id, certificateMedia: { cfUrl: held.address } };
};

const longestName = 30;
/** What is printed has to be seen, also where the name was too long. */
const printed: Reader<string> = (value, name) => {
  // A run of control characters, such as a line break, becomes one space before the ends are
  // trimmed.
  const typed = text(value, name)
    .replace(/\p{Cc}+/gu, ' ')
    .trim();
  // Spreading the string cuts by code points, so a character made of two UTF-16 units is not
  // split. The second check is for what the cut leaves: thirty invisible characters before a name
  // would leave only those.
  return text([...typed].slice(0, longestName).join(''), name);
};

export const claimCertificate = signedIn.post(
  'v1 user/certificate/event/create',
  { flowType: oneOf('quizathon'), flowId: id, userName: printed },
  async (call) => {
    const { world, now, user, body } = call;
    const { flowId: quizathonId } = body;
    const quizathon = quizathonWithId(quizathonId, now);
    if (!quizathon) return refuse('not_found');
    if (now < quizathon.endsAt) return refuse('quizathon_not_over', quizathonTexts.notOver);
    const quizzes = quizzesOfQuizathon(world, quizathonId);
    // Being registered is not enough: an entry without answers does not count as played.
    const played = quizzes.filter(({ _id }) => entryOf(world, _id, user._id)?.answers.length);
    if (played.length === 0) return refuse('not_participated', quizathonTexts.notPlayed);

    // With twelve quizzes in the event, twelve played give the special one and eleven the ordinary
    // one.
    const kind = played.length === quizzes.length ? 'special' : 'participation';
    const held = certificateOf(world, quizathonId, user._id);
    if (held) return ok(held);
    const bytes = await certificatePicture(kind, body.userName);
    // Another claim may have come while this one was drawn: the first one stands.
    const { certificates } = world.quizathons;
    // Nothing is awaited between this check and the set below, so two claims cannot both store a
    // picture. The later one's drawing is dropped.
    if (!certificates.has(keyOf(quizathonId, user._id))) {
      const picture = keepUpload(call, user._id, { bytes, ending: 'jpg' });
      certificates.set(keyOf(quizathonId, user._id), picture);
    }
    return ok(certificateOf(world, quizathonId, user._id));
  },
);

export const forgetCertificates = ({ world }: Moment, { userId }: { userId: Id }) => {
  const { certificates } = world.quizathons;
  // The player's id ends the key, so this finds the certificates of all events. A Map allows
  // deleting while its keys are gone through.
  for (const key of certificates.keys()) if (key.endsWith(userId)) certificates.delete(key);
};
