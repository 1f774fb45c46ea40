/*
 * Draws a sheet's title and its save button in one row, and leaves the saving, and knowing whether
 * it still runs, to the sheet that passes the props.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = { title: string; onSave: () => void; isSaving?: boolean };

/** The title of a sheet that changes a setting, with its button. */
export function SheetHead({ title, onSave, isSaving }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.row}>
      <AppText role="heading" style={[textStyles(useColors()).headlineBold, styles.title]}>
        {title}
      </AppText>
      <PrimaryButton
        testID="settings.save"
        title={translationFn(textKeys.save)}
        isBusy={isSaving}
        onPress={onSave}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The title takes the width that the button leaves, so a long one wraps and does not push the
 * button out. A short translated label still gets a button 88 wide.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  button: { minWidth: 88 },
});
