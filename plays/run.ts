// Plays by machine what players do, on lines that lose things: see `roads/`.
//   npm run plays                       a handful of each road
//   npm run plays money 1-2000          many of one road
//   npm run plays exam wild 17          one play, with its whole story
import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { lines, type LineName } from './line';
import { openTheatre, type Outcome } from './play';
import { roads, type RoadName } from './roads';

type Play = { road: RoadName; line: LineName; seed: number };
type Played = Play & Outcome;

const HANDFUL = [1, 3];
/** With fewer plays, reading the app takes longer than playing. */
const FOR_ONE = 40;

const words = process.argv.slice(2);
const named = <Name extends string>(all: object) => {
  const names = Object.keys(all) as Name[];
  const wanted = names.filter((name) => words.includes(name));
  return wanted.length > 0 ? wanted : names;
};
const range = words.find((word) => /^\d/.test(word));
const [first, last = first] = range?.split('-').map(Number) ?? HANDFUL;

const seeds = Array.from({ length: last - first + 1 }, (_, at) => first + at);
const plays: Play[] = named<RoadName>(roads).flatMap((road) =>
  named<LineName>(lines).flatMap((line) => seeds.map((seed) => ({ road, line, seed }))),
);

/** Plays every so many-th, in a process of its own. */
async function playPart([part, parts]: number[]) {
  const theatre = await openTheatre();
  for (const play of plays.filter((_, at) => at % parts === part)) {
    const { faults, story } = await theatre.play(roads[play.road], play.line, play.seed);
    const isTold = faults.length > 0 || plays.length === 1;
    process.send?.({ ...play, faults, story: isTold ? story : [] } satisfies Played);
  }
  await theatre.close();
  process.disconnect();
}

function playAll(): Promise<Played[]> {
  const parts = Math.min(Math.ceil(plays.length / FOR_ONE), availableParallelism());
  const played: Played[] = [];
  const ends = Array.from({ length: parts }, (_, part) => {
    const child = fork(__filename, words, { env: { ...process.env, PLAYS: `${part}/${parts}` } });
    child.on('message', (outcome) => void played.push(outcome as Played));
    return new Promise((resolve) => child.on('close', resolve));
  });
  return Promise.all(ends).then(() => played);
}

const nameOf = ({ road, line, seed }: Play) => `${road} ${line} ${seed}`;

/** The same fault of many plays is told once. */
function tellFaults(failed: Played[]) {
  const kinds = new Map<string, Played[]>();
  for (const play of failed) {
    const kind = play.faults[0].split('\n')[0].replace(/\d+/g, '#');
    kinds.set(kind, [...(kinds.get(kind) ?? []), play]);
  }
  for (const [kind, those] of kinds) {
    const examples = those.slice(0, 5).map(nameOf).join(', ');
    console.log(`${those.length} × ${kind}\n    ${examples}`);
  }
}

async function main() {
  if (process.env.PLAYS) return playPart(process.env.PLAYS.split('/').map(Number));
  const played = await playAll();
  const failed = played.filter(({ faults }) => faults.length > 0);
  const lost = plays.length - played.length;
  const told = plays.length === 1 ? played[0] : failed[0];
  if (told) console.log(`${nameOf(told)}\n${told.story.join('\n')}\n`);
  tellFaults(failed);
  if (lost > 0) console.log(`${lost} plays have no end.`);
  console.log(`${played.length - failed.length} passed, ${failed.length + lost} failed`);
  process.exitCode = failed.length + lost > 0 ? 1 : 0;
}

void main();
