import { routes } from '@/core/config/routes';
import { serverClock } from '@/core/kit/serverClock';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import type { Arena } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { getArenaAction, type ArenaAction } from '../rules/arenaCard';
import { arenaCardStyles } from './arenaCardStyles';
import { Amount } from './ArenaPrize';

const labels: Partial<Record<ArenaAction, TextKey>> = {
  register: textKeys.entryFee,
  slotsFilled: textKeys.slotsFilled,
  participate: textKeys.enterArena,
  leaderboard: textKeys.leaderboard,
  private: textKeys.private,
  cancelled: textKeys.cancelled,
};

/** The one thing that the player can do with the arena, or why there is nothing. */
export function ArenaButton({ arena, arenaCode }: { arena: Arena; arenaCode: string }) {
  const colors = useColors();
  const styles = arenaCardStyles(colors);
  const { translationFn } = useCustomTranslation();
  const route = useRoute();
  const { navigateWithLoginCheck } = navigateWithLoginCheckService;
  const action = getArenaAction(arena, arenaCode, serverClock.now());
  const presses: Partial<Record<ArenaAction, () => void>> = {
    register: () => navigateWithLoginCheck(routes.arenaRegistration, { quiz: arena }),
    participate: () => navigateWithLoginCheck(routes.prizedQuizLobby, { mcqId: arena._id }),
    leaderboard: () => navigateToComponent(navigation, route, routes.prizedQuizLeaderboard, arena),
  };
  const press = presses[action];
  const ink = { color: press ? colors.backgroundPrimary : colors.labelsTertiary };
  const text = [textStyles(colors).bodySemiBold, ink];
  return (
    <Tappable
      testID={`arena.${arena._id}.button`}
      disabled={!press}
      onPress={press}
      style={[styles.button, press && styles.openButton]}
    >
      <AppText style={text}>{translationFn(labels[action])}</AppText>
      {action === 'register' ? (
        <Amount arena={arena} amount={arena.participationFeeInInr} style={text} />
      ) : null}
    </Tappable>
  );
}
