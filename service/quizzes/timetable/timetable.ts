/*
 * Fills the world with the quizzes that the series of all areas call for at the present moment,
 * and removes those that are past. Series and turn settle a quiz's id and times, so no record of
 * handled turns is needed. `keepTimetable` adds what is lacking, lets `clearOut` delete or seal
 * what is over, and notes the span in which further calls have nothing to do.
 */
import type { Moment } from '../../core/area';
import { fingerprint } from '../../core/ids';
import type { Text } from '../../core/records';
import { hour } from '../../core/times';
import { newQuiz } from '../newQuiz';
import { questionSheet } from '../questionSheet';
import type { Quiz } from '../state';
import { describeQuiz } from '../texts';
import { historyIn, sealHistory } from './history';
import type { Series } from './series';
import { themeAt, themes } from './themes';

/**
 * Turns count from the epoch, a midnight UTC. With 30 minutes and an offset of 10, turn 3 starts
 * at 01:40; `turnAt` gives 3 for that time and 2 for any moment just before.
 */
const startOf = ({ every, offset }: Series, turn: number) => turn * every + offset;
/** The latest turn that starts at `time` or before. */
const turnAt = ({ every, offset }: Series, time: number) => Math.floor((time - offset) / every);

/**
 * Depends on name and turn alone, which is how a later run recognises a quiz. Names must therefore
 * differ between series, and renaming one would add its planned quizzes again under new ids.
 */
const idAt = ({ name }: Series, turn: number) => fingerprint(`quiz ${name} ${turn}`).slice(0, 24);

const everything: Text = { en: 'everything under the sun', hi: 'दुनिया भर की बातों' };

/**
 * Titles and pictures turn independently: with two titles and three pictures, a pair returns after
 * six turns.
 */
const topicOf = ({ own }: Series, turn: number) =>
  own
    ? {
        title: own.titles[turn % own.titles.length],
        picture: own.pictures[turn % own.pictures.length],
        subject: everything,
        category: undefined,
      }
    : themeAt(turn);

const quizAt = (series: Series, turn: number): Quiz => {
  const { title, picture, category, subject } = topicOf(series, turn);
  // `level` is taken out because the question sheet needs it too. The rest is spread last below,
  // so a plan can replace defaults such as `kind`.
  const { level, ...plan } = series.plan(turn);
  const startsAt = startOf(series, turn);
  const count = series.questions;
  return newQuiz({
    _id: idAt(series, turn),
    kind: 'general',
    title,
    picture,
    category,
    level,
    description: describeQuiz(count, subject),
    startsAt,
    endsAt: series.lasts && startsAt + series.lasts,
    announcedAt: startsAt - series.announced,
    opensAt: startsAt - (series.opens ?? series.announced),
    ...questionSheet({ count, category, level, turn: Math.floor(turn / themes.length) }),
    isUndealt: count > 0,
    lifelines: { allowed: 3, zelks: plan.fee ? 5 : 0 },
    ...plan,
  });
};

const clearOut = (moment: Moment, planned: Set<string>) => {
  const { byId, entries } = moment.world.quizzes;
  // Quizzes that ended within the past hour are left alone, planned or not.
  const over = [...byId.values()].filter(({ endsAt }) => endsAt < moment.now - hour);
  const history = historyIn(moment, over);
  const kept = new Set([...planned, ...history.map(({ _id }) => _id)]);
  for (const { _id } of over) {
    if (kept.has(_id)) continue;
    byId.delete(_id);
    entries.delete(_id);
  }
  // A quiz still planned stays unsealed, even if it belongs to the history; a run after it leaves
  // the plan seals it.
  sealHistory(
    moment,
    history.filter(({ _id }) => !planned.has(_id)),
  );
};

/**
 * Sees to it that every quiz which should be in the lists is there, and that old ones go. It looks
 * at the present time alone: after a night without the service there is nothing to catch up with.
 */
export const keepTimetable = (moment: Moment) => {
  const { world, now } = moment;
  const { timetable, byId } = world.quizzes;
  // `from` matters when the clock is moved back: the noted span then no longer holds, and the work
  // is done anew.
  if (!timetable || (timetable.from <= now && now < timetable.till)) return;
  const allSeries = moment.areas.flatMap(({ series = [] }) => series);
  const planned = new Set<string>();
  for (const series of allSeries) {
    const last = turnAt(series, now + series.announced);
    // Begins with the turn at or just before `now - kept`, so the window reaches back at least
    // that far.
    for (let turn = turnAt(series, now - series.kept); turn <= last; turn += 1) {
      const id = idAt(series, turn);
      planned.add(id);
      // A quiz that exists is never rebuilt, so its entries and announced details stay valid.
      if (!byId.has(id)) byId.set(id, quizAt(series, turn));
    }
  }
  clearOut(moment, planned);
  // At 09:00 the free series, announced 36 minutes ahead, is filled up to 09:36; its next quiz, at
  // 09:39, is due at 09:03. The earliest such time of all series ends the span.
  const nextNews = allSeries.map((series) => {
    const next = turnAt(series, now + series.announced) + 1;
    return startOf(series, next) - series.announced;
  });
  world.quizzes.timetable = { from: now, till: Math.min(...nextNews) };
};
