/*
 * Joins the screen tables of the feature folders and the splash screen into one record keyed by
 * route name, and looks entries up in it. The record is built once, when the module loads. If two
 * folders gave the same name, the one spread later would win without a word.
 */
import { accountsScreens } from '@/accounts/screens';
import { arenasScreens } from '@/arenas/screens';
import { routes, type RouteName } from '@/core/config/routes';
import type { ScreenEntry, Screens } from '@/core/navigation/screens';
import { duelsScreens } from '@/duels/screens';
import { gamesScreens } from '@/games/screens';
import { homeScreens } from '@/home/screens';
import { liveScreens } from '@/live/screens';
import { passScreens } from '@/pass/screens';
import { practiceScreens } from '@/practice/screens';
import { prepScreens } from '@/prep/screens';
import { prizedScreens } from '@/prized/screens';
import { profileScreens } from '@/profile/screens';
import { quizathonsScreens } from '@/quizathons/screens';
import { walletScreens } from '@/wallet/screens';
import { Splash } from './Splash';

/** The screens of all folders. */
const screens: Screens = {
  [routes.splash]: { get: () => Splash },
  ...accountsScreens,
  ...arenasScreens,
  ...gamesScreens,
  ...prepScreens,
  ...duelsScreens,
  ...homeScreens,
  ...liveScreens,
  ...passScreens,
  ...practiceScreens,
  ...prizedScreens,
  ...profileScreens,
  ...quizathonsScreens,
  ...walletScreens,
};

/**
 * Throws instead of returning undefined, so a route that was added without a screen is reported by
 * its name at the first lookup.
 */
export function getScreen(name: RouteName): ScreenEntry {
  const screen = screens[name];
  if (!screen) throw new Error(`No folder has the screen ${name}: see its screens.ts.`);
  return screen;
}
