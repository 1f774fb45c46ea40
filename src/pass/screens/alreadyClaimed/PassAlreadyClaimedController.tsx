import { navigation } from '@/core/navigation/navigation';
import { PassAlreadyClaimedUI } from './PassAlreadyClaimedUI';

/** For a player whose free trial is used up. */
export function PassAlreadyClaimedController() {
  return <PassAlreadyClaimedUI onOkayGotItPress={() => navigation.pop()} />;
}
