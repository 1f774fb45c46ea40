/** @jest-environment node */
import {
  appendFileSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { areas, type World } from '../areas';
import { isSealed, seal } from './seal';
import { emptyWorld } from './seeding';
import { openWorldFile } from './worldFile';

let folder: string;
let path: string;
let world: World;
let file: ReturnType<typeof open>;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'vornelle-file-'));
  path = join(folder, 'world.json');
  world = emptyWorld(areas);
  file = open();
});
afterEach(() => {
  file.close();
  rmSync(folder, { recursive: true });
});

/**
 * `read` and `save` catch their own errors and only log them. Throwing from the log turns a
 * damaged file or a failed save into a failed test.
 */
const open = () =>
  openWorldFile(path, (line) => {
    throw new Error(line);
  });
/** What a service would find that starts now. */
const readBack = () => {
  // A second reader with notes of its own, so nothing that `file` remembers can make up for what
  // is missing on disk.
  const found = open().read(emptyWorld(areas));
  if (!found) throw new Error('no world');
  return found;
};
/**
 * `toEqual` takes two maps as equal whatever the order of their entries, so the order is compared
 * through this list of keys.
 */
const online = ({ duels }: World) => [...duels.online.keys()];

test('after every change the file holds the world as it is, in its order', () => {
  const { characters, online: players } = world.duels;
  // The changes build on each other. The players go from a, b, c, d to a, c, d, then to c, d, a,
  // then to d, a, b.
  const changes: (() => unknown)[] = [
    () => undefined,
    () => ['a', 'b', 'c', 'd'].forEach((id) => players.set(id, true)),
    () => players.delete('b'),
    // Taken out and put in again within one call: from then on it stands last.
    () => players.delete('a') && players.set('a', true),
    () => players.set('b', true) && players.delete('c'),
    () => (world.duels.online = new Map([['d', true]])),
    () => characters.set('a', 'owl') && characters.set('a', 'fox'),
    () => (world.quizzes.timetable = { from: 1, till: 2 }),
    () => (world.quizzes.timetable = undefined),
    () => world.quizzes.people.push('a'),
    () => players.clear(),
  ];
  for (const change of changes) {
    change();
    file.save(world);
    expect(readBack()).toEqual(world);
    expect(online(readBack())).toEqual(online(world));
  }
});

const quiz = (letters: number) => ({
  _id: 'q',
  authorId: 'a',
  title: 'x'.repeat(letters),
  description: '',
  seconds: 60,
  questions: [],
  category: 'trivia' as const,
});

test('a change costs what has changed, however large the world is, also after a restart', () => {
  // Three titles of 2 ** 21 letters make a world of over six million characters, against which the
  // small changes below are measured.
  for (const id of ['1', '2', '3']) world.practice.written.set(id, seal(quiz(2 ** 21)));
  file.save(world);
  for (let start = 1; start <= 2; start += 1) {
    const { size, ino } = statSync(path);
    world.duels.online.set(`player ${start}`, true);
    file.save(world);
    expect(statSync(path).size - size).toBeLessThan(200);
    // A file begun anew is renamed over the old one and would have another inode. The same number
    // shows that the line was appended.
    expect(statSync(path).ino).toBe(ino);
    file.close();
    file = open();
    // Reading also fills the notes that `close` has emptied. Without them the save of the second
    // turn would write the whole world again.
    world = file.read(emptyWorld(areas)) ?? world;
    expect([...world.practice.written.values()].every(isSealed)).toBe(true);
  }
  // What was replaced does not fill the file for ever.
  for (let turn = 0; turn < 9; turn += 1) {
    // Each title is one letter longer than the last, so each turn is a change of about 2 MiB.
    // Without a new beginning the file would hold twelve such titles, about 24 MiB, which is over
    // the limit below.
    world.practice.written.set('1', seal(quiz(2 ** 21 + turn)));
    file.save(world);
  }
  expect(statSync(path).size).toBeLessThan(20 * 2 ** 20);
  expect(readBack()).toEqual(world);
});

test('a line that was cut short is nobody’s loss, and harms none that follow', () => {
  world.duels.online.set('a', true);
  file.save(world);
  // Ends in the middle of `true`, so `JSON.parse` fails on it. `read` then keeps what came before
  // and leaves the notes empty, and the next save begins the file anew, which is why the broken
  // text is gone at the end.
  appendFileSync(path, '\n{"duels":{"online":{"byId":[["b",tr');
  file.close();
  file = open();
  world = file.read(emptyWorld(areas)) ?? world;
  expect(online(world)).toEqual(['a']);
  world.duels.online.set('c', true);
  file.save(world);
  expect(online(readBack())).toEqual(['a', 'c']);
  expect(readFileSync(path, 'utf8')).not.toContain('["b",tr');
});

test('no line has to hold all records of a collection, and all come back in their order', () => {
  for (let at = 0; at < 250; at += 1) world.duels.online.set(`player ${at}`, true);
  file.save(world);
  const lines = readFileSync(path, 'utf8').split('\n');
  // The 250 records are spread over three lines. `takeRecords` clears a collection when a line has
  // no `gone`, so the lines after the first need one, or only the last players would come back.
  expect(lines.filter((line) => line.includes('"player '))).toHaveLength(3);
  expect(online(readBack())).toEqual(online(world));
});

test.each([
  [
    'everything in one line',
    '{"beginning":{"world":"empty","seeded":["x"]},"duels":{"online":{"byId":[["a",true]]}}}',
  ],
  ['nothing of its beginning', '{"duels":{"online":{"byId":[["a",true]]}}}'],
])('a file of an earlier version, with %s, is still read', (_, line) => {
  // A first line that starts with `{` is taken as the whole world instead of a count, and the
  // second as a change. Its empty `gone` still counts as given, so b joins a instead of replacing
  // it.
  writeFileSync(path, `${line}\n{"duels":{"online":{"byId":[["b",true]],"gone":[]}}}`);
  expect(online(readBack())).toEqual(['a', 'b']);
});
