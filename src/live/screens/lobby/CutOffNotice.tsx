/*
 * Shows a warning that there is no connection, with an icon and a translated text. It does not
 * watch the connection: whoever renders it decides when it appears and goes.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { lobbyUIStyles } from './lobbyUIStyles';

export function CutOffNotice() {
  const colors = useColors();
  const styles = lobbyUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The alert role marks the notice as urgent for screen readers.
  return (
    <View role="alert" testID="lobby.cutOff" style={styles.notice}>
      <Icon name="wifiOff" size={22} color={colors.shadesRed} />
      <AppText style={[textStyles(colors).bodySemiBold, styles.noticeText]}>
        {translationFn(textKeys.noConnection)}
      </AppText>
    </View>
  );
}
