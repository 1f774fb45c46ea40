/*
 * Finds the lifeline with the given label in mcqConfig and shows its translated name on a tag
 * styled by the card's shared styles.
 */
import { View } from 'react-native';
import type { Lifeline } from '@/core/services/records/question';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { mcqConfig } from '../../rules/mcqConfig';
import { cardStyles } from './cardStyles';

/** Hangs from the top of the card while a lifeline helps. */
export function LifelineTag({ label }: { label: Lifeline }) {
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // A label that the config does not list makes find return undefined, which is then passed on to
  // translationFn.
  return (
    <View testID="play.usedLifeline" style={styles.tag}>
      <AppText style={styles.tagText}>
        {translationFn(mcqConfig.lifelines.find((one) => one.label === label)?.text)}
      </AppText>
    </View>
  );
}
