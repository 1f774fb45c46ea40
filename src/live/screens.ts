import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

const loadParticipation = () =>
  import('./screens/participation/PrizedQuizParticipationController').then(
    (module) => module.PrizedQuizParticipationController,
  );

export const liveScreens: Screens = {
  [routes.prizedQuizLobby]: {
    load: () =>
      import('./screens/lobby/LobbyController').then((module) => {
        // The play begins on the second: its code is read while the player waits.
        loadParticipation().catch(() => undefined);
        return module.LobbyController;
      }),
  },
  [routes.prizedQuizParticipation]: { load: loadParticipation, isGame: true },
};
