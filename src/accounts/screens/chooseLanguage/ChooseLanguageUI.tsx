/* eslint no-restricted-syntax: off -- it speaks both languages at once */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Language } from '@/core/services/appState';
import { OnDark, useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { FaintCircles } from '@/widgets/FaintCircles';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { chooseLanguageUIStyles } from './chooseLanguageUIStyles';
import { LanguageButton } from './LanguageButton';

/**
 * The choice goes up through onSelectLanguage, and savingLanguage comes back down to show the
 * button as busy while the parent works on it.
 */
type Props = { onSelectLanguage: (language: Language) => void; savingLanguage: boolean };

/** Says everything in both languages: the player has not chosen one yet. */
export function ChooseLanguageUI({ onSelectLanguage, savingLanguage }: Props) {
  const colors = useColors();
  // The same style sheet also serves LanguageButton, so a change to it can show in both places.
  const styles = chooseLanguageUIStyles(colors);
  // Undefined until a language is tapped, which keeps the Continue button disabled at first. A tap
  // changes nothing but this local value; the parent hears of it when Continue is pressed.
  const [selected, setSelected] = useState<Language>();
  // Both language buttons share one value and one setter, so choosing one unchecks the other:
  // after a tap on "hi", the "en" button compares "en" with "hi" and draws itself unselected. The
  // check inside onPress also narrows the type, because onSelectLanguage does not take undefined.
  return (
    <Page>
      <GradientBackground
        colors={[colors.shadesDarkCoffee, colors.shadesGoldenBrown]}
        direction={260}
        style={StyleSheet.absoluteFill}
      />
      <FaintCircles style={styles.circles} />
      <PageScroll contentContainerStyle={styles.content}>
        <View style={styles.headings}>
          <AppText role="heading" style={styles.heading}>
            Choose your Language
          </AppText>
          <AppText style={styles.heading}>अपनी भाषा चुनें</AppText>
        </View>
        <View role="radiogroup" style={styles.card}>
          <LanguageButton language="en" selected={selected} onSelect={setSelected} />
          <LanguageButton language="hi" selected={selected} onSelect={setSelected} />
        </View>
        <OnDark>
          <PrimaryButton
            testID="chooseLanguage.continue"
            title="Continue"
            disabled={!selected}
            isBusy={savingLanguage}
            onPress={() => selected && onSelectLanguage(selected)}
          />
        </OnDark>
        <View>
          <AppText style={styles.footer}>You can change the language in settings</AppText>
          <AppText style={styles.footer}>आप सेटिंग्स में भाषा बदल सकते हैं</AppText>
        </View>
      </PageScroll>
    </Page>
  );
}
