/*
 * Shows an amber note with the day on which the player's pass ends. The caller chooses the
 * sentence by its text key; the day comes from the pass manager and is put into the translated
 * text.
 */
import { View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { usePassManager } from '@/pass/services/passManager';
import type { TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { registrationStyles } from './registrationStyles';

/** Tells a member why the pass does not help: it ends too early. The text has a place for the day. */
export function PassEndsNote({ text }: { text: TextKey }) {
  const colors = useColors();
  const styles = registrationStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { passPurchasedInfo } = usePassManager();
  // Just the `date` part of the result is used. It fills the placeholder `validTillDate`, so a
  // text passed in here needs a place of that name in each language.
  const { date } = formatDateTime(passPurchasedInfo?.validTill ?? '');
  return (
    <View testID="registration.passEnds" style={[styles.card, styles.row]}>
      <Icon name="info" color={colors.shadesAmber} />
      <AppText style={[textStyles(colors).bodyMedium, styles.words]}>
        {formatString(translationFn(text), { validTillDate: date })}
      </AppText>
    </View>
  );
}
