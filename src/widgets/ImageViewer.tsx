import { StyleSheet } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { useDismissal } from './layers/useDismissal';
import { useLayer } from './layers/useLayer';
import { Tappable } from './Tappable';

type Props = {
  imageSource: string;
  closeImageViewer: () => void;
  /** Shows only while a finger holds it: the keyboard stays where it is. */
  isHeld?: boolean;
};

/** A picture over the whole screen, for as long as it is mounted. Any press closes it. */
export function ImageViewer(props: Props) {
  useLayer(<Viewer {...props} />);
  return null;
}

function Viewer({ imageSource, closeImageViewer, isHeld }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const { dismiss: close, frame } = useDismissal(closeImageViewer);
  return (
    <Tappable
      {...frame}
      ref={isHeld ? undefined : frame.ref}
      isSteady
      testID="imageViewer"
      role="dialog"
      label={translationFn(textKeys.close)}
      onPress={close}
      style={[StyleSheet.absoluteFill, styles.shade, { backgroundColor: colors.fillOverlay }]}
    >
      <Picture source={{ uri: imageSource }} resizeMode="contain" style={styles.picture} />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  shade: { alignItems: 'center', justifyContent: 'center', outlineWidth: 0 },
  picture: { width: '100%', height: '90%' },
});
