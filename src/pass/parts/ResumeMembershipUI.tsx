/*
 * Explains in a bottom sheet why a paused member cannot register for a quiz and lets them resume
 * the membership there. `ResumeMembershipSheet` supplies the sheet, and the content gets the same
 * ref so that both buttons can close it. Resuming goes through `passManager`, whose result decides
 * whether the sheet closes.
 */
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BottomSheet } from '@/widgets/BottomSheet';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { passManager } from '../services/passManager';
import { PausedPass } from './PausedPass';

/**
 * `PassPausedBottomSheet` imports this component by name when it loads the sheet, so renaming the
 * export means changing the loader too.
 */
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
  // The sheet closes just on a truthy result; otherwise it stays open and the member can try
  // again. `isResuming` shows the button as busy meanwhile.
  const [resume, isResuming] = useOneAtATime(async () => {
    if (await passManager.resumeMemberPass()) bottomSheetRef.close();
  });
  // Cancel closes the sheet but does not call off a resume under way. The bullets are hidden from
  // screen readers, which then read the sentences alone.
  return (
    <View testID="passPaused" style={styles.sheet}>
      <PausedPass />
      <AppText role="heading" style={[text.headlineBold, styles.title]}>
        {translationFn(textKeys.cannotRegisterQuiz)}
      </AppText>
      {[textKeys.cannotRegisterQuizText1, textKeys.cannotRegisterQuizText2].map((line) => (
        <View key={line.key} style={styles.line}>
          <AppText aria-hidden style={text.subHeadlineMedium}>
            •
          </AppText>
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

/**
 * The title's margin of 24 and the gap of 12 leave 36 below the tile, enough for the pause sign
 * that hangs 16 beneath it. Lines and buttons need their full width because the sheet centres its
 * children.
 */
const resumeMembershipStyles = stylesFor((colors) =>
  StyleSheet.create({
    sheet: { alignItems: 'center', gap: 12, padding: 20, paddingTop: 28 },
    title: { marginTop: 24, textAlign: 'center' },
    line: { flexDirection: 'row', gap: 8, width: '100%' },
    words: { flex: 1, lineHeight: 23 },
    buttons: { flexDirection: 'row', gap: 12, width: '100%', marginTop: 16 },
    button: { flex: 1 },
  }),
);
