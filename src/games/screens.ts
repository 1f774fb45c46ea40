import { routes } from '@/core/config/routes';
import type { Screens } from '@/core/navigation/screens';

export const gamesScreens: Screens = {
  [routes.guessTheLogoLevelSelection]: {
    load: () => import('./screens/guessTheLogo').then((module) => module.LevelSelectionController),
  },
  [routes.guessTheLogoGrid]: {
    load: () => import('./screens/guessTheLogo').then((module) => module.GtlLogoGridController),
  },
  [routes.guessTheCountryLevelSelection]: {
    load: () =>
      import('./screens/guessTheCountry').then((module) => module.GtcLevelSelectionController),
  },
  [routes.guessTheCountryGrid]: {
    load: () =>
      import('./screens/guessTheCountry').then((module) => module.GtcCountryGridController),
  },
  [routes.guessTheMovieLevelSelection]: {
    load: () =>
      import('./screens/guessTheMovie').then((module) => module.GtmLevelSelectionController),
  },
  [routes.guessTheMovieGrid]: {
    load: () => import('./screens/guessTheMovie').then((module) => module.GtmMovieGridController),
  },
  [routes.guessTheSynonymLevelSelection]: {
    load: () => import('./screens/synonyms').then((module) => module.GtsLevelSelectionController),
  },
  [routes.guessTheSynonymGrid]: {
    load: () => import('./screens/synonyms').then((module) => module.GtsSynonymGridController),
  },
  [routes.guessTheAntonymLevelSelection]: {
    load: () => import('./screens/antonyms').then((module) => module.GtaLevelSelectionController),
  },
  [routes.guessTheAntonymGrid]: {
    load: () => import('./screens/antonyms').then((module) => module.GtaAntonymGridController),
  },
  [routes.trueAndFalseLevelSelection]: {
    load: () => import('./screens/trueOrFalse').then((module) => module.TfLevelSelectionController),
  },
};
