/*
 * Shows the community banner once storage has said that it was not seen and the remote config
 * holds a link that is more than blanks.
 */
import { useEffect, useState } from 'react';
import { remoteConfig, useRemoteConfig } from '@/core/services/remoteConfig';
import { storageService } from '@/core/services/storage';
import { ProPassWhatsAppCommunityUI } from './ProPassWhatsAppCommunityUI';

/** The invitation to the members' community, unless the player has closed it once. */
export function CommunityInvitation() {
  // Counts as seen until storage has answered, so the banner does not flash up for players who
  // closed it.
  const [isSeen, setIsSeen] = useState(true);
  useEffect(() => {
    void storageService
      .getDataFromUserActionBasedInfo('hasUserSeenWhatsAppCommunityFeature', false)
      .then(setIsSeen);
  }, []);
  const groupLink = useRemoteConfig(() => remoteConfig.getString('waCommunityInviteLink'));
  if (isSeen || !groupLink.trim()) return null;
  return <ProPassWhatsAppCommunityUI groupLink={groupLink} close={() => setIsSeen(true)} />;
}
