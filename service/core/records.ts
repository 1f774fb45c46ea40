/** Records that many calls share. A record that belongs to one area stands with that area. */

/** 24 lower-case hexadecimal digits: the app cuts cipher keys out of ids. */
export type Id = string;
/** "2026-01-31T10:00:00.000Z" */
export type Iso = string;
export type Language = 'en' | 'hi';
/** A sentence for the player, in every language that the app speaks. */
export type Text = Record<Language, string>;

export type By = { userId: Id; userName: string };
export type Media = { cfUrl: string; mediaId?: Id; s3Url?: string };
/** Both texts are empty when there is no picture. */
export type Photo = { imageId: string; imageUrl: string };
/** Screens differ in whether they read `_id` or `id`, and in the photo: always send all five. */
export type Person = {
  _id: Id;
  id: Id;
  name: string;
  profilePhoto: Photo;
  profileThumbnailPhoto: Photo;
};
