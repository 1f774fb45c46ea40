/*
 * Draws the sheet about a changed app icon: a heading, an explanation, the old and the new icon
 * with an arrow between them, and the buttons. One flag, taken from the flow, picks all of these,
 * so the two versions of the sheet cannot mix. The sheet changes nothing itself; it closes through
 * the ref it is given and leaves the purchase to its parent.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BottomSheet } from '@/widgets/BottomSheet';
import { Icon } from '@/widgets/Icon';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import type { AppIconChange } from '../../services/switchAppIcon';

type Props = {
  /**
   * `close` is handed to a button as a bare function, so it has to work without `this`.
   */
  bottomSheetModalRef: BottomSheetRef;
  /** "pro": the player has become a member. */
  bottomSheetModalFlow: AppIconChange | undefined;
  /**
   * Used when the pass has ended. The sheet does not close itself on this press; whoever passes
   * the callback has to do it.
   */
  purchaseProPass: () => void;
};

/** Tells why the app has another icon from now on. */
export function AppIconDynamicChangeBottomSheetUI(props: Props) {
  const { bottomSheetModalRef, bottomSheetModalFlow, purchaseProPass } = props;
  const colors = useColors();
  const styles = appIconStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Any other flow, undefined included, reads as a pass that has ended.
  const isPro = bottomSheetModalFlow === 'pro';
  // Made anew on each draw on purpose: reverse() turns the array round in place, so a shared one
  // would swap the icons on every other draw.
  const icons = [generalImages.icAppIcon, generalImages.icAppIconPro];
  // For 'pro' the arrow leads from icAppIcon to icAppIconPro, otherwise the other way round.
  const [before, after] = isPro ? icons : icons.reverse();
  const { enjoyTheProExperience, enjoyTheProExperienceText } = textKeys;
  const { yourProPassHasEnded, yourProPassHasEndedText } = textKeys;
  // A new member gets a single filled button. After the end of the pass there are two, and closing
  // is outlined so that the purchase stands out.
  return (
    <BottomSheet bottomSheetRef={bottomSheetModalRef}>
      <View testID="appIcon" style={styles.sheet}>
        <View style={styles.row}>
          {isPro ? <Picture source={generalImages.icPass} style={styles.crown} /> : null}
          <AppText role="heading" style={text.headlineBold}>
            {translationFn(isPro ? enjoyTheProExperience : yourProPassHasEnded)}
          </AppText>
        </View>
        <AppText style={[text.subHeadlineRegular, text.labelsSecondary, styles.text]}>
          {translationFn(isPro ? enjoyTheProExperienceText : yourProPassHasEndedText)}
        </AppText>
        <View style={[styles.row, styles.icons]}>
          <Picture source={before} style={styles.icon} />
          <Icon name="arrowForward" size={40} />
          <Picture source={after} style={styles.icon} />
        </View>
        <View style={[styles.row, styles.buttons]}>
          {isPro ? null : (
            <PrimaryButton
              testID="appIcon.purchase"
              title={translationFn(textKeys.purchaseProPass)}
              color={colors.shadesDarkCoffee}
              titleColor={colors.shadesSaffron}
              onPress={purchaseProPass}
              style={styles.button}
            />
          )}
          <PrimaryButton
            testID="appIcon.close"
            look={isPro ? 'filled' : 'outlined'}
            title={translationFn(isPro ? textKeys.okayGotIt : textKeys.close)}
            onPress={bottomSheetModalRef.close}
            style={styles.button}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

/**
 * `sheet` centres its children, which would shrink the row of buttons to its content; the full
 * width gives `flex: 1` something to share. In 320 of inner width two buttons get (320 - 12) / 2 =
 * 154 each. `icons` comes after `row` in the style list, so its gap of 20 replaces the 12.
 */
const appIconStyles = stylesFor(() =>
  StyleSheet.create({
    sheet: { alignItems: 'center', gap: 16, padding: 20 },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
    crown: { width: 25, height: 25 },
    text: { lineHeight: 23, textAlign: 'center' },
    icons: { gap: 20, marginVertical: 8 },
    icon: { width: 64, height: 64, borderRadius: 16 },
    buttons: { width: '100%' },
    button: { flex: 1 },
  }),
);
