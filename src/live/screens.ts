import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';
import type { Id } from '@/core/services/records/common';
import type { LiveQuiz } from './rules/quizRecord';

declare module '@/core/navigation/screens' {
  interface ScreenInputs {
    [routes.prizedQuizLobby]: { mcqId: Id };
    [routes.prizedQuizParticipation]: {
      mcqId: Id;
      /** As the lobby knows it. */
      quiz?: LiveQuiz;
      /** Of a league: the play, its token and the category that the player has chosen. */
      dailySeriesMcqId?: Id;
      participationToken?: string;
      questionCategory?: string;
      isMute?: boolean;
    };
  }
}

const loadParticipation = () =>
  import('./screens/participation/PrizedQuizParticipationController').then(
    (module) => module.PrizedQuizParticipationController,
  );

export const liveScreens: Screens = {
  [routes.prizedQuizLobby]: {
    load: () =>
      import('./screens/lobby/LobbyController').then((module) => {
        // Load the play's code while the player waits: it begins on the second.
        loadParticipation().catch(() => undefined);
        return module.LobbyController;
      }),
  },
  [routes.prizedQuizParticipation]: { load: loadParticipation, isGame: true },
};
