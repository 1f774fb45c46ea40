import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { sentenceCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { TopBar } from '@/widgets/TopBar';
import type { BellNotification } from '../../rules/notifications';
import { NotificationRow } from './NotificationRow';

export type BellRow = { _id: string } & (
  { heading: 'recent' | 'older' } | { heading?: undefined; notification: BellNotification }
);

type Props = {
  pages: EndlessPages<BellRow>;
  onNotificationPress: (notification: BellNotification) => void;
  onBackPress: () => void;
};

export function BellNotificationUI({ pages, onNotificationPress, onBackPress }: Props) {
  const colors = useColors();
  const { top, bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="bell" style={[styles.screen, { backgroundColor: colors.backgroundThemePrimary }]}>
      <TopBar title={translationFn(textKeys.bellNotifications)} onBackPress={onBackPress} />
      <EndlessList
        pages={pages}
        emptyText={translationFn(textKeys.thereAreNoNotificationsToView)}
        emptyPicture={generalImages.imgNoNotifications}
        rowHeight={92}
        contentContainerStyle={[column, { paddingTop: top + 62, paddingBottom: bottom + 16 }]}
        renderItem={(row) =>
          row.heading ? (
            <AppText
              role="heading"
              style={[textStyles(colors).subHeadlineSemiBold, styles.heading]}
            >
              {sentenceCase(translationFn(textKeys[row.heading]))}
            </AppText>
          ) : (
            <NotificationRow
              notification={row.notification}
              onPress={() => onNotificationPress(row.notification)}
            />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  heading: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 },
});
