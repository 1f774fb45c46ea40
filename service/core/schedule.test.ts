/*
 * Checks in which order late jobs run, with a clock that the test moves by hand and jobs that
 * write into `ran`. Four jobs are set, the clock jumps to 29, and a single `enter` has to catch
 * up. One job sets another and one throws, and neither may keep the rest from running.
 */
import { areas } from '../areas';
import { momentIn } from '../testing/momentIn';
import type { Area, Moment } from './area';
import { createScheduler, later } from './schedule';
import { emptyWorld } from './seeding';

test('what is due runs in order, each at its own time, with what it sets itself', () => {
  // The bells have no state, but the list of jobs is itself part of the world, so the real areas
  // give theirs.
  const world = emptyWorld(areas);
  let clock = 0;
  const ran: string[] = [];
  const note = (moment: Moment, about: string) => ran.push(`${about} at ${moment.now}`);
  const bells: Area = {
    jobs: {
      ring: note,
      // Its moment says 10, not 29, so the second ring is set for 15: already due, and run by the
      // same `enter`, after the job at 12.
      ringTwice: (moment, about) => {
        note(moment, about);
        later(moment, moment.now + 5, 'ring', `${about} again`);
      },
      fail: () => {
        throw new Error('a fault');
      },
    },
  };
  const momentAt = (now: number) => momentIn(world, now, { areas: [bells] });
  const scheduler = createScheduler({
    world,
    areas: [bells],
    now: () => clock,
    momentAt,
    afterwards: () => undefined,
    log: () => ran.push('a line in the log'),
  });
  // Set first but due last, so the list must be sorted by time; the two jobs at 10 keep the order
  // in which they were set.
  later(momentAt(0), 30, 'ring', 'last');
  later(momentAt(0), 10, 'ringTwice', 'first');
  later(momentAt(0), 10, 'fail', '');
  later(momentAt(0), 12, 'ring', 'second');
  clock = 29;
  scheduler.enter();
  expect(ran).toEqual(['first at 10', 'a line in the log', 'second at 12', 'first again at 15']);
  // The job at 30 is still waiting, as the clock stands at 29.
  expect(world.schedule.jobs).toHaveLength(1);
});
