/*
 * Fetches the film for a url to the device and plays the local copy, with a loader in its place
 * until the fetch has settled. Volume, onEnd and ref go straight to the player.
 */
import { useEffect, useState, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useNewestRequest } from '@/core/kit/useNewestRequest';
import { logger } from '@/core/services/logger';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { downloadedFile } from '@/platform/downloadedFile';
import { VideoView, type VideoHandle } from '@/platform/VideoView';
import { AppText } from '@/widgets/AppText';
import { LogoLoader } from '@/widgets/LogoLoader';

type Props = {
  url: string;
  loadingText?: string;
  volume?: number;
  onEnd?: () => void;
  ref?: Ref<VideoHandle>;
  style?: StyleProp<ViewStyle>;
};

/** Plays a film from the device, where it is fetched to once. */
export function CachedVideoPlayer({ url, loadingText, style, ...video }: Props) {
  const text = textStyles(useColors());
  // The url tells which fetch has settled last, the address what can be played. They are kept
  // together, so a changed url prop shows the loader at once, without another state for loading.
  const [film, setFilm] = useState<{ url: string; address?: string }>({ url: '' });
  const load = useNewestRequest(downloadedFile);
  useEffect(() => {
    load(url).then(
      (address) => address && setFilm({ url, address }),
      (error) => {
        logger.error('Error downloading video:', error);
        // The film before plays on.
        setFilm(({ address }) => ({ url, address }));
      },
    );
  }, [load, url]);
  if (film.url !== url) {
    return (
      <View style={[styles.loading, style]}>
        <LogoLoader size="large" />
        {loadingText ? <AppText style={text.bodyMedium}>{loadingText}</AppText> : null}
      </View>
    );
  }
  // There is no address if the fetch failed and no film came before it; an empty view then keeps
  // the styled place. The key mounts a new player for each new address.
  return film.address ? (
    <VideoView key={film.address} address={film.address} style={style} {...video} />
  ) : (
    <View style={style} />
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', justifyContent: 'center', gap: 10 },
});
