import { useEffect } from 'react';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { mcqSocketService } from '../../services/mcqSocketService';

/** Puts the play in the lobby's place. The open connection goes with it. */
export function useHandOver(mcqId: string) {
  const { key } = useRoute();
  useEffect(
    () => () => {
      // On every other way out of the lobby the connection ends.
      const { name } = navigation.getCurrentRoute();
      if (name !== routes.prizedQuizParticipation) mcqSocketService.disconnectSocket({ mcqId });
    },
    [mcqId],
  );
  return function navigateToParticipation() {
    // The player may be buying something: what lies over the lobby goes too.
    const all = navigation.getRoutes();
    navigation.pop(all.length - 1 - all.findIndex((route) => route.key === key));
    navigation.replace(routes.prizedQuizParticipation, { data: { mcqId } });
  };
}
