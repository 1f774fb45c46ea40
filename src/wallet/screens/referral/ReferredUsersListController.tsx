/*
 * Connects the list of referred friends to its screen: usePages fetches them from the referral
 * service and the result is handed on whole.
 */
import { usePages } from '@/core/kit/usePages';
import { navigation } from '@/core/navigation/navigation';
import { referralService } from '../../services/referralService';
import { ReferredUserListUI } from './ReferredUserListUI';

/** The friends who have come with the player's code. */
export function ReferredUsersListController() {
  const users = usePages({
    key: 'referredUsers',
    // The page number is passed through, so scrolling on brings the next 25.
    load: (page) => referralService.getReferralsList(page, 25),
  });
  return <ReferredUserListUI users={users} onBackPress={() => navigation.pop()} />;
}
