/*
 * Answers the requests for the list and the details of events, and gathers all calls of the
 * feature into one array. Events are worked out from the clock or from their id, then show turns
 * them into the answer in the viewer's language. The paths for players and for visitors share list
 * and detail, and differ in whether a user is passed on.
 */
import { here, picture } from '../core/addresses';
import { ok, refuse, type Answer } from '../core/answers';
import type { Viewer } from '../core/area';
import { anyone, local, signedIn } from '../core/calls';
import { page } from '../core/page';
import { paged, paging, type Page } from '../core/paging';
import { id, text } from '../core/readers';
import type { Id } from '../core/records';
import { iso } from '../core/times';
import { quizzesOf } from '../quizzes/entries';
import { quizathonBoards } from './boards';
import { certificateOf, claimCertificate } from './certificates';
import { quizathonsAt, quizathonWithId, quizCount, totalPool, type Quizathon } from './quizathon';
import { registerForAll } from './registration';
import { showSupporters } from './supporters';
import { quizathonTexts } from './texts';

/**
 * The spread at the end adds the certificate's fields only if the player has claimed one.
 * Spreading undefined adds nothing.
 */
const show = ({ world, user, language }: Viewer, quizathon: Quizathon) => ({
  _id: quizathon._id,
  title: quizathon.title[language],
  description: quizathonTexts.description[language],
  thumbnailImage: { cfUrl: picture(`vornelle/quizathons/${quizathon.picture}.webp`) },
  startDate: iso(quizathon.startsAt),
  endDate: iso(quizathon.endsAt),
  totalPrizeAmount: totalPool,
  prizeDescription: quizathonTexts.prizes[language],
  totalAssociatedMcqCount: quizCount,
  isPrized: true,
  feedShareUrl: here(`/quizathon/${quizathon._id}?action=quizathon-detail`),
  ...showSupporters(language),
  ...certificateOf(world, quizathon._id, user?._id),
});

const detail = (viewer: Viewer, quizathonId: Id): Answer => {
  // Events are known up to the next one: while number 100 runs, 101 is found and 102 is refused
  // like an id that does not exist.
  const quizathon = quizathonWithId(quizathonId, viewer.now);
  return quizathon ? ok({ quizathonDetail: show(viewer, quizathon) }) : refuse('not_found');
};

/** Everybody sees the latest, and players also those that they took part in. */
const shownTo = ({ world, now, user }: Viewer): Quizathon[] => {
  // Newest first. Quizzes that belong to no event give nothing here, and an event appears once for
  // each of its quizzes that the player is in.
  const own = quizzesOf(world, user?._id ?? '')
    .sort((one, other) => other.quiz.startsAt - one.quiz.startsAt)
    .flatMap(({ quiz }) => quizathonWithId(quiz.quizathonId ?? '', now) ?? []);
  const all = [...quizathonsAt(now), ...own];
  // A Map keeps a repeated key at its first place. An event that is both among the latest and the
  // player's own is shown once, in its place among the latest.
  return [...new Map(all.map((quizathon) => [quizathon._id, quizathon])).values()];
};

const list = (viewer: Viewer, query: Page) =>
  paged(
    shownTo(viewer),
    query,
    (quizathon) => show(viewer, quizathon),
    (quizathonDetails) => ({ quizathonDetails }),
  );

const oneOfThem = { qtid: id };

/** Where the links of the sponsors lead. */
const website = local.get('/dev/website/:name', { name: text }, ({ query }) => ({
  ...ok(),
  html: page(`Here the website of ${query.name.replace(/[<&]/g, '')} would open`),
}));

/**
 * The calls open to anyone clear the user, so their answers hold no certificate and no events of
 * the player's own, whoever asks.
 */
export const quizathonCalls = [
  signedIn.get('v1 user/mcq/quizathon/all/get', paging, (call) => list(call, call.query)),
  anyone.get('v1 pl/quizathon/all/get', paging, (call) =>
    list({ ...call, user: undefined }, call.query),
  ),
  signedIn.get('v1 user/mcq/quizathon/detail/get', oneOfThem, (call) =>
    detail(call, call.query.qtid),
  ),
  anyone.get('v1 home/mcq/quizathon/detail/get', oneOfThem, (call) =>
    detail({ ...call, user: undefined }, call.query.qtid),
  ),
  ...quizathonBoards,
  registerForAll,
  claimCertificate,
  website,
];
