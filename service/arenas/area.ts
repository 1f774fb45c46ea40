import type { AreaWith } from '../core/area';
import { dropDraft } from './arena';
import { closeArena } from './cancelArena';
import { keepArenasOpen, startHosted } from './company';
import { arenaKind } from './kind';
import { welcome } from './registrants';
import { arenaCalls } from './routes';
import { emptyArenas } from './state';

export const arenaArea: AreaWith<typeof emptyArenas> = {
  state: emptyArenas,
  calls: arenaCalls,
  quizKinds: { arena: arenaKind },
  jobs: { dropDraft, closeArena, startHosted },
  upkeep: keepArenasOpen,
  hears: { quizJoined: welcome },
};
