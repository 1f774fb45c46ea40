import { useScreenData } from '@/core/navigation/useRoute';
import type { Duel } from '@/core/services/records/mcq';
import type { ShownResult } from '../../rules/duelResult';
import { DuelAhead } from './DuelAhead';
import { DuelOver } from './DuelOver';

type Input = { mcqId: string; flow?: string; mcqInfo: unknown };

/** Two players side by side: before their duel, and after it. */
export function ChallengeMatchedController() {
  const { mcqId = '', flow, mcqInfo } = useScreenData<Input>();
  return flow === 'completed' ? (
    <DuelOver result={mcqInfo as ShownResult} />
  ) : (
    <DuelAhead key={mcqId} duel={mcqInfo as Duel} />
  );
}
