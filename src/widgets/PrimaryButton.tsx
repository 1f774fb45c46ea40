import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { IconName } from '@/assets/icons';
import { snackbarRef } from '@/core/services/snackbarRef';
import { getLegible } from '@/core/theme/legible';
import type { Colors } from '@/core/theme/themes';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';
import { GradientBackground } from './GradientBackground';
import { Icon } from './Icon';
import { LogoLoader } from './LogoLoader';
import { Tappable } from './Tappable';

type Props = {
  title: string;
  /** Runs of text in place of the title, such as a price that is struck through. */
  children?: ReactNode;
  onPress: () => void;
  /** Shows the loader in place of the title and takes no press. */
  isBusy?: boolean;
  disabled?: boolean;
  /** `outlined` is for the lesser of two choices. */
  look?: 'filled' | 'outlined';
  /** `small` stands on cards and in bars. */
  size?: 'large' | 'small';
  /** The fill, from right to left if there are several; or the outline with its title. */
  color?: string | readonly string[];
  titleColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** By its name, in the title's colour, or as it is. */
  icon?: IconName | ReactElement | null;
  iconPosition?: 'start' | 'end';
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The button of the whole app, as wide as its place. Its title can be read whatever colours it is
 * given.
 */
export function PrimaryButton(props: Props) {
  const { title, children, onPress, isBusy = false, disabled = false, icon, style, testID } = props;
  const { size = 'large', titleStyle, iconPosition } = props;
  const { ink, gradient, ...ground } = getLook(props, useColors());
  return (
    <Tappable
      label={title}
      testID={testID}
      disabled={disabled || isBusy}
      aria-busy={isBusy}
      onPress={() => {
        // A message about the last try would read as one about this.
        snackbarRef.hideSnackbar();
        onPress();
      }}
      style={[styles.box, styles[size], ground, style]}
    >
      {gradient ? <GradientBackground colors={gradient} style={styles.gradient} /> : null}
      {isBusy ? (
        <LogoLoader size={24} />
      ) : (
        <View style={[styles.row, iconPosition === 'end' && styles.reversed]}>
          {typeof icon === 'string' ? <Icon name={icon} size={18} color={ink} /> : icon}
          <AppText style={[styles.title, titles[size], titleStyle, { color: ink }]}>
            {children ?? title}
          </AppText>
        </View>
      )}
    </Tappable>
  );
}

type Look = { ink: string; gradient?: readonly string[] } & ViewStyle;

function getLook({ look, color, titleColor, disabled, isBusy }: Props, colors: Colors): Look {
  const [first, ...others] = typeof color === 'string' ? [color] : (color ?? []);
  if (look === 'outlined') {
    const ink = disabled && !isBusy ? colors.labelsTertiary : (first ?? colors.labelsPrimary);
    return { ink: disabled ? ink : (titleColor ?? ink), borderWidth: 1, borderColor: ink };
  }
  if (disabled && !isBusy) {
    return { ink: colors.labelsSecondary, backgroundColor: colors.fillSecondary };
  }
  const { fill, ink } = getLegible(
    first ?? colors.shadesSaffron,
    titleColor ?? colors.nonAdaptableDarkText,
    colors.backgroundPrimary,
  );
  return others.length
    ? { ink, gradient: [fill, ...others], overflow: 'hidden' }
    : { ink, backgroundColor: fill };
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  large: { minHeight: 50, paddingHorizontal: 16, paddingVertical: 8, borderRadius: 15 },
  small: { minHeight: 45, paddingHorizontal: 8, paddingVertical: 4, borderRadius: 10 },
  gradient: { ...StyleSheet.absoluteFill, zIndex: -1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  reversed: { flexDirection: 'row-reverse' },
  title: { flexShrink: 1, textAlign: 'center' },
});

const titles = StyleSheet.create({
  large: { fontFamily: 'Urbanist-Bold', fontSize: 16 },
  small: { fontFamily: 'Urbanist-SemiBold', fontSize: 14 },
});
