import { ScrollView, StyleSheet, View } from 'react-native';
import type { PlainRoute } from '@/core/navigation/screens';
import type { UserInfo } from '@/core/services/appState';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { deviceInfo } from '@/platform/deviceInfo';
import { useInsets } from '@/platform/Insets';
import type { ProfileInfo } from '@/profile/services/profileService';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BottomSheet } from '@/widgets/BottomSheet';
import { TopBar } from '@/widgets/TopBar';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { BasicInformation } from './BasicInformation';
import { DangerousArea, OtherLinks } from './OtherLinks';
import { SettingsSheet, type SheetChanges, type SheetKind } from './SettingsSheet';

export type LinkKind = 'helpCenter' | 'termsOfUse' | 'privacyPolicy';

export type SettingsProps = {
  user: UserInfo | undefined;
  /** Nothing until it is there. */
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

export function SettingsUI(props: SettingsProps) {
  const { user, bottomSheetModalRef, sheetKind, changes, onBackPress } = props;
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { top, bottom } = useInsets();
  return (
    <View testID="settings" style={styles.screen}>
      <TopBar title={translationFn(textKeys.settings)} onBackPress={onBackPress} />
      <ScrollView
        contentContainerStyle={[
          styles.content,
          { paddingTop: top + 62 + 16, paddingBottom: bottom + 24 },
        ]}
      >
        {user ? <BasicInformation {...props} user={user} /> : null}
        <OtherLinks {...props} />
        {user ? <DangerousArea {...props} /> : null}
        <AppText style={[text.captionMedium, text.labelsSecondary, styles.version]}>
          {deviceInfo.versionName}({deviceInfo.buildNumber})
        </AppText>
      </ScrollView>
      <BottomSheet bottomSheetRef={bottomSheetModalRef}>
        <SettingsSheet
          kind={sheetKind}
          bottomSheetModalRef={bottomSheetModalRef}
          profileInfo={props.profileInfo}
          changes={changes}
        />
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 16, ...column, paddingHorizontal: 16 },
  version: { marginTop: 8, textAlign: 'center' },
});
