import { formatDateTime } from '@/core/kit/dates';
import { textKeys, type TextKey } from '@/texts/textKeys';

/** When the leaderboard of a quiz that others still play can be seen. */
export function formatOpening(opensAt: string, translationFn: (key: TextKey) => string) {
  const { date, time } = formatDateTime(opensAt);
  return `${translationFn(textKeys.leaderboard)}: ${date}, ${time}`;
}
