/*
 * Shows the button that asks for the share picture, in one of two looks. Players in the top group
 * get the golden ArrowPill naming that group, others a plain text with an arrow. Both call the
 * same onPress and carry the same test id, so a test finds the button whichever look it has.
 */
import { StyleSheet } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { shareQuizWinnerPostForTop } from '../../rules/topTen';
import { ArrowPill } from './ArrowPill';

type Props = { isTopTen: boolean; onPress: () => void };

/** Opens the picture with which players tell others of their result. */
export function SharePostButton({ isTopTen, onPress }: Props) {
  const { subHeadlineBold } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  if (isTopTen) {
    // Upper case is applied after the translation, to the whole text. The number comes from the
    // rules, the same constant that the shared card prints.
    const text = `${translationFn(textKeys.top)} ${shareQuizWinnerPostForTop}`.toUpperCase();
    return <ArrowPill testID="leaderboard.share" text={text} onPress={onPress} />;
  }
  return (
    <Tappable testID="leaderboard.share" hitSlop={12} onPress={onPress} style={styles.button}>
      <AppText style={subHeadlineBold}>{translationFn(textKeys.share)}</AppText>
      <Icon name="arrowForward" size={18} />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
