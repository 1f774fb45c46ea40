/*
 * Celebrates a finished question, with a coin and its message or, if the answer was revealed, with
 * a tick and congratulations. The same text is written and announced, so what is heard matches
 * what is seen.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { practiceGamesImages } from '@/assets/images/practiceGames';
import { useCustomTranslation } from '@/core/services/translation';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { useGrowth } from '@/widgets/useGrowth';

/** The coin that was won grows; an answer that was revealed wins none. */
export function Win({ isRevealed }: { isRevealed: boolean }) {
  const { translationFn } = useCustomTranslation();
  // Easing.back within Easing.out carries the scale a little past its end before it settles, which
  // gives the coin a small bounce.
  const scale = useGrowth(300, Easing.out(Easing.back(1.6)));
  // The exclamation mark is added to the congratulations here; the coin message is used as it is
  // translated.
  const text = isRevealed
    ? `${translationFn(textKeys.gtlCongratsMessage)}!`
    : translationFn(textKeys.gtlCoinWonMessage);
  useAnnouncement(text);
  return (
    <View testID="letters.won" style={styles.win}>
      <Animated.View style={[styles.coin, { transform: [{ scale }] }]}>
        {isRevealed ? (
          <Icon name="checkCircle" size={120} color="#1F7A3A" />
        ) : (
          <Picture
            source={practiceGamesImages.imgWonCoin}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
      </Animated.View>
      <AppText style={styles.winText}>{text}</AppText>
    </View>
  );
}

/**
 * The coin's box may shrink in a low card, and the picture follows it, being sized in percent.
 */
const styles = StyleSheet.create({
  win: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  coin: { flexShrink: 1, alignItems: 'center', width: 200, height: 145 },
  picture: { width: '100%', height: '100%' },
  winText: { fontFamily: 'Urbanist-Bold', fontSize: 24, color: '#0D0D0D' },
});
