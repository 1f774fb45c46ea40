/*
 * Shows a picture from its address, with a round red button over the corner if the caller passes a
 * handler for removal. The button is a component of its own, so other views can lay it over what
 * they draw. It neither asks nor deletes by itself: a press goes straight to the handler.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { authoringStyles } from './authoringStyles';

type Props = { address: string; onRemove?: () => void; testID: string };

/** A picture that the author has added, and can take away. */
export function FramedPicture({ address, onRemove, testID }: Props) {
  const styles = authoringStyles(useColors());
  return (
    <View testID={testID} style={styles.framed}>
      <Picture source={{ uri: address }} resizeMode="contain" style={styles.picture} />
      {onRemove ? <RemoveButton testID={`${testID}.remove`} onPress={onRemove} /> : null}
    </View>
  );
}

/** At the corner of what it removes. */
export function RemoveButton({ onPress, testID }: { onPress: () => void; testID: string }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // The radius is half the size, 30 / 2 = 15, which makes a circle. The shared style puts it 10
  // beyond the top and right edges of the parent.
  return (
    <ImageButton
      testID={testID}
      label={translationFn(textKeys.remove)}
      buttonSize={30}
      borderRadius={15}
      iconSizePercent={65}
      imageSource={<Icon name="close" />}
      tintColor={colors.nonAdaptableLightText}
      backgroundColor={colors.shadesRed}
      style={authoringStyles(colors).remove}
      onPress={onPress}
    />
  );
}
