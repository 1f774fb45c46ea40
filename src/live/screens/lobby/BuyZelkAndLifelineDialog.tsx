/*
 * Works out from the stored balances whether the player can pay for every lifeline, and if not,
 * shows a popup that offers to buy what is lacking. The advice is fixed when the component mounts;
 * isModelVisible then only opens and closes the popup. The dialog buys nothing itself: it closes
 * through hideModel and hands over the chosen flow, on which the caller acts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { passSlice } from '@/core/store/pass';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Popup } from '@/widgets/Popup';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { getTopUpAdvice, type TopUpAdvice, type TopUpFlow } from '../../rules/topUpAdvice';

type Props = {
  isModelVisible: boolean;
  /** With what the player wants to buy, if anything. */
  hideModel: (wish?: { flow: TopUpFlow }) => void;
  /**
   * The price of one lifeline. Without it lifelines count as free, and no advice is given.
   */
  otherInfo: { lifeLineOptionsPaidAmountInZelks?: number };
};

/**
 * Warns a player who cannot pay for every lifeline of the quiz. What it says stays while it is
 * open; a player who has enough sees nothing.
 */
export function BuyZelkAndLifelineDialog({ isModelVisible, hideModel, otherInfo }: Props) {
  // The initializer runs at mount, not at each opening. Balances that change later do not alter
  // the advice until the component is mounted anew, so mount it when they are up to date.
  const [advice] = useState(() => {
    // An amount not yet known is passed on as undefined, not as a number: a 0 would warn a player
    // whose balance has merely not arrived.
    const { zelkAmount, isZelkAmountKnown } = generalSlice.get();
    return getTopUpAdvice({
      availableLifelineCount: passSlice.get().lifelineCountInfo.availableLifelineCount,
      zelkAmount: isZelkAmountKnown ? zelkAmount : undefined,
      price: otherInfo.lifeLineOptionsPaidAmountInZelks,
    });
  });
  // Without advice nothing is rendered, even while isModelVisible is true.
  if (!advice) return null;
  return (
    <Popup testID="topUpDialog" isVisible={isModelVisible} onClose={() => hideModel()}>
      <Advice {...advice} hideModel={hideModel} />
    </Popup>
  );
}

function Advice({ hideModel, ...advice }: TopUpAdvice & Pick<Props, 'hideModel'>) {
  const colors = useColors();
  const styles = dialogStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { icLifeline, icZelk } = generalImages;
  // With no packs and a price of 10, a balance of 9 pays for no lifeline and gives red; 10 pays
  // for one and gives orange.
  const color = advice.isUrgent ? colors.shadesRed : colors.shadesOrange;
  // Closing calls hideModel with no argument, so nothing that a press passes along can be taken
  // for a wish. Only the buy button names a flow, the same one that chose the picture.
  return (
    <View style={styles.content}>
      <ImageButton
        testID="topUpDialog.close"
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        buttonSize={36}
        onPress={() => hideModel()}
        style={styles.close}
      />
      <Picture
        source={advice.flow === 'buyLifelines' ? icLifeline : icZelk}
        resizeMode="contain"
        style={styles.picture}
      />
      <AppText role="heading" style={[text.subHeadlineSemiBold, { color }]}>
        {translationFn(advice.dialogTitle)}
      </AppText>
      <AppText style={text.bodyMedium}>{translationFn(advice.dialogDescription)}</AppText>
      <PrimaryButton
        testID="topUpDialog.buy"
        title={translationFn(advice.btnText)}
        onPress={() => hideModel({ flow: advice.flow })}
        style={styles.button}
      />
    </View>
  );
}

const dialogStyles = stylesFor(() =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: 12 },
    close: { position: 'absolute', top: -8, right: -8 },
    picture: { width: 64, height: 64 },
    button: { width: '80%', marginTop: 8 },
  }),
);
