/*
 * Chooses from the route's data alone between a finished duel, a coming one and a page that only
 * leads back.
 */
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { AbsentState } from '@/widgets/AbsentState';
import { Page } from '@/widgets/page/Page';
import { DuelAhead } from './DuelAhead';
import { DuelOver } from './DuelOver';

const leave = () => navigation.pop();

/** Two players side by side: before their duel, and after it. */
export function ChallengeMatchedController() {
  const input = useScreenData(routes.challengeMatchedController);
  if (input.flow === 'completed' && input.mcqInfo) return <DuelOver result={input.mcqInfo} />;
  // Reached also by a completed flow without data, which then fails here too. The key makes
  // another duel start with fresh state instead of taking over that of the last.
  if (input.mcqInfo && '_id' in input.mcqInfo) {
    return <DuelAhead key={input.mcqInfo._id} duel={input.mcqInfo} />;
  }
  return (
    <Page>
      <AbsentState phase="gone" onRetry={leave} onLeave={leave} style={{ flex: 1 }} />
    </Page>
  );
}
