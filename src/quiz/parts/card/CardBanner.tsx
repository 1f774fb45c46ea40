import { StyleSheet } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { Picture } from '@/platform/Picture';

/** The picture at the head of a card, twice as wide as high. */
export const CardBanner = ({ address }: { address: string | undefined }) => (
  <Picture
    source={{ uri: address }}
    fallback={generalImages.imgBannerPlaceholder}
    resizeMode="cover"
    style={styles.picture}
  />
);

const styles = StyleSheet.create({
  // Without `auto` the file's own height counts.
  picture: { width: '100%', height: 'auto', aspectRatio: 2 },
});
