import { ok, refuse } from '../core/answers';
import { signedIn } from '../core/calls';
import { newId } from '../core/ids';
import { id, text } from '../core/readers';
import { iso, second } from '../core/times';
import { dealSheet } from '../quizzes/dealSheet';
import { enterRoom, notRegistered } from '../quizzes/play/room';
import { isLeague, playsIn, type LeagueEntry, type LeaguePlay } from './league';
import { leagueTexts } from './texts';

/** Begins a category of a league. It counts from here on, also when the player leaves it. */
export const openPlay = signedIn.post(
  'v1 user/mcq/daily_series/create',
  { mcqId: id, questionCategory: text },
  (call) => {
    const room = enterRoom({ ...call, quizId: call.body.mcqId });
    if (!room) return notRegistered;
    const { quiz, now, random } = room;
    const entry: LeagueEntry = room.entry;
    const league = isLeague(quiz) ? quiz.league : undefined;
    const category = league?.categories.find((one) => one === call.body.questionCategory);
    if (!league || !category || now < quiz.startsAt || now > quiz.endsAt) {
      return refuse('league_play_not_allowed', leagueTexts.notOpen);
    }
    const plays = playsIn(entry);
    if (plays.length >= league.playsAllowed) {
      return refuse('max_participation_allowed_reached', leagueTexts.noPlaysLeft);
    }
    if (plays.some((play) => play.category === category)) {
      return refuse('category_already_played', leagueTexts.categoryPlayed);
    }
    const play: LeaguePlay = {
      _id: newId(random),
      category,
      startsAt: now + 3 * second,
      ...dealSheet(room, [room.user._id], { count: league.questions, category }),
      askedIndex: 0,
      answers: [],
      lifelines: [],
    };
    entry.leaguePlays = [...plays, play];
    const startDate = iso(play.startsAt);
    return ok({ dailySeriesMcq: { _id: play._id, mcqId: quiz._id, startDate } });
  },
);
