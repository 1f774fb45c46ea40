/*
 * Shows the referred friends as an endless list, with their number in the title bar. The pages
 * come in ready made and go straight to EndlessList, which calls for one Friend per user; only the
 * total is read here. Styles are derived from the current colours through stylesFor.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import type { Person } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { Page } from '@/widgets/page/Page';

/**
 * The total is optional because it may not be known yet when the screen first appears.
 */
type Props = { users: EndlessPages<Person> & { total?: number }; onBackPress: () => void };

export function ReferredUserListUI({ users, onBackPress }: Props) {
  const { translationFn } = useCustomTranslation();
  const [referred, friends] = [textKeys.referred, textKeys.friends].map(translationFn);
  // Compared with undefined, not tested for truth, so that a total of 0 is still shown. The
  // trailing space belongs to the count: in English a title could read "Referred - 12 Friends",
  // and without a total "Referred Friends", with no stray dash or double space.
  const count = users.total === undefined ? '' : `- ${users.total} `;
  return (
    <Page testID="referredUsers" bar={{ title: `${referred} ${count}${friends}`, onBackPress }}>
      <EndlessList
        testID="referredUsers.list"
        pages={users}
        rowHeight={68}
        renderItem={(user) => <Friend user={user} />}
      />
    </Page>
  );
}

function Friend({ user }: { user: Person }) {
  const colors = useColors();
  const styles = referredUserListStyles(colors);
  // Undefined for a user without a thumbnail; the fallback picture is passed along for that case.
  const photo = user.profileThumbnailPhoto?.imageUrl;
  return (
    <View style={styles.row}>
      <View testID={`referredUsers.${user._id}`} style={styles.card}>
        <Picture source={{ uri: photo }} fallback={generalImages.imgUser} style={styles.photo} />
        <AppText numberOfLines={1} style={[textStyles(colors).subHeadlineSemiBold, styles.name]}>
          {user.name}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The space between cards is the bottom padding of the row, so it counts towards the height of
 * each item. The photo's radius of 16 is half its side of 32, which makes it a circle. The name
 * takes the remaining width, and with its limit of one line a long one is cut off instead of
 * widening the card.
 */
const referredUserListStyles = stylesFor((colors) =>
  StyleSheet.create({
    row: { ...column, paddingHorizontal: 16, paddingBottom: 12 },
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 12,
      borderRadius: 14,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    photo: { width: 32, height: 32, borderRadius: 16 },
    name: { flex: 1 },
  }),
);
