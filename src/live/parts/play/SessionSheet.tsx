import { socketEvents } from '@/core/config/socketEvents';
import type { Session } from '../../services/session';
import { PrizedQuizSingleDeviceParticipationInfoBottomSheet } from '../PrizedQuizSingleDeviceParticipationInfoBottomSheet';

type Props = { session: Session; leave: () => void; goOnHere: () => void };

/** Asks on which device the player wants to go on, or says that they have gone on elsewhere. */
export function SessionSheet({ session, leave, goOnHere }: Props) {
  if (session.phase === 'alone') return null;
  const { vornelle_another_session_active: other, vornelle_end_active_session: ended } =
    socketEvents.prized;
  return (
    <PrizedQuizSingleDeviceParticipationInfoBottomSheet
      key={session.phase}
      event={session.phase === 'ended' ? ended : other}
      closeBottomSheetCallback={leave}
      participateOnNewDeviceCallback={goOnHere}
    />
  );
}
