/*
 * Lays out the settings page: basic information, links, the dangerous area and the app's version,
 * with a bottom sheet beside the scrolling part. It holds no state of its own. Which sheet is
 * shown, its changes, the profile and the sheet's ref come in as props and go on to SettingsSheet,
 * and the callbacks go down to the sections.
 */
import { StyleSheet } from 'react-native';
import type { PlainRoute } from '@/core/navigation/screens';
import type { UserInfo } from '@/core/services/appState';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { deviceInfo } from '@/platform/deviceInfo';
import type { ProfileInfo } from '@/profile/services/profileService';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BottomSheet } from '@/widgets/BottomSheet';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { BasicInformation } from './BasicInformation';
import { DangerousArea, OtherLinks } from './OtherLinks';
import { SettingsSheet, type SheetChanges, type SheetKind } from './SettingsSheet';

export type LinkKind = 'helpCenter' | 'termsOfUse' | 'privacyPolicy';

/**
 * The whole object is spread into the sections, so a prop added here reaches them without being
 * named in the JSX.
 */
export type SettingsProps = {
  user: UserInfo | undefined;
  /** Undefined until the service has sent it. */
  profileInfo: ProfileInfo | undefined;
  bottomSheetModalRef: BottomSheetRef;
  sheetKind: SheetKind;
  changes: SheetChanges;
  openBottomSheet: (kind: SheetKind) => void;
  openLink: (kind: LinkKind) => void;
  openScreen: (name: PlainRoute) => void;
  logout: () => void;
  onBackPress: () => void;
};

/**
 * Without a user the basic information and the dangerous area are left out, while the links and
 * the version stay. BasicInformation gets user again after the spread, because the check narrows
 * this variable and not the user inside props, which may be undefined by its type.
 */
export function SettingsUI(props: SettingsProps) {
  const { user, bottomSheetModalRef, sheetKind, changes, onBackPress } = props;
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Page testID="settings" bar={{ title: translationFn(textKeys.settings), onBackPress }}>
      <PageScroll contentContainerStyle={styles.content}>
        {user ? <BasicInformation {...props} user={user} /> : null}
        <OtherLinks {...props} />
        {user ? <DangerousArea {...props} /> : null}
        <AppText style={[text.captionMedium, text.labelsSecondary, styles.version]}>
          {deviceInfo.versionName}({deviceInfo.buildNumber})
        </AppText>
      </PageScroll>
      <BottomSheet bottomSheetRef={bottomSheetModalRef}>
        <SettingsSheet
          kind={sheetKind}
          bottomSheetModalRef={bottomSheetModalRef}
          profileInfo={props.profileInfo}
          changes={changes}
        />
      </BottomSheet>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  version: { marginTop: 8, textAlign: 'center' },
});
