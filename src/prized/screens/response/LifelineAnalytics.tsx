/*
 * Shows three counts for one question side by side: lifelines used, right answers and wrong
 * answers. A small table pairs each count's name with its icon and caption, and the number itself
 * is looked up in a flat record by question and name.
 */
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { questionResponseStyles } from './questionResponseStyles';

/**
 * The record's keys join the question and the count with a colon: for a questionId of 'q7', the
 * wrong answers stand under 'q7:answeredWronglyCount'.
 */
type Props = { analytics: Readonly<Record<string, number>>; questionId: string };

/** How all players fared on a question. */
export function LifelineAnalytics({ analytics, questionId }: Props) {
  const colors = useColors();
  const styles = questionResponseStyles(colors);
  const { bodyExtraBold, captionMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Each name is the second half of a key in `analytics`, so its spelling has to match. A name
  // that isn't found raises no error but shows 0, just like a question without any counts.
  const columns = [
    {
      name: 'lifelineUsedCount',
      icon: <Picture source={generalImages.icLifeline} style={styles.lifeline} />,
      caption: textKeys.usedLifeline,
    },
    {
      name: 'answeredCorrectlyCount',
      icon: <Icon name="check" size={20} color={colors.shadesGreen} />,
      caption: textKeys.gotItRight,
    },
    {
      name: 'answeredWronglyCount',
      icon: <Icon name="close" size={20} color={colors.shadesRed} />,
      caption: textKeys.gotItWrong,
    },
  ];
  return (
    <View testID="response.analytics" style={styles.analytics}>
      {columns.map(({ name, icon, caption }) => (
        <View key={name} style={styles.column}>
          <View style={styles.count}>
            {icon}
            <AppText style={bodyExtraBold}>{analytics[`${questionId}:${name}`] ?? 0}</AppText>
          </View>
          <AppText style={[captionMedium, labelsSecondary]}>{translationFn(caption)}</AppText>
        </View>
      ))}
    </View>
  );
}
