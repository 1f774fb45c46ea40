/*
 * Builds the addresses of the badge pictures and finds one by kind and level. The table is filled
 * once, when the module loads, from the content address and the file names. The lookup takes a
 * kind as plain text and answers undefined when the table has no match, so callers need no check
 * of their own before they ask.
 */
import { environment } from '@/platform/environment';

/**
 * Takes the name without its ending: ic_quiz_champ_level_one becomes
 * /app/badges/ic_quiz_champ_level_one.webp under the content address.
 */
const badge = (file: string) => `${environment.CONTENT_URL}/app/badges/${file}.webp`;

/**
 * The files spell the level as a word and the keys as a digit, and the lookup relies on the digit.
 * Kinds whose files are named otherwise are written out in the table.
 */
const threeLevels = (name: string) => ({
  imageUrlLevel1: badge(`${name}_level_one`),
  imageUrlLevel2: badge(`${name}_level_two`),
  imageUrlLevel3: badge(`${name}_level_three`),
});

/** The picture of every kind of achievement at every level. */
export const achievementLevelImageUrls = {
  emailVerification: { imageUrlLevel1: badge('ic_verified_email') },
  connectionExpert: threeLevels('ic_connection_expert'),
  contentCreator: threeLevels('ic_content_creator'),
  dailyQuizDynamo: {
    imageUrlLevel1: badge('ic_quiz_seven_day_streak'),
    imageUrlLevel2: badge('ic_quiz_thirty_day_streak'),
    imageUrlLevel3: badge('ic_quiz_three_sixty_five_day_streak'),
  },
  dailyStreak: threeLevels('ic_jorvaxen_email'),
  quizMaster: threeLevels('ic_quiz_master'),
  quizChamp: threeLevels('ic_quiz_champ'),
  notePublisher: threeLevels('ic_notes_publisher'),
  profilePerfectionist: threeLevels('ic_profile_perfectionist'),
} as const;

/**
 * A kind added to the table joins this type by itself.
 */
export type AchievementKind = keyof typeof achievementLevelImageUrls;

/** Of a kind that the service names; nothing for a level without a picture. */
export function findLevelImageUrl(kind: string | undefined, level = 1): string | undefined {
  // Asks for own keys only: with "in", a kind such as "toString" would be found on the prototype
  // and pass.
  if (kind === undefined || !Object.hasOwn(achievementLevelImageUrls, kind)) return undefined;
  // Widened because the key is put together at run time and not every kind has all three levels.
  const images: Record<string, string> = achievementLevelImageUrls[kind as AchievementKind];
  // Level 2 of quizChamp reads imageUrlLevel2; level 2 of emailVerification, or level 0 of any
  // kind, gives undefined.
  return images[`imageUrlLevel${level}`];
}
