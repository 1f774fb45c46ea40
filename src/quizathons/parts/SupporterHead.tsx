/*
 * Puts the round logo beside the name and, for an organiser, a small badge with its kind.
 * Organisers and sponsors share this head, so it tells them apart by the presence of
 * `organiserType` and needs no flag from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { sentenceTitleCase } from '@/core/kit/text';
import type { Organiser, Sponsor } from '@/core/services/records/quizathon';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { SupporterLogo } from './SupporterLogo';

/** Logo and name of an organiser or a sponsor, and what kind of organiser it is. */
export function SupporterHead({ supporter }: { supporter: Organiser | Sponsor }) {
  const colors = useColors();
  const styles = supporterStyles(colors);
  const { subHeadlineBold, captionSemiBold } = textStyles(colors);
  // The `in` check narrows the union before the field is read. A supporter without the field gets
  // undefined, and that, like an empty type, leaves the badge out instead of drawing an empty
  // pill.
  const type = 'organiserType' in supporter ? supporter.organiserType : undefined;
  return (
    <View style={styles.head}>
      <SupporterLogo logo={supporter.logo} />
      <View style={styles.names}>
        <AppText role="heading" style={subHeadlineBold}>
          {supporter.name}
        </AppText>
        {type ? (
          <AppText style={[captionSemiBold, styles.type]}>{sentenceTitleCase(type)}</AppText>
        ) : null}
      </View>
    </View>
  );
}

/**
 * `flex-start` keeps the badge as wide as its word; stretched, it would fill the column.
 */
const supporterStyles = stylesFor((colors) =>
  StyleSheet.create({
    head: { flexDirection: 'row', alignItems: 'center', gap: 14 },
    names: { flex: 1, alignItems: 'flex-start', gap: 6 },
    type: {
      overflow: 'hidden',
      paddingHorizontal: 10,
      paddingVertical: 4,
      borderRadius: 10,
      backgroundColor: colors.fillTertiary,
    },
  }),
);
