/*
 * Lets the player replace the profile picture with an uploaded photo or a ready-made avatar. The
 * upload lives in the `picture` object passed in by the caller, the chosen avatar in local state,
 * and the upload is saved if both are there. Only after a successful save is the upload forgotten,
 * the caller told and the success message shown. For an avatar, `saveAvatar` also puts the new
 * photos into the shared app state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { analytics } from '@/core/services/analytics';
import { appState } from '@/core/services/appState';
import { samePlayer } from '@/core/services/samePlayer';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellRefusal } from '@/core/services/tellRefusal';
import { translationFn as translate, useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { commonsService } from '@/identity/services/commonsService';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import { avatarData } from '../../rules/avatarData';
import type { UploadedPicture } from './useUploadedPicture';

type Props = {
  picture: UploadedPicture;
  onUploadPress: () => void;
  /**
   * Called only after a successful save, and not if the player has left by then.
   */
  onSaved: () => void;
};

/** Whether the service has taken the avatar; if not, the player is told. */
async function saveAvatar(avatarName: string): Promise<boolean> {
  // Must be taken before the request, since it is compared with whoever is playing when the reply
  // arrives.
  const isSamePlayer = samePlayer();
  const reply = await commonsService.saveProfileInfo({ avatarName });
  // After a change of player the reply belongs to someone else, so nothing is stored, tracked or
  // shown.
  if (!isSamePlayer()) return false;
  // A thumbnail that is left out is replaced by the full photo. The default applies to undefined
  // only; a null thumbnail ends in the refusal below. Without `data`, both are undefined.
  const { profilePhoto, profileThumbnailPhoto = profilePhoto } = reply.data ?? {};
  // Read after the wait, so that the update below builds on the user as they are now and does not
  // undo changes made during the request.
  const user = appState.getUser();
  // A reply without a photo counts as refused, whatever else it says. Without a user there would
  // be nothing to merge the photos into.
  if (!profilePhoto || !profileThumbnailPhoto || !user) {
    tellRefusal(reply, textKeys.somethingWentWrongPleaseTryAgain);
    return false;
  }
  // Only the two photos change; the other user details are carried over by the spread.
  appState.set({ userInfo: { ...user, profilePhoto, profileThumbnailPhoto } });
  analytics.trackEvent(mixpanelEvents.profile.PROFILE_AVATAR_CHANGE, { flow: 'Profile' });
  return true;
}

/** A picture from the player's own library, or one of the ready-made faces. */
export function AvatarSelectionUI({ picture, onUploadPress, onSaved }: Props) {
  const { uploaded, forget, clear, setAsProfilePicture } = picture;
  const colors = useColors();
  const { headlineBold, bodyMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const current = useUser()?.profilePhoto?.imageId;
  // Holds the avatar's name. While it is undefined, the current avatar can stay marked and saving
  // has no avatar to send.
  const [chosen, setChosen] = useState<string>();
  const avatar = avatarData.find(({ name }) => name === chosen);
  // The first test also protects the read of `imageId`: with nothing chosen the result is false,
  // not an error.
  const isCurrent = avatar !== undefined && avatar.imageId === current;

  const hasLeft = useHasLeft();
  // `isSaving` also disables the button that clears the photo, so an upload can't be removed there
  // while it is being saved.
  const [save, isSaving] = useOneAtATime(async () => {
    // The upload goes first, even if an avatar is chosen too. With neither, the result is false
    // and the save ends without effect.
    const isSaved = uploaded
      ? await setAsProfilePicture(uploaded)
      : avatar !== undefined && (await saveAvatar(avatar.name));
    // After a failure the upload and the chosen avatar are not reset here, so the player can try
    // again.
    if (!isSaved) return;
    // Stands before the check for leaving, so a saved upload is forgotten even when the player has
    // gone elsewhere.
    forget();
    // By now the sheet may show something else.
    if (!hasLeft()) onSaved();
    // Shown even if the player has left, because the picture has changed either way.
    snackbarRef.showSnackbar(translate(textKeys.profilePictureUpdatedSuccessfully), 'success');
  });

  return (
    <View testID="profile.pictures" style={styles.sheet}>
      <AppText role="heading" style={[headlineBold, styles.centred]}>
        {translationFn(textKeys.uploadProfilePhoto)}
      </AppText>
      {uploaded ? (
        <View style={styles.upload}>
          <Picture source={{ uri: uploaded.cfUrl }} style={styles.photo} />
          <ImageButton
            testID="profile.pictures.clear"
            label={translationFn(textKeys.delete)}
            imageSource={<Icon name="close" />}
            buttonSize={32}
            borderRadius={16}
            backgroundColor={colors.shadesRed}
            tintColor={colors.nonAdaptableLightText}
            disabled={isSaving}
            onPress={clear}
            style={styles.clear}
          />
        </View>
      ) : (
        <Tappable testID="profile.pictures.upload" onPress={onUploadPress} style={styles.upload}>
          <Icon name="image" size={50} color={colors.iconsPrimary} />
          <AppText style={bodyMedium}>{translationFn(textKeys.clickHereToUploadImage)}</AppText>
        </Tappable>
      )}
      <AppText style={[bodyMedium, labelsSecondary, styles.centred]}>
        {`${translationFn(textKeys.or)} · ${translationFn(textKeys.chooseTheAvatarThatSuitsYouBest)}`}
      </AppText>
      <View role="radiogroup" style={styles.avatars}>
        {avatarData.map(({ name, imageUrl, imageId }) => {
          // A choice takes the mark away from the current avatar: if A is current and B is chosen,
          // only B is marked. Joining the two tests with "or" would mark both, which a radio group
          // must not do.
          const isMarked = chosen ? chosen === name : imageId === current;
          return (
            <Tappable
              key={name}
              role="radio"
              aria-checked={isMarked}
              testID={`profile.avatar.${name}`}
              label={name.replace(/^vn_/, '').replaceAll('_', ' ')}
              onPress={() => setChosen(name)}
              style={[styles.avatar, isMarked && { borderColor: colors.shadesBlue }]}
            >
              <Picture source={{ uri: imageUrl }} style={styles.face} />
              {isMarked ? (
                <View style={[styles.tick, { backgroundColor: colors.shadesBlue }]}>
                  <Icon name="check" size={14} color={colors.nonAdaptableLightText} />
                </View>
              ) : null}
            </Tappable>
          );
        })}
      </View>
      {uploaded || avatar ? (
        <PrimaryButton
          testID="profile.pictures.update"
          title={translationFn(isCurrent ? textKeys.currentProfilePhoto : textKeys.update)}
          disabled={isCurrent}
          isBusy={isSaving}
          onPress={() => void save()}
        />
      ) : null}
    </View>
  );
}

/**
 * Four faces fit in a row on usual widths: 4 times 21% is 84%, which leaves 16% for three gaps of
 * 10, while five would need 105%. The transparent border takes up its 3 points from the start, so
 * marking a face changes only the colour and nothing shifts.
 */
const styles = StyleSheet.create({
  sheet: { gap: 16, padding: 16 },
  centred: { textAlign: 'center' },
  upload: { alignSelf: 'center', alignItems: 'center', gap: 8, minHeight: 100 },
  photo: { width: 100, height: 100, borderRadius: 50 },
  clear: { position: 'absolute', top: -4, right: -8 },
  avatars: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  avatar: {
    width: '21%',
    aspectRatio: 1,
    padding: 2,
    borderWidth: 3,
    borderColor: 'transparent',
    borderRadius: 100,
  },
  face: { width: '100%', height: '100%', borderRadius: 100 },
  tick: { position: 'absolute', right: -2, bottom: -2, padding: 3, borderRadius: 10 },
});
