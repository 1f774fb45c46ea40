/*
 * Picks the content for the settings' single bottom sheet by its kind. The theme and language
 * sheets are not given the sheet's ref, so their change is wrapped to close it afterwards. The
 * other kinds receive the ref itself.
 */
import type { Language } from '@/core/services/appState';
import { VerifyEmailBottomSheetUI } from '@/identity/parts/VerifyEmailBottomSheetUI';
import { VerifyMobileNumberBottomSheetUI } from '@/identity/parts/VerifyMobileNumberBottomSheetUI';
import type { ProfileInfo } from '@/profile/services/profileService';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { BasicInfoEditBottomSheetUi } from './BasicInfoEditBottomSheetUi';
import { ChangeLanguageBottomSheetUI } from './ChangeLanguageBottomSheetUI';
import { ChangeThemeBottomSheetUI } from './ChangeThemeBottomSheetUI';

/**
 * A new kind needs a case in the switch below and an event in SettingsController.
 */
export type SheetKind =
  'edit' | 'theme' | 'language' | 'emailVerification' | 'mobileNumberVerification';

export type SheetChanges = {
  setProfileInfo: (profileInfo: ProfileInfo) => void;
  changeDarkMode: (darkMode: boolean) => void;
  changeLanguage: (language: Language) => void;
};

type Props = {
  kind: SheetKind;
  bottomSheetModalRef: BottomSheetRef;
  profileInfo: ProfileInfo | undefined;
  changes: SheetChanges;
};

/** What the one sheet of the settings shows. */
export function SettingsSheet({ kind, bottomSheetModalRef, profileInfo, changes }: Props) {
  const { close } = bottomSheetModalRef;
  // Makes a handler that applies a change and then closes the sheet: for the language, the value
  // 'hi' leads to changeLanguage('hi') and then close(). The comma in <Value,> keeps the type
  // parameter from being read as a JSX tag.
  const thenClose =
    <Value,>(change: (value: Value) => void) =>
    (value: Value) => {
      change(value);
      close();
    };
  switch (kind) {
    case 'theme':
      return <ChangeThemeBottomSheetUI changeDarkMode={thenClose(changes.changeDarkMode)} />;
    case 'language':
      return <ChangeLanguageBottomSheetUI changeLanguage={thenClose(changes.changeLanguage)} />;
    case 'emailVerification':
      return <VerifyEmailBottomSheetUI bottomSheetModalRef={bottomSheetModalRef} />;
    case 'mobileNumberVerification':
      return <VerifyMobileNumberBottomSheetUI bottomSheetModalRef={bottomSheetModalRef} />;
    case 'edit':
      // The edit sheet copies the profile into its own state at mount, so it must not mount before
      // there is one; until then the sheet has no content.
      return profileInfo ? (
        <BasicInfoEditBottomSheetUi
          profileInfo={profileInfo}
          setProfileInfo={changes.setProfileInfo}
          bottomSheetModalRef={bottomSheetModalRef}
        />
      ) : null;
  }
}
