/*
 * Draws the notifications page as one endless list in which headings and notifications are both
 * rows. The rows arrive already grouped and in order, and a row's `heading` decides whether it
 * becomes a heading text or a `NotificationRow`. A press is passed up together with the
 * notification of that row; the page keeps no state of its own.
 */
import { StyleSheet } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { sentenceCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { Page } from '@/widgets/page/Page';
import type { BellNotification } from '../../rules/notifications';
import { NotificationRow } from './NotificationRow';

/**
 * `heading` tells the two kinds of row apart: once it is found to be missing, TypeScript knows
 * that `notification` is there. Its value is also a key of `textKeys`, so a new heading needs a
 * text under the same name.
 */
export type BellRow = { _id: string } & (
  { heading: 'recent' | 'older' } | { heading?: undefined; notification: BellNotification }
);

type Props = {
  /**
   * The items include the headings, so their number can be higher than the number of
   * notifications.
   */
  pages: EndlessPages<BellRow>;
  onNotificationPress: (notification: BellNotification) => void;
  onBackPress: () => void;
};

export function BellNotificationUI({ pages, onNotificationPress, onBackPress }: Props) {
  const { subHeadlineSemiBold } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <Page testID="bell" bar={{ title: translationFn(textKeys.bellNotifications), onBackPress }}>
      <EndlessList
        pages={pages}
        emptyText={translationFn(textKeys.thereAreNoNotificationsToView)}
        emptyPicture={generalImages.imgNoNotifications}
        rowHeight={92}
        contentContainerStyle={column}
        renderItem={(row) =>
          row.heading ? (
            <AppText role="heading" style={[subHeadlineSemiBold, styles.heading]}>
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
    </Page>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16, paddingVertical: 4 },
});
