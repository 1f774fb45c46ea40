/*
 * Shows the gender in a box that opens a menu with two entries. No state is kept here: pressing an
 * entry calls onChange, and the box follows when the parent passes the new value back. With no
 * gender set, the box has no name in it and neither entry is selected.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import type { ProfileInfo } from '@/profile/services/profileService';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { PopupMenu } from '@/widgets/PopupMenu';
import { editFieldStyles } from './editFieldStyles';

/**
 * Taken from the profile's type, so the field and the profile cannot drift apart.
 */
type Gender = ProfileInfo['gender'];
type Props = { gender: Gender; onChange: (gender: Gender) => void };

export function GenderField({ gender, onChange }: Props) {
  const colors = useColors();
  const styles = editFieldStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The value is also the key in textKeys: 'male' gives the translation of textKeys.male in
  // capitals.
  const nameOf = (value: 'male' | 'female') => translationFn(textKeys[value]).toUpperCase();
  const entry = (value: 'male' | 'female', sign: string) => ({
    title: `${sign} ${nameOf(value)}`,
    isSelected: value === gender,
    onPress: () => onChange(value),
  });
  return (
    <View style={styles.field}>
      <AppText style={text.bodyBold}>{translationFn(textKeys.gender)}</AppText>
      <PopupMenu
        testID="settings.editSheet.gender"
        items={[entry('male', '♂'), entry('female', '♀')]}
        style={styles.box}
      >
        <AppText style={text.subHeadlineSemiBold}>{gender && nameOf(gender)}</AppText>
        <Icon name="keyboardArrowDown" />
      </PopupMenu>
    </View>
  );
}
