/*
 * Frames the steps of an upload in a popup with a title, a close button and, where the caller
 * gives a step back, an arrow. It keeps no state: the caller supplies the content and decides what
 * going back or closing does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Popup } from '@/widgets/Popup';

type Props = {
  title: string;
  /** Goes back one step within the dialog. */
  onBack?: () => void;
  /** While a file is on its way there is no step back, only the way out. */
  isBusy?: boolean;
  /**
   * Besides the close button, this also answers the popup's own back action when there is no step
   * to go back to.
   */
  onClose: () => void;
  children: ReactNode;
  testID: string;
};

/** The frame in which a file is chosen and sent. */
export function UploadPopup(props: Props) {
  const { title, onBack, isBusy = false, onClose, children, testID } = props;
  const { headlineBold } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The popup's back action has three cases: during an upload it closes, otherwise it goes one
  // step back if `onBack` exists, and closes if not. The arrow stays visible but disabled during
  // an upload, so the header does not shift; the close button keeps working.
  return (
    <Popup isVisible testID={testID} onBack={isBusy ? onClose : (onBack ?? onClose)}>
      <View style={styles.content}>
        <View style={styles.head}>
          {onBack ? (
            <ImageButton
              testID={`${testID}.back`}
              label={translationFn(textKeys.goBack)}
              imageSource={<Icon name="arrowBack" />}
              buttonSize={36}
              iconSizePercent={65}
              disabled={isBusy}
              onPress={onBack}
            />
          ) : null}
          <AppText role="heading" style={[headlineBold, styles.title]}>
            {title}
          </AppText>
          <ImageButton
            testID={`${testID}.close`}
            label={translationFn(textKeys.close)}
            imageSource={<Icon name="close" />}
            buttonSize={36}
            iconSizePercent={65}
            onPress={onClose}
          />
        </View>
        {children}
      </View>
    </Popup>
  );
}

/**
 * The title takes the width left over, which holds the close button at the far end with or without
 * the arrow.
 */
const styles = StyleSheet.create({
  content: { gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
