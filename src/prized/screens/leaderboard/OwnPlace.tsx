/*
 * Turns the player's own row into an announcement and, if a prize is shown for it, a celebration.
 * It draws no text itself. The prize passes through getShownPrize first, so what is heard follows
 * the same rule as what the row displays.
 */
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import type { OwnRow } from '@/quiz/rules/getOwnRow';
import type { RankPrize } from '@/quiz/rules/prizedQuizManager';
import { sayPrize } from '@/quiz/rules/sayPrize';
import { textKeys } from '@/texts/textKeys';
import { Celebration } from '@/widgets/Celebration';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { getShownPrize } from '../../rules/leaderboardRow';
import { OWN_ROW_LANDS } from './ArrivingRow';

type Props = { row: OwnRow; prize?: RankPrize; quiz: Partial<Mcq> };

/** What the player's own row says is heard too, and a prize is celebrated. */
export function OwnPlace({ row, prize, quiz }: Props) {
  const { translationFn } = useCustomTranslation();
  const shown = getShownPrize(row, prize, quiz.mcqType);
  // Stays empty both for no prize and for 'knockout', which is a mark and not an amount; then the
  // place alone is announced and nothing is celebrated.
  const won = shown && shown !== 'knockout' ? sayPrize(shown, translationFn(textKeys.zelks)) : '';
  const place = `${translationFn(textKeys.yourRank)}: ${row.rank}`;
  useAnnouncement(won ? `${place}. ${translationFn(textKeys.youWon)} ${won}` : place);
  // Waits 8 * 90 = 720, the same delay after which the own row lands.
  return won ? <Celebration delay={OWN_ROW_LANDS} /> : null;
}
