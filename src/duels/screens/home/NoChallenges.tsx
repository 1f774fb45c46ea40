/*
 * Shows a picture, a short invitation and the steps of a duel, in the place of a list that has
 * nothing to show. It takes no props and keeps no state; its words are translated while rendering.
 */
import { StyleSheet, View } from 'react-native';
import { challengeImages } from '@/assets/images/challenge';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';

/**
 * The order here is the order on the screen. These are text key objects, not translated strings,
 * and the `key` of each also serves as React's key, so the entries have to differ.
 */
const steps = [textKeys.challengeStep1, textKeys.challengeStep2, textKeys.challengeStep3];

/** For players who have no duel behind them: how it goes. */
export function NoChallenges() {
  const { headlineBold, bodyMedium, bodySemiBold, labelsSecondary } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="duelHome.empty" style={styles.box}>
      <Picture source={challengeImages.bgChallenge} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <AppText role="heading" style={headlineBold}>
          {translationFn(textKeys.noChallengesYet)}
        </AppText>
        <AppText style={[bodyMedium, labelsSecondary, styles.centred]}>
          {translationFn(textKeys.challengeFellowQuizzersAndProveWhosTheRealQuizChamp)}
        </AppText>
      </View>
      <View style={styles.steps}>
        <AppText
          role="heading"
          style={headlineBold}
        >{`${translationFn(textKeys.howItWorks)}?`}</AppText>
        {steps.map((step) => (
          <AppText key={step.key} style={[bodySemiBold, styles.step]}>
            {translationFn(step)}
          </AppText>
        ))}
      </View>
    </View>
  );
}

/**
 * `box` centres its children, but `steps` stretches itself to the full width, so the steps begin
 * at its edge instead of being centred. The maxWidth of 300 makes the invitation break into short
 * lines.
 */
const styles = StyleSheet.create({
  box: { ...column, alignItems: 'center', gap: 18, paddingHorizontal: 16 },
  picture: { width: 200, height: 150 },
  words: { alignItems: 'center', gap: 6 },
  centred: { maxWidth: 300, lineHeight: 20, textAlign: 'center' },
  steps: { alignSelf: 'stretch', gap: 8 },
  step: { lineHeight: 20 },
});
