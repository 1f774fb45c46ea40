/*
 * Lets signed-in players write quizzes of their own and publish them. `create` checks the
 * questions, turns uploads into media with addresses, gives questions and options their ids and
 * stores the quiz without a publishing time. `publish` later sets that time, once, for the author
 * alone. Both keep their quizzes in `world.practice.written`, sealed, and replace an entry instead
 * of changing it.
 */
import { ok, refuse } from '../core/answers';
import type { Moment } from '../core/area';
import { signedIn } from '../core/calls';
import { newId } from '../core/ids';
import {
  flag,
  list,
  id,
  oneOf,
  optional,
  record,
  text,
  whole,
  withDefault,
  type Read,
  type Reader,
} from '../core/readers';
import type { Id, Media } from '../core/records';
import { seal } from '../core/seal';
import { addProgress } from '../profile/progress';
import { uploadAddress } from '../profile/uploads';
import { practiceCategories, type PracticeCategory } from './categories';
import type { PracticeQuestion, WrittenQuiz } from './state';
import { categoryTexts, practiceTexts } from './texts';

const FEWEST_QUESTIONS = 3;
/** Each can be long: nobody fills the service's memory alone. */
const MOST_QUIZZES = 100;

/** An empty record means none. */
const upload: Reader<Id | undefined> = (value, name) => optional(id)(Object(value).mediaId, name);
/**
 * A list, though a question shows one picture at most: `questionOf` takes the first entry.
 */
const uploads = withDefault(list(upload, 1), []);

const optionShape = {
  optionString: withDefault(text, ''),
  optionSupportingMedia: upload,
  optionAudio: upload,
  isCorrectOption: flag,
};

const questionShape = {
  questionString: text,
  supportingMedias: uploads,
  audio: upload,
  options: list(record(optionShape), 5),
  selectedOptionType: oneOf('text', 'image', 'audio'),
  answerExplanation: withDefault(text, ''),
};
type Authored = Read<typeof questionShape>;

/**
 * A question needs two options or more, and at least one that is right. Several right ones are
 * fine, and a player must then pick them all to score.
 */
const isPlayable = ({ options }: Authored) => {
  const right = options.filter(({ isCorrectOption }) => isCorrectOption);
  return options.length >= 2 && right.length > 0 && right.length <= options.length;
};

/** The first tag that names one, as the service or the app calls it. */
const categoryIn = (tags: string[]): PracticeCategory | undefined => {
  // Spaces around the tag and its letter case do not matter, so " Coding " names `coding`. The
  // Hindi name is compared as it is written.
  const isNamed = (tag: string, category: PracticeCategory) => {
    const { en, hi } = categoryTexts[category];
    return [category, en.toLowerCase(), hi].includes(tag.trim().toLowerCase());
  };
  // The order of the tags decides, not the order of the categories. Tags that name no category are
  // passed over.
  return tags
    .map((tag) => practiceCategories.find((category) => isNamed(tag, category)))
    .find((category) => category !== undefined);
};

/**
 * Thrown deep inside the building of a quiz and caught in `create`, so that one bad upload ends
 * the whole request with a refusal.
 */
class Missing extends Error {}

/** Only what the author has uploaded here: an address from outside could follow players. */
const mediaOf = ({ world }: Moment, userId: Id, mediaId: Id | undefined): Media | undefined => {
  // Media are optional, so no id is no error. An id that was never uploaded fails below just like
  // one of another player, since a missing entry has no owner that could match.
  if (!mediaId) return undefined;
  const kept = world.accounts.uploads.get(mediaId);
  if (kept?.ownerId !== userId) throw new Missing();
  const address = uploadAddress(kept.fileName);
  return { mediaId, cfUrl: address, s3Url: address };
};

/**
 * Builds the stored question from what the author sent. Ids are drawn here and not taken from the
 * request, so the right options can only be named after the options have been made.
 */
const questionOf = (moment: Moment, userId: Id, authored: Authored): PracticeQuestion => {
  const { questionString, selectedOptionType, answerExplanation } = authored;
  const media = (mediaId: Id | undefined) => mediaOf(moment, userId, mediaId);
  // Must keep the order and length of `authored.options`: the right ones are found below by their
  // position. If the second authored option is marked right, the second new id goes into
  // `correctOptions`.
  const options = authored.options.map((option) => {
    const optionSupportingMedia = media(option.optionSupportingMedia);
    const optionAudio = media(option.optionAudio);
    return {
      optionId: newId(moment.random),
      optionString: option.optionString,
      ...(optionSupportingMedia && { optionSupportingMedia }),
      ...(optionAudio && { optionAudio }),
    };
  });
  const picture = media(authored.supportingMedias[0]);
  const audio = media(authored.audio);
  return {
    questionId: newId(moment.random),
    questionString,
    options,
    correctOptions: options
      .filter((_, at) => authored.options[at].isCorrectOption)
      .map(({ optionId }) => ({ optionId })),
    overallOptionTypes: [selectedOptionType],
    isAudioMediaOptions: selectedOptionType === 'audio',
    ...(picture && { supportingMedias: [picture] }),
    ...(audio && { audio }),
    answerExplanation,
  };
};

/**
 * The time allowed runs from one minute to three hours. The cheap checks come first, and the quiz
 * is stored only after all its media were found, so a refused request leaves nothing behind.
 */
const create = signedIn.post(
  'v1 user/mcq/create',
  {
    title: text,
    description: text,
    allottedTimeInSeconds: whole(60, 180 * 60),
    questions: list(record(questionShape), 100),
    tags: withDefault(list(text, 15), []),
    thumbnailImage: upload,
  },
  (call) => {
    const { world, user, body } = call;
    if (body.questions.length < FEWEST_QUESTIONS || !body.questions.every(isPlayable)) {
      return refuse('failure', practiceTexts.tooFew);
    }
    // Unpublished quizzes count towards the limit as well. An author with 100 is refused, one with
    // 99 may add another.
    const theirs = [...world.practice.written.values()].filter(
      ({ authorId }) => authorId === user._id,
    );
    if (theirs.length >= MOST_QUIZZES) return refuse('failure', practiceTexts.tooMany);
    try {
      const _id = newId(call.random);
      const thumbnail = mediaOf(call, user._id, body.thumbnailImage);
      // Without a tag that names a category the quiz goes under trivia. `publishedAt` stays unset
      // until `publish`.
      const quiz: WrittenQuiz = {
        _id,
        authorId: user._id,
        title: body.title,
        description: body.description,
        seconds: body.allottedTimeInSeconds,
        ...(thumbnail && { thumbnail }),
        questions: body.questions.map((question) => questionOf(call, user._id, question)),
        category: categoryIn(body.tags) ?? 'trivia',
      };
      world.practice.written.set(_id, seal(quiz));
      return ok({ _id });
    } catch (error) {
      // Only the missing upload becomes a refusal. Other errors are passed on, so that a real
      // failure is not shown as the author's mistake.
      if (error instanceof Missing) return refuse('failure', practiceTexts.notOwn);
      throw error;
    }
  },
);

const publish = signedIn.post('v1 user/mcq/active', { mcqQuestionnaireId: id }, (call) => {
  const { written } = call.world.practice;
  const quiz = written.get(call.body.mcqQuestionnaireId);
  // An unknown quiz and one by somebody else get the same answer, so a caller does not learn that
  // the id exists.
  if (quiz?.authorId !== call.user._id) return refuse('not_found');
  // Publishing twice is harmless: the first time stays, and the progress for a created quiz is
  // added once.
  if (!quiz.publishedAt) {
    written.set(quiz._id, seal({ ...quiz, publishedAt: call.now }));
    addProgress(call, call.user._id, 'createdQuiz');
  }
  return ok({ _id: quiz._id });
});

export const authorCalls = [create, publish];
