import { areas, emptyWorld, type World, type WorldName } from '../areas';
import type { Settings } from './area';
import { seededRandom } from './ids';
import { nobodyOutside } from './outside';

/** A world as it begins. The same name always gives the same people with the same ids. */
export const newWorld = (name: WorldName, settings: Settings): World => {
  const world = emptyWorld();
  if (name === 'empty') return world;
  const random = seededRandom(name);
  const moment = { world, now: Date.now(), random, outside: nobodyOutside, settings, areas };
  for (const { seed } of areas) seed?.(moment);
  return world;
};
