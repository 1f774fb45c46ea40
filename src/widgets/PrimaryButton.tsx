import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { snackbarRef } from '@/core/services/snackbarRef';
import type { Colors } from '@/core/theme/themes';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';
import { LogoLoader } from './LogoLoader';
import { Tappable } from './Tappable';

type Props = {
  title: string;
  onPress: () => void;
  /** Shows the loader in place of the title and takes no press. */
  isBusy?: boolean;
  disabled?: boolean;
  /** `outlined` is for the lesser of two choices. */
  look?: 'filled' | 'outlined';
  /** The fill, or the outline with its title. */
  color?: string;
  titleColor?: string;
  /** Stands before the title. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The button of forms, sheets and cards, as wide as its place. */
export function PrimaryButton(props: Props) {
  const { title, onPress, isBusy = false, disabled = false, icon, style, testID } = props;
  const { ink, ...ground } = getLook(props, useColors());
  return (
    <Tappable
      label={title}
      testID={testID}
      disabled={disabled || isBusy}
      aria-busy={isBusy}
      onPress={() => {
        // A word about the last try would read as one about this.
        snackbarRef.hideSnackbar();
        onPress();
      }}
      style={[styles.box, ground, style]}
    >
      {isBusy ? (
        <LogoLoader size={24} />
      ) : (
        <View style={styles.row}>
          {icon}
          <AppText style={[styles.title, { color: ink }]}>{title}</AppText>
        </View>
      )}
    </Tappable>
  );
}

function getLook({ look, color, titleColor, disabled, isBusy }: Props, colors: Colors) {
  const isOutlined = look === 'outlined';
  if (disabled && !isBusy) {
    const faint = colors.labelsTertiary;
    return isOutlined
      ? { ink: faint, borderColor: faint }
      : { ink: faint, borderColor: 'transparent', backgroundColor: colors.fillSecondary };
  }
  if (isOutlined) {
    const ink = color ?? colors.labelsPrimary;
    return { ink: titleColor ?? ink, borderColor: ink };
  }
  return {
    ink: titleColor ?? colors.nonAdaptableDarkText,
    borderColor: 'transparent',
    backgroundColor: color ?? colors.shadesSaffron,
  };
}

const styles = StyleSheet.create({
  box: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 15,
    borderWidth: 1,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  title: { flexShrink: 1, fontFamily: 'Urbanist-Bold', fontSize: 16, textAlign: 'center' },
});
