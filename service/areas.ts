import { accountArea } from './accounts/area';
import { appArea } from './app/area';
import { arenaArea } from './arenas/area';
import { repeatsArea } from './core/repeats';
import { scheduleArea } from './core/schedule';
import { beginningArea } from './core/seeding';
import { duelArea } from './duels/area';
import { gameArea } from './games/area';
import { leagueArea } from './leagues/area';
import { moneyArea } from './money/area';
import { notificationArea } from './notifications/area';
import { passArea } from './pass/area';
import { practiceArea } from './practice/area';
import { prepArea } from './prep/area';
import { profileArea } from './profile/area';
import { questionArea } from './questions/area';
import { quizathonArea } from './quizathons/area';
import { quizArea } from './quizzes/area';
import { wheelArea } from './wheel/area';

/**
 * Everything the service is made of. A new area is a folder of its own and a line here: its `area.ts`
 * says what it adds and what it remembers, and `core/area.ts` what there is to add. Seeds run in this
 * order.
 */
export const areas = {
  beginning: beginningArea,
  schedule: scheduleArea,
  repeats: repeatsArea,
  app: appArea,
  accounts: accountArea,
  notifications: notificationArea,
  money: moneyArea,
  pass: passArea,
  profile: profileArea,
  wheel: wheelArea,
  quizzes: quizArea,
  duels: duelArea,
  questions: questionArea,
  leagues: leagueArea,
  games: gameArea,
  practice: practiceArea,
  prep: prepArea,
  quizathons: quizathonArea,
  arenas: arenaArea,
};

type Areas = typeof areas;
type Remembering = {
  [Name in keyof Areas]: Areas[Name] extends { state: () => unknown } ? Name : never;
}[keyof Areas];

/** All that the service remembers: the state of each area under the area's name. */
export type World = { [Name in Remembering]: ReturnType<Areas[Name]['state']> };
