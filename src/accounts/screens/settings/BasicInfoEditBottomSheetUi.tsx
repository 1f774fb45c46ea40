/*
 * Edits gender, birthday and interests as a draft and sends all three together on Save. The draft
 * is filled from the profile at mount, so a later change of that prop does not reach the fields.
 * After a successful reply the parent's profile is replaced, the sheet closes and a snackbar
 * confirms it. A refusal is told to the player and the draft stays as it is.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellRefusal } from '@/core/services/tellRefusal';
import { useCustomTranslation } from '@/core/services/translation';
import { commonsService } from '@/identity/services/commonsService';
import type { ProfileInfo } from '@/profile/services/profileService';
import { textKeys } from '@/texts/textKeys';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { joinInterests, splitInterests } from '../../rules/interests';
import { BirthdayField } from './BirthdayField';
import { GenderField } from './GenderField';
import { InterestsField, type Interests } from './InterestsField';
import { SheetHead } from './SheetHead';

type Props = {
  profileInfo: ProfileInfo;
  setProfileInfo: (profileInfo: ProfileInfo) => void;
  bottomSheetModalRef: BottomSheetRef;
};

export function BasicInfoEditBottomSheetUi(props: Props) {
  const { profileInfo, setProfileInfo, bottomSheetModalRef } = props;
  const { translationFn } = useCustomTranslation();
  const [gender, setGender] = useState(profileInfo.gender);
  const [dob, setDob] = useState(profileInfo.dob);
  const [interests, setInterests] = useState<Interests>({
    tags: splitInterests(profileInfo.interest),
    text: '',
  });

  const hasLeft = useHasLeft();
  const [save, isSaving] = useOneAtATime(async () => {
    const { tags, text } = interests;
    // What was typed last counts without its comma too.
    const typed = joinInterests(text ? [...tags, text] : tags);
    // Interests that nobody knows here are not taken away.
    const change = { dob, gender, interest: typed || (profileInfo.interest && '') };
    // When typed is falsy, an undefined interest in the profile stays undefined in the change, so
    // it compares as the same and does not cause a request by itself.
    const isSame =
      change.dob === profileInfo.dob &&
      change.gender === profileInfo.gender &&
      change.interest === profileInfo.interest;
    // Nothing to save: the sheet closes without a request, and no snackbar claims an update.
    if (isSame) return bottomSheetModalRef.close();

    const reply = await commonsService.saveProfileInfo(change);
    // Returns before setProfileInfo, so a refused change does not show up in the settings as if it
    // were saved.
    if (reply.status !== 'success') {
      const { somethingWentWrongPleaseTryAgain } = textKeys;
      return tellRefusal(reply, somethingWentWrongPleaseTryAgain);
    }
    // The spread keeps the fields that this sheet does not edit, such as name and email; just dob,
    // gender and interest are replaced.
    setProfileInfo({ ...profileInfo, ...change });
    // By now the sheet may show something else.
    if (!hasLeft()) bottomSheetModalRef.close();
    // Shown even if the player has left in the meantime, because the save did go through.
    snackbarRef.showSnackbar(translationFn(textKeys.basicInformationUpdatedSuccessfully));
  });
  return (
    <View testID="settings.editSheet" style={styles.content}>
      <SheetHead
        title={translationFn(textKeys.editBasicInformation)}
        onSave={save}
        isSaving={isSaving}
      />
      <GenderField gender={gender} onChange={setGender} />
      <BirthdayField dob={dob} onChange={setDob} />
      <InterestsField interests={interests} onChange={setInterests} />
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, padding: 20 } });
