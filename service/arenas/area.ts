import type { Area } from '../core/area';
import { dropDraft } from './arena';
import { closeArena } from './cancelArena';
import { keepArenasOpen, startHosted } from './company';
import { welcome } from './registrants';
import { arenaCalls } from './routes';

export const arenaArea: Area = {
  calls: arenaCalls,
  jobs: { dropDraft, closeArena, startHosted },
  upkeep: keepArenasOpen,
  hears: { quizJoined: welcome },
};
