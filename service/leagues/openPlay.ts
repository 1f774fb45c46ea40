/*
 * Opens one play of a league for a registered player. The checks go from the league to the player:
 * is it running, is there time for a whole play, is this a repeated request, are plays left, is
 * the category new. Only then are questions dealt and the play stored in the player's entry, where
 * later requests find it by its id.
 */
import { ok, refuse } from '../core/answers';
import { signedIn } from '../core/calls';
import { newId } from '../core/ids';
import { id, text } from '../core/readers';
import { iso } from '../core/times';
import { dealSheet } from '../quizzes/dealSheet';
import { enterRoom, notRegistered } from '../quizzes/play/room';
import {
  isLeague,
  lastStart,
  playLead,
  playsIn,
  type League,
  type LeagueEntry,
  type LeaguePlay,
} from './league';
import { leagueTexts } from './texts';

const showPlay = ({ _id: mcqId }: League, { _id, startsAt }: LeaguePlay) =>
  ok({ dailySeriesMcq: { _id, mcqId, startDate: iso(startsAt) } });

/** Begins a category of a league. It counts from here on, also when the player leaves it. */
export const openPlay = signedIn.post(
  'v1 user/mcq/daily_series/create',
  { mcqId: id, questionCategory: text },
  (call) => {
    const { body } = call;
    const room = enterRoom({ ...call, quizId: body.mcqId });
    if (!room) return notRegistered;
    const { quiz, now, random } = room;
    const entry: LeagueEntry = room.entry;
    const isOpen = isLeague(quiz) && quiz.startsAt <= now && now <= quiz.endsAt;
    // The body holds any text, so the category is taken from the league's own list, which also
    // gives it its type.
    const category = isOpen && quiz.league.categories.find((one) => one === body.questionCategory);
    if (!isOpen || !category) return refuse('league_play_not_allowed', leagueTexts.notOpen);
    if (now > lastStart(quiz)) return refuse('league_play_not_allowed', leagueTexts.endsTooSoon);
    const { league } = quiz;
    const plays = playsIn(entry);
    // Who never heard of it may come back long after the answer is forgotten.
    const { requestKey } = call;
    // Plays opened without a key have `requestKey` undefined. Without the first test, a request
    // that has no key would match one of those. The lookup stands before the limit, or a repeat of
    // the last play would be refused.
    const known = requestKey && plays.find((play) => play.requestKey === requestKey);
    if (known) return showPlay(quiz, known);
    if (plays.length >= league.playsAllowed) {
      return refuse('max_participation_allowed_reached', leagueTexts.noPlaysLeft);
    }
    if (plays.some((play) => play.category === category)) {
      return refuse('category_already_played', leagueTexts.categoryPlayed);
    }
    const play: LeaguePlay = {
      _id: newId(random),
      category,
      startsAt: now + playLead,
      ...dealSheet(room, [room.user._id], { count: league.questions, category }),
      askedIndex: 0,
      requestKey,
      answers: [],
      lifelines: [],
    };
    // `playsIn` hands out a fresh empty array for a first play, so pushing to it would lose the
    // play.
    entry.leaguePlays = [...plays, play];
    return showPlay(quiz, play);
  },
);
