/*
 * Turns the state of an arena into a single button. `getArenaAction` names the action, and that
 * name then picks the label from `labels` and the handler from `presses`. An action with a label
 * but no handler, such as `slotsFilled`, gives a disabled button that only states the reason. Time
 * is read from the server's clock on each render, so the passing of a deadline shows at the next
 * render and not before.
 */
import { generalImages } from '@/assets/images/general';
import { routes } from '@/core/config/routes';
import { serverClock } from '@/core/kit/serverClock';
import { formatPrize } from '@/core/kit/money';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import type { Arena } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { isPaidInZelks } from '@/quiz/rules/isPaidInZelks';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { getArenaAction, hasArenaEnded, type ArenaAction } from '../rules/arenaCard';
import { arenaCardStyles } from './arenaCardStyles';

/**
 * `none` has no entry; the component returns before it would look for one.
 */
const labels: Partial<Record<ArenaAction, TextKey>> = {
  register: textKeys.entryFee,
  slotsFilled: textKeys.slotsFilled,
  participate: textKeys.enterArena,
  leaderboard: textKeys.leaderboard,
  private: textKeys.private,
  cancelled: textKeys.cancelled,
  started: textKeys.quizStarted,
};

/** The one thing that the player can do with the arena, or why there is nothing. */
export function ArenaButton({ arena, arenaCode }: { arena: Arena; arenaCode: string }) {
  const colors = useColors();
  const styles = arenaCardStyles(colors);
  const { translationFn } = useCustomTranslation();
  const route = useRoute();
  const { navigateWithLoginCheck } = navigateWithLoginCheckService;
  const now = serverClock.now();
  const action = getArenaAction(arena, arenaCode, now);
  // A quiz that has started counts as over here, so `wantsCode` turns false at the start and not
  // only at the arena's end.
  const isOver = hasArenaEnded(arena, now) || arena.hasArenaQuizStarted;
  // The code travels to registration inside a copy, as `lobbyJoiningCode`; the arena that was
  // passed in stays unchanged.
  const invited = arenaCode ? { ...arena, lobbyJoiningCode: arenaCode } : arena;
  // The list has the field for it. Elsewhere the button leads there, for as long as a code would help.
  const wantsCode = action === 'private' && route.name !== routes.arenaList && !isOver;
  // An action without an entry, or `private` without `wantsCode`, leaves `press` undefined, and
  // that is what disables the button.
  const presses: Partial<Record<ArenaAction, () => void>> = {
    register: () => navigateWithLoginCheck(routes.arenaRegistration, { quiz: invited }),
    private: wantsCode ? () => navigation.push(routes.arenaList) : undefined,
    participate: () => navigateWithLoginCheck(routes.prizedQuizLobby, { mcqId: arena._id }),
    leaderboard: () => navigateToComponent(routes.prizedQuizLeaderboard, arena),
  };
  const press = presses[action];
  // Stands below the hooks, since React needs them to run in the same order on every render.
  if (action === 'none') return null;
  const name = translationFn(wantsCode ? textKeys.enterCode : labels[action]);
  const fee = action === 'register' ? formatPrize(arena.participationFeeInInr) : '';
  const isInZelks = fee !== '' && isPaidInZelks(arena);
  // In Zelks the coin icon replaces the rupee sign: a fee of "₹50" becomes "50" after the name,
  // and stays "₹50" otherwise. Without a fee, `trim` removes the space left at the end.
  const text = `${name} ${isInZelks ? fee.replace('₹', '') : fee}`.trim();
  return (
    <PrimaryButton
      testID={`arena.${arena._id}.button`}
      size="small"
      color={colors.labelsPrimary}
      // Read aloud, the coin is a word.
      title={isInZelks ? `${text} ${translationFn(textKeys.zelks)}` : text}
      icon={isInZelks ? <Picture source={generalImages.icZelk} style={styles.coin} /> : null}
      disabled={!press}
      onPress={() => press?.()}
      style={styles.button}
    >
      {text}
    </PrimaryButton>
  );
}
