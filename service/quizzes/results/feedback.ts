/*
 * Collects a player's stars and comment on a quiz and shows them again. The feedback lives on the
 * player's entry in that quiz, and the fixed aspects give the form, the order of the ratings and
 * the length passed for the list.
 */
import { ok, refuse } from '../../core/answers';
import { signedIn } from '../../core/calls';
import { id, list, optional, record, text, whole } from '../../core/readers';
import { entriesOf, entryOf } from '../entries';
import { kindOf } from '../kinds';
import { quizTexts } from '../texts';

const aspects = [
  { _id: 'feedbac00000000000000001', title: quizTexts.questions },
  { _id: 'feedbac00000000000000002', title: quizTexts.difficulty },
  { _id: 'feedbac00000000000000003', title: quizTexts.prizes },
];

const form = signedIn.get('v1 user/feedback/flow/info/get', {}, ({ language }) =>
  ok({ categories: aspects.map(({ _id, title }) => ({ _id, title: title[language] })) }),
);

const given = signedIn.get(
  'v1 user/feedback/flow/edetails/get',
  { fid: id },
  ({ world, user, query, language }) => {
    const feedback = entryOf(world, query.fid, user._id)?.feedback;
    if (!feedback) return refuse('not_found');
    const { overallRating, comment, categories } = feedback;
    // Goes through the aspects, not the stored ratings, so each aspect appears. One that was not
    // rated shows 0, which cannot be confused with a given rating, as those start at 1.
    const ratings = aspects.map(({ _id, title }) => ({
      _id,
      title: title[language],
      rating: categories.find((one) => one._id === _id)?.rating ?? 0,
    }));
    return ok({ overallRating, ratings, comment });
  },
);

const stars = whole(1, 5);

const give = signedIn.post(
  'v1 user/feedback/flow/add/new',
  {
    flowId: id,
    overallRating: stars,
    categories: list(record({ _id: id, rating: stars }), aspects.length),
    comment: optional(text),
  },
  (call) => {
    const { flowId, ...feedback } = call.body;
    const quiz = call.world.quizzes.byId.get(flowId);
    const entry = entryOf(call.world, flowId, call.user._id);
    const plays = quiz && entry ? kindOf(call, quiz).playsOf(entry) : [];
    // `every` is true for an empty list, so an unknown quiz or one without plays is refused as
    // well.
    if (!entry || plays.every(({ answers }) => answers.length === 0)) {
      return refuse('not_participated');
    }
    // The first word stands: the app shows it from then on and offers no change.
    if (!entry.feedback) {
      // The list is replaced by a new one with a copy of this entry; the entry object in hand
      // stays without feedback.
      const entries = entriesOf(call.world, flowId);
      const told = entries.map((one) => (one === entry ? { ...entry, feedback } : one));
      call.world.quizzes.entries.set(flowId, told);
    }
    return ok();
  },
);

export const feedbackCalls = [form, given, give];
