/*
 * Starts one play of a league category for a registered player. The checks run from the league and
 * its end, through the number of plays used, to the category itself, and the first that fails
 * decides the refusal. Only after them is a play with its own questions stored on the entry.
 */
import { ok, refuse, type Answer } from '../../core/answers';
import { newId } from '../../core/ids';
import { iso, second } from '../../core/times';
import { questionSheet } from '../questionSheet';
import type { LeaguePlay } from '../state';
import { quizTexts } from '../texts';
import type { Room } from './room';

const questionCount = 5;

/** Begins a category of a league. It counts from here on, also when the player leaves it. */
export const openLeaguePlay = (room: Room, wanted: string): Answer => {
  const { quiz, entry, now, random } = room;
  const { league } = quiz;
  const category = league?.categories.find((one) => one === wanted);
  if (!league || !category || now > quiz.endsAt) return refuse('league_play_not_allowed');
  const plays = entry.leaguePlays ?? [];
  // Checked before the category, so a player with no plays left hears that, even when asking for a
  // category already played.
  if (plays.length >= league.playsAllowed) {
    return refuse('max_participation_allowed_reached', quizTexts.noPlaysLeft);
  }
  if (plays.some((play) => play.category === category)) {
    return refuse('category_already_played', quizTexts.categoryPlayed);
  }
  const turn = Math.floor(random() * 1000);
  const play: LeaguePlay = {
    _id: newId(random),
    category,
    startsAt: now + 3 * second,
    ...questionSheet({ count: questionCount, category, turn }),
    askedIndex: 0,
    answers: [],
    lifelines: [],
  };
  entry.leaguePlays = [...plays, play];
  const startDate = iso(play.startsAt);
  return ok({ dailySeriesMcq: { _id: play._id, mcqId: quiz._id, startDate } });
};
