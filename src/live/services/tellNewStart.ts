/*
 * Compares the start of a quiz with the start it had before, and shows a snackbar with the new one
 * when the two lie further apart than `MOMENT`.
 */
import { formatDateTime } from '@/core/kit/dates';
import { serverClock } from '@/core/kit/serverClock';
import { formatString } from '@/core/kit/text';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { LiveQuiz } from '../rules/quizRecord';

/** Nobody notices less. */
const MOMENT = 5_000;

function describe(date: string) {
  const start = formatDateTime(date);
  // Today's date is left out, and today is judged by the service's clock.
  return start.date === formatDateTime(serverClock.now()).date
    ? start.time
    : `${start.date}, ${start.time}`;
}

/** Says so when a quiz was brought forward or postponed. An arena begins when its host wants. */
export function tellNewStart(before: LiveQuiz | undefined, { startDate, mcqType }: LiveQuiz): void {
  const delay = Date.parse(startDate) - Date.parse(before?.startDate ?? '');
  // A date that cannot be parsed makes the delay NaN. The negated test then returns, where `<=
  // MOMENT` would let it through.
  if (mcqType === 'arena' || !(Math.abs(delay) > MOMENT)) return;
  const text = delay > 0 ? textKeys.quizPostponed : textKeys.quizBroughtForward;
  snackbarRef.showSnackbar(formatString(translationFn(text), { time: describe(startDate) }));
}
