/*
 * Shows the logo and the app's name, and over them the dialog of an update offer once there is
 * one. The offer comes from a store outside, so it can appear or go while the splash is showing.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { LogoLoader } from '@/widgets/LogoLoader';
import { updateOffer } from './update/appUpdate';

/** Shown while the app starts; `start()` takes it away. */
export function Splash() {
  const colors = useColors();
  // The offer brings its own Modal component and is itself spread as the props of it. The store
  // has to return the same object until the offer changes, as snapshots are compared by identity.
  const offer = useSyncExternalStore(updateOffer.subscribe, updateOffer.get, updateOffer.get);
  return (
    <View
      testID="splash"
      style={[styles.screen, { backgroundColor: colors.backgroundThemePrimary }]}
    >
      <LogoLoader size={200} />
      <AppText style={styles.name}>{textKeys.vorNelle}</AppText>
      {offer ? <offer.Modal {...offer} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { marginTop: 24, fontFamily: 'Urbanist-Bold', fontSize: 50 },
});
