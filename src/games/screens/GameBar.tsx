/*
 * Draws a row with a close button, the level as its heading, and a pill with the coin balance. It
 * keeps no state: the figures and the press handler come from the parent. Until currentCoins is
 * given a dash stands in the pill, while a balance of 0 is written as 0, because ?? replaces just
 * null and undefined.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { NamedCount } from '@/widgets/NamedCount';

/**
 * testID is a stem: the button adds '.close' to it and the balance adds '.zelks'.
 */
type Props = { testID: string; quizLevel: number; currentCoins?: number; onBackPress: () => void };

/** The top of a level that is being played, on a light ground. */
export function GameBar({ testID, quizLevel, currentCoins, onBackPress }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.bar}>
      <ImageButton
        testID={`${testID}.close`}
        label={translationFn(textKeys.close)}
        imageSource={<Icon name="close" />}
        iconSizePercent={60}
        tintColor={INK}
        backgroundColor="#FFFFFF"
        onPress={onBackPress}
      />
      <AppText role="heading" style={[styles.strong, { color: INK }]}>
        {`${translationFn(textKeys.level)} : ${quizLevel}`}
      </AppText>
      <View style={styles.balance}>
        <Picture source={generalImages.icCoin3d} style={styles.coin} />
        <NamedCount
          name={textKeys.zelks}
          testID={`${testID}.zelks`}
          style={[styles.strong, styles.zelks]}
        >
          {currentCoins ?? '–'}
        </NamedCount>
      </View>
    </View>
  );
}

const INK = '#0D0D0D';

/**
 * The coin is as tall as the pill and is pulled 10 over its start edge; the pill's own marginStart
 * of 10 makes room for that, so the two numbers belong together.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  strong: { fontFamily: 'Urbanist-Bold', fontSize: 18 },
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 30,
    marginStart: 10,
    paddingEnd: 12,
    borderRadius: 15,
    backgroundColor: '#5A5A60',
  },
  coin: { width: 30, height: 30, marginStart: -10 },
  zelks: { color: '#FFFFFF' },
});
