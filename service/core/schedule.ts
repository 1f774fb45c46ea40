import type { World } from '../areas';
import type { Area, AreaWith, Moment } from './area';
import { describe } from './describe';

type Job = { at: number; name: string; about: string };

const emptySchedule = () => ({
  /** By time; jobs of one time in the order in which they were set. */
  jobs: [] as Job[],
  clock: {
    /** How far a test has moved the service's clock. */
    offset: 0,
    /** Since when it stands still, by the machine's. */
    stoppedAt: undefined as number | undefined,
  },
});

export const scheduleArea: AreaWith<typeof emptySchedule> = { state: emptySchedule };

/** Sets a job of one of the areas. It is kept with the world, so a restart does not lose it. */
export const later = (moment: Moment, at: number, name: string, about: string) => {
  const { jobs } = moment.world.schedule;
  if (!moment.areas.some((area) => area.jobs?.[name]))
    throw new Error(`Nobody does the job ${name}`);
  let place = jobs.length;
  while (place > 0 && jobs[place - 1].at > at) place -= 1;
  jobs.splice(place, 0, { at, name, about });
};

/** Whether the job is set already, for what must happen once. */
export const isPlanned = ({ world }: Moment, name: string, about: string) =>
  world.schedule.jobs.some((job) => job.name === name && job.about === about);

const longestWait = 2 ** 31 - 1;

type SchedulerOptions = {
  world: World;
  areas: Area[];
  now: () => number;
  momentAt: (time: number) => Moment;
  /** Called whenever something may have changed the world. */
  afterwards: () => void;
  log: (line: string) => void;
};

/** Runs jobs at their time, and lets everything else in only when what was due before has run. */
export const createScheduler = (options: SchedulerOptions) => {
  const { world, areas, now, momentAt, afterwards, log } = options;
  const known = new Map(areas.flatMap((area) => Object.entries(area.jobs ?? {})));
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isStopped = false;

  /** A job's moment is the time for which it was set, however late the service gets to it. */
  const run = ({ at, name, about }: Job) => {
    try {
      known.get(name)?.(momentAt(at), about);
    } catch (error) {
      log(`The job ${name} failed. ${describe(error)}`);
    }
  };

  const keepUp = ({ upkeep }: Area, moment: Moment) => {
    try {
      upkeep?.(moment);
    } catch (error) {
      log(`The upkeep of an area failed. ${describe(error)}`);
    }
  };

  const enter = () => {
    while (world.schedule.jobs.length > 0 && world.schedule.jobs[0].at <= now()) {
      const [job] = world.schedule.jobs.splice(0, 1);
      run(job);
    }
    const moment = momentAt(now());
    for (const area of areas) keepUp(area, moment);
    return moment;
  };

  const leave = () => {
    clearTimeout(timer);
    if (isStopped) return;
    afterwards();
    const [next] = world.schedule.jobs;
    if (next) timer = setTimeout(wake, Math.min(Math.max(next.at - now(), 0), longestWait));
  };

  const wake = () => {
    enter();
    leave();
  };

  const stop = () => {
    isStopped = true;
    clearTimeout(timer);
  };

  return { enter, leave, stop };
};
