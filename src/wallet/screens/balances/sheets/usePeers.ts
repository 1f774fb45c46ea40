import { useEffect, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useLoaded } from '@/core/kit/useLoaded';
import { useLifetime } from '@/core/kit/useLifetime';
import { analytics } from '@/core/services/analytics';
import { zelkService } from '../../../services/zelkService';

const PEERS = 8;
/** How long the player pauses before a search begins, in ms. */
const PAUSE = 500;

function search(text: string) {
  analytics.trackEvent(
    mixpanelEvents.balancesAndHistory.BALANCES_AND_HISTORY_TRANSFER_ZELKS_SEARCH_PEER,
    { flow: routes.balancesAndHistory },
  );
  return zelkService.getSearchedRecentConnectionsResult(text, 1, PEERS, 'user');
}

/** Players to give Zelks to: recent contacts, or those whom a search by name finds. */
export function usePeers() {
  const { after } = useLifetime();
  const [text, setText] = useState('');
  const [asked, setAsked] = useState('');
  useEffect(() => (text.trim() ? after(PAUSE, () => setAsked(text)) : undefined), [after, text]);
  const { value, phase, reload } = useLoaded({
    key: `peers ${asked}`,
    load: () => (asked ? search(asked) : zelkService.getRecentlyContactedUsers(1, PEERS, 'user')),
  });
  const isWaiting = text.trim() !== '' && text !== asked;
  return {
    text,
    // Whoever has deleted their account may have no name left, and can get nothing.
    peers: isWaiting ? undefined : value?.filter(({ name }) => name),
    phase: isWaiting ? ('loading' as const) : phase,
    reload,

    type(next: string) {
      setText(next);
      if (!next.trim()) setAsked('');
    },
  };
}

export type Peers = ReturnType<typeof usePeers>;
