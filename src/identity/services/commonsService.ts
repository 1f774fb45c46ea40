/*
 * Sends the player's uploads and changes to the service, and fetches the count of new
 * notifications. Uploads share one helper that builds the form data, while the other calls send
 * plain objects. Requests name the player through `author()` or, for some changes to the record,
 * through `editor()`. Most methods just return the reply; `saveProfilePicture` also updates the
 * app's state and reports a refusal itself.
 */
import { statusString } from '@/core/config/statusString';
import { appState, type Photo } from '@/core/services/appState';
import {
  author,
  doGet,
  doPost,
  doPut,
  getAuthHeader,
  withQuery,
  yesUnless,
  yesWithData,
} from '@/core/services/http';
import { tellRefusal } from '@/core/services/tellRefusal';
import { environment } from '@/platform/environment';
import { fileUpload, type UploadFile } from '@/platform/fileUpload';
import { textKeys } from '@/texts/textKeys';

const { somethingWentWrongPleaseTryAgain } = textKeys;
const { SVC_URL, SVC_URL_V2, SOCIAL_URL, SOCIAL_UPLOADER_URL } = environment;

type Photos = { profilePhoto: Photo; profileThumbnailPhoto: Photo };
type UploadedImage = { imageId: string; imageCfUrl: string; imageS3Url: string };
/**
 * The lower-case "s3" in `audios3Url` differs from `imageS3Url` above; the two are separate fields
 * of separate replies, so do not align them here alone.
 */
type UploadedAudio = { audioId: string; audioCfUrl: string; audios3Url: string };
/**
 * A union, so one call carries either an avatar or the basic information.
 */
type ProfileInfo = { avatarName: string } | { dob?: string; gender?: string; interest?: string };

/**
 * The file is appended first and awaited, since `doPost` must get a complete form. `isFormData`
 * asks for headers that suit a form instead of JSON. `Data` only types the reply; nothing here
 * checks its shape.
 */
async function upload<Data>(path: string, file: UploadFile) {
  const form = new FormData();
  await fileUpload.append(form, 'files', file);
  const { userId, userName } = author();
  form.append('userId', userId);
  form.append('userName', userName);
  const { headers } = getAuthHeader({ isFormData: true });
  return doPost<Data>(`${SOCIAL_UPLOADER_URL}${path}`, form, headers);
}

/** Who changes a player's record: here the service knows them by the record's `userName`. */
const editor = () => {
  // With nobody signed in, both fields are undefined and nothing is thrown.
  const { userId, userName } = appState.getUser() ?? {};
  return { userId, userName };
};

/** Uploads, the player's own record, and the count at the bell. */
export const commonsService = {
  /** `address`: where the picture lies on the device. */
  uploadSingleImage: (address: string) =>
    upload<UploadedImage>('user/image/single/upload', {
      address,
      type: 'image/jpeg',
      name: 'filename.jpeg',
    }),

  deleteSingleUploadedImage: (imageId: string) =>
    doPost(`${SOCIAL_UPLOADER_URL}user/image/single/delete`, { imageId, updatedBy: author() }),

  uploadSingleAudio: (address: string) =>
    upload<UploadedAudio>('user/audio/upload', {
      address,
      type: 'audio/mpeg',
      name: 'audioFile.mp3',
    }),

  /** The signed-in player's record takes the picture once it is saved; otherwise it says so. */
  async saveProfilePicture(photos: Photos) {
    // Noted before the request and compared with the signed-in player afterwards. If someone else
    // has signed in meanwhile, the photos do not end up in their record.
    const { userId } = author();
    const reply = await doPut(`${SVC_URL}parent/save-pp`, {
      ...photos,
      parentId: userId,
      updatedBy: editor(),
    }).then(yesUnless('not_found'));
    // Read again after the reply, so that other changes made to the record during the request
    // survive the merge below.
    const user = appState.getUser();
    if (reply.status !== statusString.success) {
      tellRefusal(reply, somethingWentWrongPleaseTryAgain);
    } else if (user?.userId === userId) {
      appState.set({ userInfo: { ...user, ...photos } });
    }
    // Returned after a refusal as well, so callers can look at the status; the message has been
    // shown by then and need not be repeated.
    return reply;
  },

  /** An avatar, or the basic information with its interests joined by ",". */
  saveProfileInfo: (info: ProfileInfo) =>
    doPut<Partial<Photos>>(`${SVC_URL}parent/profile/info`, {
      ...info,
      parentId: author().userId,
      updatedBy: editor(),
    }).then(yesWithData),

  updateEmail: (email: string) =>
    doPost(`${SVC_URL}parent/auth/email`, { email, userId: author().userId }),

  /** A success: a code was sent. */
  updateMobileNumber: (mobileNumber: string) =>
    doGet(
      withQuery(`${SVC_URL_V2}parent/mobile/verification/init`, {
        mn: mobileNumber,
        uid: author().userId,
      }),
      undefined,
      'write',
    ),

  // The number is sent along with the code, so it has to be the one that `updateMobileNumber` was
  // called with.
  verifyOTP: (code: { mobileNumber: string; otp: string }) =>
    doPut(`${SVC_URL_V2}parent/mobile/verification/verify`, { ...code, userId: author().userId }),

  getNotificationCount: () =>
    doGet<{ newNotificationsCount?: number }>(`${SOCIAL_URL}user/notification/mcq/unseen/count`),
};
