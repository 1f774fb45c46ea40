import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { families, type GameType } from './families';
import { readLevels, type GameLevel } from './readLevels';

const library = new Map<GameType, GameLevel[]>();
const slipsOf = new Map<GameType, string[]>();

for (const family of families) {
  const path = join(__dirname, 'levels', family.file);
  const { levels, slips } = readLevels(family, readFileSync(path, 'utf8'));
  library.set(family.type, levels);
  slipsOf.set(family.type, slips);
}

/** From level 1 on, without gaps. */
export const levelsOf = (type: GameType): GameLevel[] => library.get(type) ?? [];

/** What could not be read, in words for whoever wrote it. */
export const slips = [...slipsOf.values()].flat();
