import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BottomSheet } from '@/widgets/BottomSheet';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Icon } from '@/widgets/Icon';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { BottomSheetRef } from '@/widgets/useBottomSheetRef';
import { passManager } from '../services/passManager';

export function ResumeMembershipSheet(props: { bottomSheetModalRef: BottomSheetRef }) {
  const { bottomSheetModalRef } = props;
  return (
    <BottomSheet bottomSheetRef={bottomSheetModalRef}>
      <ResumeMembershipUI bottomSheetRef={bottomSheetModalRef} />
    </BottomSheet>
  );
}

function ResumeMembershipUI({ bottomSheetRef }: { bottomSheetRef: BottomSheetRef }) {
  const colors = useColors();
  const styles = resumeMembershipStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const [resume, isResuming] = useOneAtATime(async () => {
    if (await passManager.resumeMemberPass()) bottomSheetRef.close();
  });
  return (
    <View testID="passPaused" style={styles.sheet}>
      <PausedPass />
      <AppText role="heading" style={[text.headlineBold, styles.title]}>
        {translationFn(textKeys.cannotRegisterQuiz)}
      </AppText>
      {[textKeys.cannotRegisterQuizText1, textKeys.cannotRegisterQuizText2].map((line) => (
        <View key={line.key} style={styles.line}>
          <AppText style={text.subHeadlineMedium}>•</AppText>
          <AppText style={[text.subHeadlineRegular, text.labelsSecondary, styles.words]}>
            {translationFn(line)}
          </AppText>
        </View>
      ))}
      <View style={styles.buttons}>
        <PrimaryButton
          testID="passPaused.cancel"
          look="outlined"
          title={translationFn(textKeys.cancel)}
          disabled={isResuming}
          onPress={bottomSheetRef.close}
          style={styles.button}
        />
        <PrimaryButton
          testID="passPaused.resume"
          title={translationFn(textKeys.resume)}
          isBusy={isResuming}
          onPress={resume}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/** The pass on its tile, and the sign of a pause over the corner. */
function PausedPass() {
  const colors = useColors();
  const styles = resumeMembershipStyles(colors);
  return (
    <View aria-hidden>
      <GradientBackground
        colors={[colors.shadesGoldenBrown, colors.shadesDarkCoffee]}
        borderRadius={24}
        style={styles.tile}
      >
        <Picture source={generalImages.icPass} style={styles.pass} />
      </GradientBackground>
      <View style={styles.pause}>
        <Icon name="pause" size={30} color={colors.nonAdaptableLightText} />
      </View>
    </View>
  );
}

const resumeMembershipStyles = stylesFor((colors) =>
  StyleSheet.create({
    sheet: { alignItems: 'center', gap: 12, padding: 20, paddingTop: 28 },
    tile: { width: 100, height: 100, alignItems: 'center', justifyContent: 'center' },
    pass: { width: 60, height: 60 },
    pause: {
      position: 'absolute',
      right: -16,
      bottom: -16,
      width: 47,
      height: 47,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 14,
      borderWidth: 3,
      borderColor: colors.backgroundPrimary,
      backgroundColor: colors.shadesRed,
    },
    title: { marginTop: 24, textAlign: 'center' },
    line: { flexDirection: 'row', gap: 8, width: '100%' },
    words: { flex: 1, lineHeight: 23 },
    buttons: { flexDirection: 'row', gap: 12, width: '100%', marginTop: 16 },
    button: { flex: 1 },
  }),
);
