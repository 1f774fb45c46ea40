import type { World } from '../areas';
import type { Area, AreaWith, Settings } from './area';
import { describe } from './describe';
import { seededRandom } from './ids';
import { nobodyOutside } from './outside';
import type { Collections } from './savable';

/** The worlds to begin with. Only `everyday` has seeds. */
export const worldNames = ['everyday', 'empty'] as const;
export type WorldName = (typeof worldNames)[number];

const emptyBeginning = () => ({
  world: 'empty' as WorldName,
  /** The areas that have had their seeds. */
  seeded: [] as string[],
});

export const beginningArea: AreaWith<typeof emptyBeginning> = { state: emptyBeginning };

export type Areas = Record<string, Area & { state?: () => Collections }>;

export const emptyWorld = (areas: Areas) =>
  Object.fromEntries(
    Object.entries(areas).flatMap(([name, { state }]) => (state ? [[name, state()]] : [])),
  ) as World;

/**
 * Gives every area its seeds, once: a new world all of them, and one that was saved earlier those of
 * areas that are new. An area always begins with the same ids, whatever stands around it.
 */
export const seedAreas = (world: World, areas: Areas, settings: Settings) => {
  const { world: name, seeded } = world.beginning;
  if (name === 'empty') return;
  const now = Date.now() + world.schedule.clock.offset;
  const common = { world, now, present: () => now, outside: nobodyOutside, settings };
  for (const [area, { seed }] of Object.entries(areas)) {
    if (seeded.includes(area)) continue;
    seeded.push(area);
    const random = seededRandom(`${name} ${area}`);
    try {
      seed?.({ ...common, random, areas: Object.values(areas) });
    } catch (error) {
      // In an old world, somebody whom they count on may have gone.
      settings.log(`The seeds of ${area} did not take. ${describe(error)}`);
    }
  }
};

export const newWorld = (name: WorldName, areas: Areas, settings: Settings): World => {
  const world = emptyWorld(areas);
  world.beginning.world = name;
  seedAreas(world, areas, settings);
  return world;
};
