/*
 * Turns a stored quiz into the flat record that a viewer gets, with texts in the viewer's language
 * and dates passed through iso. The final function fills the plain fields itself and spreads in
 * the groups for schedule, prizes and player, worked out anew on each call from the quiz, its
 * entries and the viewer's clock. What differs between kinds comes in through kindOf. The status
 * helpers need only a quiz and a time, so they also work where there is no viewer.
 */
import { here, picture } from '../core/addresses';
import type { Viewer } from '../core/area';
import type { Language } from '../core/records';
import { iso } from '../core/times';
import { entryOf, registeredIds } from './entries';
import { kindOf } from './kinds';
import { contendersOf } from './results/standings';
import { responseRecord } from './results/responseRecord';
import type { Quiz } from './state';
import { describePrizes, quizTexts } from './texts';

/**
 * A cancelled quiz stays cancelled whatever the clock says, so that test comes first. Both ends
 * count as active: opening at 100 and ending at 200, a quiz is submitted at 99, active at 100 and
 * 200, and completed at 201.
 */
export const statusOf = (quiz: Quiz, now: number) => {
  if (quiz.isCancelled) return 'cancelled';
  if (now < quiz.opensAt) return 'submitted';
  return now <= quiz.endsAt ? 'active' : 'completed';
};

/** Played to its end, or called off. */
export const isOver = (quiz: Quiz, now: number) =>
  ['completed', 'cancelled'].includes(statusOf(quiz, now));

const channelInfo = {
  title: 'Vornelle',
  bannerImage: { cfUrl: picture('vornelle/logo/vornelle.png') },
};

export const thumbnail = (name: string) => ({ cfUrl: picture(`vornelle/quizzes/${name}.webp`) });

export const showOrganiser = ({ name, logo }: { name: string; logo: string }) => ({
  name,
  logo: { cfUrl: picture(`vornelle/organisers/${logo}.png`) },
});

/** From them the app knows, too, whether a pool counts Zelks or rupees. */
export const paymentPlatforms = ({ isPaidInZelks }: Quiz) =>
  isPaidInZelks ? ['jx_zelk'] : ['jx_wallet', 'razorpay'];

/** Leagues have a page of their own, and the link says so. */
const linkTo = (scene: Viewer, quiz: Quiz) =>
  here(
    `/quiz/${quiz._id}?action=mcq-detail${kindOf(scene, quiz).isOpenEnded ? `&mcqType=${quiz.kind}` : ''}`,
  );

/**
 * The winners are topOne only if byRank has exactly one key; two keys, or none, give custom.
 * Without a Zelk share, percent and threshold stay undefined.
 */
const prizeFields = ({ prizes, places }: Quiz, language: Language) => ({
  overallPrizePoolInInr: prizes.pool,
  prizePoolDistributionInfo: prizes.byRank,
  winnersType: Object.keys(prizes.byRank).length === 1 ? 'topOne' : 'custom',
  isWinnersPrizeInZelksEnabled: prizes.zelks !== undefined,
  winnerPrizeInZelksPercent: prizes.zelks?.percent,
  minWinnerPrizeThresholdInInrForZelks: prizes.zelks?.from,
  prizeDescription: describePrizes(prizes, places !== undefined)[language],
});

const scheduleFields = (viewer: Viewer, quiz: Quiz) => {
  const { startsAt, endsAt, secondsPerQuestion, questionIds } = quiz;
  // The time for the whole sheet, not for one question: 10 questions of 15 seconds make 150.
  const seconds = questionIds.length * secondsPerQuestion;
  return {
    status: statusOf(quiz, viewer.now),
    startDate: iso(startsAt),
    endDate: iso(endsAt),
    allottedTimeInSeconds: seconds,
    questionCount: questionIds.length,
    isWaitingLobbyEnabled: true,
    waitingLobbyTimeInSeconds: kindOf(viewer, quiz).lobbySeconds,
  };
};

/**
 * Without a user no player fields appear at all; a user without an entry gets both flags as false.
 */
const playerFields = (viewer: Viewer, quiz: Quiz) => {
  const { world, user } = viewer;
  if (!user) return {};
  const entry = entryOf(world, quiz._id, user._id);
  if (!entry) return { hasUserRegistered: false, hasUserResponded: false };
  // Built before the flags because one depends on it: having answered is not enough to count as
  // responded while the record can still be edited.
  const userMcqResponse = responseRecord(viewer, quiz, entry);
  return {
    hasUserRegistered: true,
    hasUserResponded: entry.answers.length > 0 && !userMcqResponse.isEditable,
    userMcqResponse,
  };
};

/** The record that cards, lists and screens of every quiz kind read. */
export const quizRecord = (viewer: Viewer, quiz: Quiz) => {
  const { language } = viewer;
  const { ratings, places, lifelines } = quiz;
  // The order of the spreads matters: the fields of the kind come last, so they replace any field
  // of the same name set above them.
  return {
    _id: quiz._id,
    mcqType: quiz.kind,
    isPrized: true,
    title: quiz.title[language],
    description: quiz.description[language],
    level: quiz.level,
    questionCategory: quiz.category,
    quizathonId: quiz.quizathonId,
    organiser: quiz.organiser && showOrganiser(quiz.organiser),
    channelInfo,
    createdBy: quiz.createdBy,
    createdAt: iso(quiz.announcedAt),
    thumbnailImage: thumbnail(quiz.picture),
    feedShareUrl: linkTo(viewer, quiz),
    ...scheduleFields(viewer, quiz),
    participationFeeInInr: quiz.fee,
    allowedPaymentPlatforms: paymentPlatforms(quiz),
    ...prizeFields(quiz, language),
    termsAndConditions: quizTexts.terms[language],
    isRegistrationLimited: places !== undefined,
    maxAllowedRegistrations: places,
    registrationCount: registeredIds(viewer, quiz).length,
    participantCount: contendersOf(viewer, quiz).length,
    minAllowedVnr: ratings?.from,
    maxAllowedVnr: ratings?.to,
    isLifeLineOptionsEnabled: lifelines.allowed > 0,
    isLifeLineOptionsPaid: lifelines.zelks > 0,
    lifeLineOptionsPaidAmountInZelks: lifelines.zelks,
    allowedLifelineCount: lifelines.allowed,
    ...playerFields(viewer, quiz),
    ...kindOf(viewer, quiz).fields?.(viewer, quiz),
  };
};
