/*
 * Draws one new feature as a row: a coloured panel with a picture and the name on the left, and a
 * title, a description and a button on the right. Both halves look up the same entry of
 * `whatsNewCards` by the feature, so a card is changed there and not here. The texts in it are
 * keys, translated while drawing. A press hands the feature back to the caller, who decides where
 * it leads.
 */
import { StyleSheet, View } from 'react-native';
import { sentenceTitleCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { NewFeature } from '../rules/whatsNew';
import { whatsNewCards } from './whatsNewCards';

/**
 * `testID` goes to the button and not to the row, since the button is what can be pressed.
 */
type Props = { feature: NewFeature; onPress: (feature: NewFeature) => void; testID: string };

/** A feature in a picture and a few words, with the way to it. */
export function FeatureIntroduction({ feature, onPress, testID }: Props) {
  const colors = useColors();
  const styles = introductionStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { title, isTitleKept, description, button } = whatsNewCards[feature];
  // The title may be made of several keys. Each is translated by itself and they are joined with
  // spaces, before the case is changed, so that the title is treated as one sentence.
  const words = title.map((part) => translationFn(part)).join(' ');
  return (
    <View style={styles.row}>
      <Panel feature={feature} />
      <View style={styles.words}>
        <AppText style={text.subHeadlineSemiBold}>
          {isTitleKept ? words : sentenceTitleCase(words)}
        </AppText>
        <AppText numberOfLines={6} style={[text.bodyRegular, text.labelsSecondary, styles.text]}>
          {translationFn(description)}
        </AppText>
        <PrimaryButton
          testID={testID}
          size="small"
          color={colors.labelsPrimary}
          title={translationFn(button)}
          onPress={() => onPress(feature)}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * The picture comes in two kinds. With `isGround` it fills the panel as a backdrop and the name is
 * larger and starts at the top; otherwise it is a small picture of 84 by 84 centred with the
 * words. The picture is drawn before the texts in both cases, which keeps a backdrop beneath them.
 */
function Panel({ feature }: { feature: NewFeature }) {
  const colors = useColors();
  const styles = introductionStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { fill, picture, isGround, name, tagline, ink } = whatsNewCards[feature];
  // Colours the name and the tagline alike. A card that sets no `ink` gets the light text that
  // does not change with the theme.
  const words = [styles.centred, { color: colors[ink ?? 'nonAdaptableLightText'] }];
  // `fill` is either the name of a theme colour or a colour itself. A name found among the colours
  // is looked up and so follows the theme; anything else is used as it is written.
  const backgroundColor = fill in colors ? colors[fill as keyof typeof colors] : fill;
  return (
    <View style={[styles.panel, { backgroundColor }, isGround && styles.panelWithGround]}>
      <Picture source={picture} style={isGround ? styles.ground : styles.picture} />
      <AppText style={[isGround ? text.largeHeadlineBold : text.headlineBold, words]}>
        {name.map((line) => translationFn(line)).join('\n')}
      </AppText>
      {tagline ? (
        <AppText style={[text.captionMedium, words]}>{translationFn(tagline)}</AppText>
      ) : null}
    </View>
  );
}

/** The same for all: nothing moves when one makes way for the next. */
const HEIGHT = 240;

/**
 * The halves take 40% and 57% of the row inside its padding, and the 3% left over becomes the gap
 * between them. A backdrop is a square of 1.12 × 240 = 268.8, so it is 28.8 taller than the panel,
 * whose hidden overflow cuts off the rest. The automatic margin above the button pushes it to the
 * bottom, however short the description is.
 */
const introductionStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      height: HEIGHT,
      paddingHorizontal: 16,
    },
    panel: {
      width: '40%',
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 5,
      padding: 12,
      borderRadius: 20,
    },
    panelWithGround: { justifyContent: 'flex-start', paddingTop: 18 },
    // Its drawing lies below and to the right; the words stand above it.
    ground: {
      position: 'absolute',
      top: 0,
      right: '-10%',
      width: 'auto',
      // A phone would take a share of what lies inside of the padding.
      height: 1.12 * HEIGHT,
      aspectRatio: 1,
    },
    picture: { width: 84, height: 84 },
    centred: { textAlign: 'center' },
    words: {
      width: '57%',
      gap: 6,
      padding: 12,
      borderRadius: 20,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
    },
    text: { lineHeight: 19 },
    button: { marginTop: 'auto' },
  }),
);
