import { StyleSheet } from 'react-native';
import { homeImages } from '@/assets/images/home';
import { Picture } from '@/platform/Picture';

/** Marks the card that it is drawn on as a quiz for pass members. */
export function ProPassExclusiveChip({ mcqType }: { mcqType?: string }) {
  return mcqType === 'pass_exclusive' ? (
    <Picture source={homeImages.imgProExclusiveChip} style={styles.chip} />
  ) : null;
}

const styles = StyleSheet.create({
  chip: { position: 'absolute', zIndex: 1, top: 7, left: 5, width: 60, height: 24 },
});
