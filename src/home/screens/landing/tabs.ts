/*
 * Lists the tabs of the landing with their label, icon and page, and picks the list for a player
 * or a visitor. Order matters, since the landing finds a tab by its index.
 */
import type { IconName } from '@/assets/icons';
import type { ScreenEntry } from '@/core/navigation/screens';
import { profileScreen } from '@/profile/screens';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { HomeController } from '../home/HomeController';

export type Tab = { label: TextKey; icon: IconName; page: ScreenEntry; isForPlayers?: boolean };

/**
 * Home is imported with this module and is there at once; the three entries below fetch their code
 * when loaded.
 */
const home: ScreenEntry = { get: () => HomeController };
const practice: ScreenEntry = {
  load: () =>
    import('../practice/PracticeGamesController').then((page) => page.PracticeGamesController),
};
const prepare: ScreenEntry = {
  load: () => import('../prepare/PrepareController').then((page) => page.PrepareController),
};
const activity: ScreenEntry = {
  load: () => import('../activity/ActivityController').then((page) => page.ActivityController),
};

const all: readonly Tab[] = [
  { label: textKeys.compete, icon: 'emojiEvents', page: home },
  { label: textKeys.practice, icon: 'sportsEsports', page: practice },
  { label: textKeys.prepare, icon: 'school', page: prepare },
  { label: textKeys.activity, icon: 'history', page: activity, isForPlayers: true },
  { label: textKeys.profile, icon: 'person', page: profileScreen },
];

/**
 * Filtered once, so each list keeps its identity between renders. Index 3 is the activity for a
 * player but the profile for a visitor.
 */
const forVisitors = all.filter(({ isForPlayers }) => !isForPlayers);

/** The pages of the landing, from left to right; each is drawn without props, see `useLanding`. */
export const getTabs = (isPlayer: boolean) => (isPlayer ? all : forVisitors);
