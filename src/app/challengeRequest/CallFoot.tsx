/*
 * Draws the round close button and the wide join button that end both the card of a live quiz and
 * that of a duel. It keeps no state: each press goes to the callback of the card's owner.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { PrimaryButton } from '@/widgets/PrimaryButton';

/**
 * The title is a text key and not a finished text, because it is translated here.
 */
type Props = { title: TextKey; onJoin: () => void; onClose: () => void };

/** Under a call: to follow it, or to go on with what one is doing. */
export function CallFoot({ title, onJoin, onClose }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.row}>
      <ImageButton
        testID="challengeRequest.close"
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        buttonSize={48}
        borderRadius={24}
        borderColor={colors.separatorNonOpaque}
        onPress={onClose}
      />
      <PrimaryButton
        testID="challengeRequest.join"
        title={translationFn(title)}
        color={colors.menuPrimary}
        titleColor={colors.labelsPrimary}
        onPress={onJoin}
        style={styles.join}
      />
    </View>
  );
}

/**
 * The join button takes all the width that the close button, 48 wide, and the gap of 12 leave.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  join: { flex: 1 },
});
