import type { Photo } from '../appState';

/** 24 hexadecimal digits: ids also serve as keys of ciphers. */
export type Id = string;

/** A date as the service writes it: "2026-01-31T10:00:00.000Z". */
export type Iso = string;

export type By = { userId: Id; userName: string };
export type ByAt = By & { createdAt: Iso };

/** `cfUrl` is the address that the app shows or plays. */
export type Media = { cfUrl: string; mediaId?: Id; s3Url?: string };

/** Another player: winner, opponent, registrant. */
export type Person = {
  _id: Id;
  id: Id;
  name: string;
  profilePhoto: Photo;
  profileThumbnailPhoto: Photo;
};
