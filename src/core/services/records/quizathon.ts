/*
 * Describes an event that gathers quizzes, the organisers and sponsors behind it, and the rows
 * that list its players and organisers with their figures.
 */
import type { Id, Iso, Media, Person } from './common';

export type Organiser = {
  name: string;
  logo: Media;
  description?: string;
  organiserType?: string;
};

export type Sponsor = {
  name: string;
  logo: Media;
  description?: string;
  video?: Media;
  websiteUrl?: string;
};

/** Not every event has everything. */
export type Quizathon = {
  /**
   * The one field that is sure to be there; the others need a fallback before use.
   */
  _id: Id;
  title?: string;
  description?: string;
  thumbnailImage?: Media;
  startDate?: Iso;
  endDate?: Iso;
  totalPrizeAmount?: number;
  prizeDescription?: string;
  totalAssociatedMcqCount?: number;
  isPrized?: boolean;
  feedShareUrl?: string;
  organisers?: Organiser[];
  sponsors?: Sponsor[];
  /** Once the player has claimed it. */
  certificateId?: Id;
  certificateMedia?: Media;
};

export type QuizathonRow = { userInfo: Person; originalMcqTotalScore: number };

/**
 * Carries no id, so the name and logo are all that identifies the organiser of a row.
 */
export type OrganiserRow = {
  organiser: { name: string; logo: Media };
  registrationCount: number;
  participantCount: number;
  avgRating: number;
};
