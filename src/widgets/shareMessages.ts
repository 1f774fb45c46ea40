/*
 * Builds the texts that go out when a quiz, an arena, a league, a quizathon or a referral is
 * shared. Quizzes, arenas and leagues are put together line by line from small formatters, while
 * the others fill placeholders in one translated text. The wording comes from `translationFn` at
 * the time of the call, and whether a contest is over is judged by the clock at that same moment.
 */
import { conditionalString } from '@/core/config/conditionalString';
import { formatDateTime, formatDuration, hasCurrentTimePassedUTC } from '@/core/kit/dates';
import { formatString } from '@/core/kit/text';
import { translationFn } from '@/core/services/translation';
import { textKeys, type TextKey } from '@/texts/textKeys';

type Missing = null | undefined;

type Contest = {
  title?: string | Missing;
  startDate?: string | Missing;
  endDate?: string | Missing;
  overallPrizePoolInInr?: number | Missing;
  questionCount?: number | Missing;
  winnersType?: string | Missing;
};

export type SharedQuiz = Contest & {
  allottedTimeInSeconds?: number | Missing;
  isPrized?: boolean | Missing;
};

export type SharedQuizathon = Pick<Contest, 'title' | 'startDate' | 'endDate'> & {
  totalPrizeAmount?: number | Missing;
  totalAssociatedMcqCount?: number | Missing;
};

/**
 * Put into the lines as they are, while the other keys go through `translationFn` first.
 */
const { emojiClock, emojiFingerDown, emojiLighting, emojiSandWatch } = textKeys;

/**
 * A missing date counts as not passed, so such a contest still invites people to register.
 */
const hasPassed = (date: string | Missing) => Boolean(date) && hasCurrentTimePassedUTC(date ?? '');

function formatStart(startDate: string | Missing) {
  if (!startDate) return '';
  const { date, time } = formatDateTime(startDate, 'DD MMM');
  return `${date}, ${time}`;
}

const formatTitle = (on: typeof textKeys.quizOn, { title }: Contest) =>
  `${translationFn(on)} ${title ?? ''}`;

const formatQuestions = ({ questionCount }: Contest) =>
  `${questionCount ?? 0} ${translationFn(textKeys.questions)}`;

const formatSize = (quiz: Pick<SharedQuiz, 'allottedTimeInSeconds' | 'questionCount'>) =>
  `${emojiLighting} ${formatDuration(quiz.allottedTimeInSeconds ?? 0)}, ${formatQuestions(quiz)}`;

/**
 * Whatever is not `topOne`, a missing type included, reads as multiple winners.
 */
function formatWinners({ winnersType }: Contest) {
  const isSingle = winnersType === conditionalString.topOne;
  return translationFn(isSingle ? textKeys.singleWinner : textKeys.multipleWinners);
}

const formatPool = ({ overallPrizePoolInInr }: Contest) =>
  `${translationFn(textKeys.cashPrize)} ${overallPrizePoolInInr ?? 0}`;

const formatInvitation = (isOver: boolean) =>
  `${emojiSandWatch} ${translationFn(isOver ? textKeys.checkThisOut : textKeys.registerNow)} ${emojiFingerDown}`;

/**
 * An empty string between two lines leaves a blank line; `trim` only touches the ends of the whole
 * message.
 */
const joinLines = (...lines: string[]) => lines.join('\n').trim();

export function getQuizShareMessage(quiz: SharedQuiz) {
  const title = formatTitle(textKeys.quizOn, quiz);
  const size = formatSize(quiz);
  // Without a prize there is nothing to register for: start, pool and winners are left out, and
  // the invitation is to check it out whatever the start date says.
  if (!quiz.isPrized) return joinLines(title, size, '', formatInvitation(true));
  return joinLines(
    title,
    `${emojiClock} ${formatStart(quiz.startDate)}`,
    formatPool(quiz),
    size,
    `${emojiLighting} ${formatWinners(quiz)}`,
    '',
    formatInvitation(hasPassed(quiz.startDate)),
  );
}

/** Formatted, since only the arena knows whether they are Zelks or rupees. */
export type SharedArena = Contest & {
  allottedTimeInSeconds?: number | Missing;
  prizePool: string;
  entryFee: string;
  lobbyJoiningCode?: string | Missing;
};

/** An arena begins when its host wants, so no time is named. */
export function getArenaShareMessage(arena: SharedArena) {
  const line = (name: TextKey, value: string) =>
    `${emojiLighting} ${translationFn(name)}: ${value}`;
  // Without a code its line is left out altogether, since an empty string here would show as a
  // gap.
  const { prizePool, entryFee, lobbyJoiningCode: code } = arena;
  return joinLines(
    formatTitle(textKeys.quizOn, arena),
    line(textKeys.prizePool, prizePool),
    line(textKeys.entryFee, entryFee),
    formatSize(arena),
    ...(code ? [line(textKeys.arenaCode, code)] : []),
    '',
    formatInvitation(false),
  );
}

/**
 * Judged by its end, unlike a quiz, which goes by its start: a league that has begun can still be
 * registered for.
 */
export const getQuizLeagueShareMessage = (league: Contest) =>
  joinLines(
    formatTitle(textKeys.quizLeagueOn, league),
    `${emojiClock} ${formatStart(league.startDate)}`,
    formatPool(league),
    `${emojiLighting} ${formatQuestions(league)}`,
    `${emojiLighting} ${formatWinners(league)}`,
    '',
    formatInvitation(hasPassed(league.endDate)),
  );

export function getQuizathonShareMessage(quizathon: SharedQuizathon) {
  // Indian grouping, so 150000 becomes 1,50,000. The finished string serves both the message and
  // the call to action.
  const prize = (quizathon.totalPrizeAmount ?? 0).toLocaleString('en-IN');
  const callToAction = hasPassed(quizathon.endDate)
    ? textKeys.checkoutWinnerAndSeeLeaderboard
    : textKeys.registerNowAndWinFromPlaceholderPrize;
  // The call to action has a placeholder of its own, so it is filled before it goes into the
  // message around it.
  return formatString(translationFn(textKeys.quizathonShareMessage), {
    title: quizathon.title ?? '',
    startTime: formatStart(quizathon.startDate),
    prize,
    quizCount: quizathon.totalAssociatedMcqCount ?? 0,
    callToActionText: formatString(translationFn(callToAction), { prize }),
  });
}

type Referral = { referralCode?: string | Missing };

export const getPassShareMessage = ({ referralCode }: Referral) =>
  formatString(translationFn(textKeys.passShareMessagePlaceholder), { referralCode });

export const getVornelleShareMessage = ({ referralCode }: Referral) =>
  formatString(translationFn(textKeys.vorNelleShareMessagePlaceholder), { referralCode });
