import type { Id, Iso, Photo } from '../core/records';
import type { Title } from '../core/titleIn';

/** A bare fact. The app writes the text that the player reads from `action` and the details. */
export type Notification = {
  action: string;
  flowType: string;
  postId?: Id;
  postType?: string;
  postTitle?: Title;
  count?: number;
  updatedAt: Iso;
  createdBy?: { userName: string };
  userInfo?: { _id: Id; profilePhoto: Photo };
  channelInfo?: { channelId: Id };
  /** A picture's address, or "zelks", "qotd", "pass". */
  flowBasedImage?: string;
  otherInfo?: {
    flowType?: string;
    level?: number;
    badgeKey?: string;
    mcqType?: string;
    /** Of an arena whose fees went back because nobody had answered anything. */
    isUnanswered?: boolean;
    zelkCount?: number;
    amount?: number;
    prizeAmountInInr?: number;
    extensionInDays?: number;
    purchasedBy?: { userName: string };
    referredBy?: { userName: string };
    awardName?: string;
  };
};

export const emptyNotifications = () => ({
  /** By player, newest first. */
  lists: new Map<Id, { notification: Notification; isSeen: boolean }[]>(),
});
