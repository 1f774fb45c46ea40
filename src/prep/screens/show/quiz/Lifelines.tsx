/*
 * Offers the lifelines of the open question and tells the player how a bought bonus shot works.
 * The offers and the state of play come from the show's own slices, the balance from the general
 * slice. A press hands the offer to show.selectLifeLine; the new phase then comes back through
 * show.play, which shuts the row and puts a loader on the lifeline that was asked for.
 */
import { StyleSheet, View } from 'react-native';
import { prepareImages as images } from '@/assets/images/prepare';
import { useCustomTranslation } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { LogoLoader } from '@/widgets/LogoLoader';
import { SpokenText } from '@/widgets/SpokenText';
import { Tappable } from '@/widgets/Tappable';
import type { ShowQuestion } from '../../../services/show/showQuestion';

/**
 * The keys must equal the labels of the offers, because a label is used directly as an index here.
 * A label without an entry would fail while rendering.
 */
const looks = {
  bonus_shot: { picture: images.imgBonusShot, name: textKeys.bonus },
  fifty_fifty: { picture: images.imgFiftyFifty, name: '50:50' },
  flip_the_question: { picture: images.imgFlip, name: textKeys.flip },
} as const;

/** For each question the player may buy one lifeline, before the first pick. */
export function Lifelines({ show }: { show: ShowQuestion }) {
  const styles = lifelineStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const offers = useSlice(show.lifelineOptions, (options) => options);
  const { phase, picks, lifeline, asked } = useSlice(show.play, (play) => play);
  const general = useSlice(generalSlice, ({ zelkAmount, isZelkAmountKnown }) => ({
    zelkAmount,
    isZelkAmountKnown,
  }));
  // Shuts the whole row, whatever the balance. The phase 'asking' counts as closed too, so no
  // second lifeline can be pressed while the first is on its way.
  const isClosed = phase !== 'open' || picks.length > 0 || lifeline !== undefined;
  return (
    <>
      <View style={styles.row}>
        {offers.map((offer) => {
          const { label, amount } = offer;
          // An unknown balance does not block a purchase here. With a known balance of 30 an offer
          // of 50 is too dear; with exactly 50 it can be bought.
          const isTooDear = general.isZelkAmountKnown && general.zelkAmount < amount;
          const isOff = isClosed || isTooDear;
          // The label is spelled out with name and price because the tile itself shows just a
          // picture. A disabled tile is faded but keeps its place in the row.
          return (
            <Tappable
              key={label}
              testID={`show.${label}`}
              label={`${translationFn(looks[label].name)}, ${amount} ${translationFn(textKeys.zelks)}`}
              disabled={isOff}
              onPress={() => void show.selectLifeLine(offer)}
              style={[styles.lifeline, isOff && styles.off]}
            >
              {phase === 'asking' && asked === label ? (
                <LogoLoader size={24} />
              ) : (
                <Picture source={looks[label].picture} resizeMode="contain" style={styles.icon} />
              )}
            </Tappable>
          );
        })}
      </View>
      {lifeline === 'bonus_shot' && phase === 'open' ? (
        <BonusHint hasMissed={picks.length === 1} />
      ) : null}
    </>
  );
}

/**
 * With a bonus shot the phase can still be 'open' after one pick. No pick yet gives the first
 * hint, one pick gives the hint about one more chance.
 */
function BonusHint({ hasMissed }: { hasMissed: boolean }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const hint = hasMissed ? textKeys.kbcBonusOneMoreChanceHint : textKeys.kbcBonusHint;
  return (
    <SpokenText style={[textStyles(colors).bodySemiBold, lifelineStyles(colors).hint]}>
      {translationFn(hint)}
    </SpokenText>
  );
}

/**
 * Tiles are 100 wide but may shrink, so that a row of them still fits a narrow screen.
 */
const lifelineStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      justifyContent: 'center',
      gap: 10,
      minHeight: 50,
      paddingHorizontal: 16,
    },
    lifeline: {
      flexShrink: 1,
      width: 100,
      height: 50,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 25,
      borderWidth: 2,
      borderColor: colors.shadesNonAdaptableLightYellow,
      backgroundColor: colors.shadesNonAdaptableRoyalBlue,
    },
    off: { opacity: 0.4 },
    icon: { width: 32, height: 32 },
    hint: { textAlign: 'center', color: colors.nonAdaptableLightText },
  }),
);
