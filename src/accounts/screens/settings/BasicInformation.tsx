/*
 * Shows the player's basic data as rows of one settings card. getRows turns the user and the
 * profile into plain row data, and Value draws each of them. The edit button and the links in the
 * rows lead back to the parent through openBottomSheet, which gets the kind of sheet to show.
 * Until the profile is there, the rows use what the user record holds.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/assets/icons';
import { formatDateTime } from '@/core/kit/dates';
import type { UserInfo } from '@/core/services/appState';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import type { ProfileInfo } from '@/profile/services/profileService';
import { findTextKey, textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { TextLink } from '@/widgets/TextLink';
import { splitInterests } from '../../rules/interests';
import { SettingsCard, SettingsRow } from './SettingsCard';
import type { SheetKind } from './SettingsSheet';
import type { SettingsProps } from './SettingsUI';

type Props = Pick<SettingsProps, 'profileInfo' | 'openBottomSheet'> & { user: UserInfo };

/**
 * One row as plain data, still without any drawing. The id becomes the React key and part of the
 * test ids, so it has to be unique within the card.
 */
type Row = {
  id: string;
  icon: IconName;
  label: TextKey;
  /**
   * May be missing or empty; the row is still drawn, with "-" in place of the value.
   */
  value?: string;
  /** What is still to be done about it. */
  action?: { title: TextKey; sheet: SheetKind };
};

const { verify, verifyAndAdd } = textKeys;

export function BasicInformation({ user, profileInfo, openBottomSheet }: Props) {
  const { translationFn } = useCustomTranslation();
  const { iconsPrimary, fillQuaternary } = useColors();
  const rows = getRows(user, profileInfo, translationFn);
  return (
    <SettingsCard
      testID="settings.basicInformation"
      title={translationFn(textKeys.basicInformation)}
      // Until the profile is there, saving would take away what the player has told before.
      action={
        profileInfo ? (
          <ImageButton
            testID="settings.edit"
            label={translationFn(textKeys.editBasicInformation)}
            imageSource={<Icon name="edit" color={iconsPrimary} />}
            backgroundColor={fillQuaternary}
            buttonSize={36}
            onPress={() => openBottomSheet('edit')}
          />
        ) : null
      }
    >
      {rows.map((row, at) => (
        <SettingsRow key={row.id} icon={row.icon} isLast={at === rows.length - 1}>
          <Value {...row} onAction={openBottomSheet} />
        </SettingsRow>
      ))}
    </SettingsCard>
  );
}

/**
 * Builds the same six rows in the same order whatever is missing, so the card keeps its shape
 * while the profile loads.
 */
function getRows(
  user: UserInfo,
  profileInfo: ProfileInfo | undefined,
  translate: (key: TextKey | string) => string,
): Row[] {
  // The profile replaces the user record as a whole, not field by field: once it is there, a field
  // that it lacks shows as "-" even if the user record has it. Partial makes each field optional,
  // so both sources fit.
  const { name, email, gender, dob, interest }: Partial<ProfileInfo> = profileInfo ?? user;
  // If no text key is found for the gender, the row gets no value and nothing is translated.
  const genderKey = findTextKey(gender);
  // The number and emailVerified come from the user even when the profile is there. The phone row
  // has a link while there is no number; the email row has one until the address is verified,
  // titled verify if there is an address and verifyAndAdd if not. Interests are joined with a "#"
  // each, so the tags chess and music read "#chess  #music".
  return [
    { id: 'name', icon: 'person', label: textKeys.name, value: name },
    {
      id: 'phone',
      icon: 'phone',
      label: textKeys.phoneNumber,
      value: user.mobileNumber,
      action: user.mobileNumber
        ? undefined
        : { title: verifyAndAdd, sheet: 'mobileNumberVerification' },
    },
    {
      id: 'email',
      icon: 'email',
      label: textKeys.email,
      value: email,
      action: user.emailVerified
        ? undefined
        : { title: email ? verify : verifyAndAdd, sheet: 'emailVerification' },
    },
    {
      id: 'gender',
      icon: 'wc',
      label: textKeys.gender,
      value: genderKey && translate(genderKey),
    },
    {
      id: 'birthday',
      icon: 'cake',
      label: textKeys.birthday,
      value: dob && formatDateTime(dob, 'DD/MM/YYYY').date,
    },
    {
      id: 'interests',
      icon: 'interests',
      label: textKeys.myInterests,
      value: splitInterests(interest)
        .map((tag) => `#${tag}`)
        .join('  '),
    },
  ];
}

/**
 * Draws the label above the value and, if the row has an action, a link beside them. Pressing the
 * link passes just the action's sheet kind to onAction, so this part need not know what the sheet
 * does.
 */
function Value({
  id,
  label,
  value,
  action,
  onAction,
}: Row & { onAction: Props['openBottomSheet'] }) {
  const colors = useColors();
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <View style={styles.value}>
        <AppText style={[text.captionMedium, text.labelsSecondary]}>{translationFn(label)}</AppText>
        <AppText testID={`settings.${id}`} style={text.subHeadlineSemiBold}>
          {value || '-'}
        </AppText>
      </View>
      {action ? (
        <TextLink
          testID={`settings.${id}.verify`}
          title={translationFn(action.title)}
          color={colors.labelsLink}
          onPress={() => onAction(action.sheet)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ value: { flex: 1, gap: 2 } });
