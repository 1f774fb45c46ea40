/*
 * Answers the calls about a player's own profile: reading and changing it, uploading pictures and
 * sounds, and showing rewards and quiz figures. Changes are written straight to the signed-in
 * player's record. A picture is first uploaded, which yields an id, and is then worn by sending
 * that id; an avatar needs only its name. A save that leaves the profile complete tells the rest
 * of the service, which is how its reward gets paid.
 */
import { noPhoto } from '../accounts/players';
import type { Player } from '../accounts/state';
import { ok, refuse } from '../core/answers';
import { tell, type Moment } from '../core/area';
import { signedIn } from '../core/calls';
import { date, id, oneOf, optional, photo, text } from '../core/readers';
import type { Photo } from '../core/records';
import { avatarPhoto } from './avatars';
import { statsOf } from './progress';
import { rewardsOf } from './rewards';
import { dropUpload, keepUpload, pictureFile, soundFile, uploadAddress } from './uploads';

/**
 * Fields are picked one by one, so a new field of Player does not reach the app until it is added
 * here.
 */
const profileOf = (player: Player) => ({
  _id: player._id,
  name: player.name,
  email: player.email,
  gender: player.gender,
  dob: player.dob,
  interest: player.interest,
  profilePhoto: player.profilePhoto,
  profileThumbnailPhoto: player.profileThumbnailPhoto,
});

const profile = signedIn.get('v1 parent', {}, ({ user }) => ok(profileOf(user)));

/**
 * Changes the stored player itself. Without a thumbnail, as with avatars, the one photo serves as
 * both.
 */
const wear = (player: Player, profilePhoto: Photo, profileThumbnailPhoto = profilePhoto) => {
  Object.assign(player, { profilePhoto, profileThumbnailPhoto });
  return ok({ profilePhoto, profileThumbnailPhoto });
};

const saveInfo = signedIn.put(
  'v1 parent/profile/info',
  {
    avatarName: optional(text),
    dob: optional(date),
    gender: optional(oneOf('male', 'female')),
    interest: optional(text),
  },
  (call) => {
    const { user, body } = call;
    // A request that names an avatar changes the photo and nothing else: it returns here, before
    // the other fields are looked at.
    if (body.avatarName !== undefined) {
      const avatar = avatarPhoto(body.avatarName);
      return avatar ? wear(user, avatar) : refuse('not_found');
    }
    // What is not sent stays as it was.
    user.dob = body.dob ?? user.dob;
    user.gender = body.gender ?? user.gender;
    user.interest = body.interest ?? user.interest;
    // Judged by the record after the merge, so the three may arrive in separate requests. It holds
    // again on every later save, and the repeated event pays nothing because the reward is already
    // among the credited names.
    if (user.dob && user.gender && user.interest) {
      tell(call, 'profileCompleted', { userId: user._id });
    }
    return ok(profileOf(user));
  },
);

/** Only a picture that this player has uploaded here: an address from outside could follow visitors. */
const ownPhoto = ({ world }: Moment, user: Player, { imageId }: Photo): Photo | undefined => {
  if (imageId === '') return noPhoto;
  // An unknown id and another player's upload end alike, in undefined. The address is built from
  // the stored file name, and the one sent along is ignored.
  const upload = world.accounts.uploads.get(imageId);
  return upload?.ownerId === user._id
    ? { imageId, imageUrl: uploadAddress(upload.fileName) }
    : undefined;
};

const savePhoto = signedIn.put(
  'v1 parent/save-pp',
  { profilePhoto: photo, profileThumbnailPhoto: photo },
  (call) => {
    // Both are looked up before anything is written, so one bad id leaves both photos as they
    // were.
    const chosen = ownPhoto(call, call.user, call.body.profilePhoto);
    const thumbnail = ownPhoto(call, call.user, call.body.profileThumbnailPhoto);
    return chosen && thumbnail ? wear(call.user, chosen, thumbnail) : refuse('not_found');
  },
);

const uploadPicture = signedIn.post(
  'v1 user/image/single/upload',
  { files: pictureFile },
  (call) => {
    // One file is stored, and its address goes out under both names.
    const { _id, address } = keepUpload(call, call.user._id, call.body.files);
    return ok({ imageId: _id, imageCfUrl: address, imageS3Url: address });
  },
);

const deletePicture = signedIn.post('v1 user/image/single/delete', { imageId: id }, (call) => {
  // The player's id goes along with the image id, and the answer does not depend on what
  // dropUpload returns.
  dropUpload(call, call.user._id, call.body.imageId);
  return ok();
});

const uploadSound = signedIn.post('v1 user/audio/upload', { files: soundFile }, (call) => {
  const { _id, address } = keepUpload(call, call.user._id, call.body.files);
  return ok({ audioId: _id, audioCfUrl: address, audios3Url: address });
});

const rewards = signedIn.get('v1 user/zelk/hub/rewards/achieved/get', {}, (call) =>
  ok({ rewards: rewardsOf(call, call.user) }),
);

/**
 * The app's daily series are the group `leagues` here. A player who has finished no quiz gets
 * zeros in all three.
 */
const analytics = signedIn.get('v2 user/mcq/analytics/get', {}, ({ world, user }) =>
  ok({
    userAnalytics: statsOf(world, user._id, 'all'),
    prizedMcqUserAnalytics: statsOf(world, user._id, 'prized'),
    dailySeriesUserAnalytics: statsOf(world, user._id, 'leagues'),
  }),
);

const rating = signedIn.get('v1 user/profile/vnr/get', {}, ({ user }) => ok({ vnr: user.rating }));

export const profileCalls = [
  profile,
  saveInfo,
  savePhoto,
  uploadPicture,
  deletePicture,
  uploadSound,
  rewards,
  analytics,
  rating,
];
