/*
 * Draws a grey strip, 50 high, where the phone has its banner, and reports it as loaded once it is
 * mounted.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { BannerAdvertProps } from './BannerAdvert';

export function BannerAdvert({ onLoaded }: BannerAdvertProps) {
  // Lets the effect run on mount alone and still call the newest callback.
  const load = useEffectEvent(onLoaded);
  useEffect(() => {
    load();
  }, []);
  return (
    <View style={styles.banner} testID="advert.banner">
      <Text style={styles.text}>Advert</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#8886',
  },
  text: { color: '#777', fontSize: 12 },
});
