import { useMemo, type ReactNode } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';
import { isFetched } from './fetchPicture';
import { useBrokenPicture } from './useBrokenPicture';

export interface PictureProps {
  source: ImageSourcePropType;
  /** Stands in for a picture without an address, or one that cannot be had. */
  fallback?: ImageSourcePropType;
  /** How it fills a frame of another shape. */
  resizeMode?: 'cover' | 'contain';
  /** Fills the picture's shape with one colour. */
  tintColor?: string;
  style?: StyleProp<ImageStyle>;
  /** With the picture's own size. */
  onLoad?: (size: { width: number; height: number }) => void;
  role?: 'img';
  'aria-label'?: string;
  testID?: string;
}

/** Every picture that is no drawing and does not move by itself. */
export function Picture({ source, fallback, onLoad, ...props }: PictureProps): ReactNode {
  const address = typeof source === 'object' && 'uri' in source ? source.uri : undefined;
  const { isBroken, round, noteBroken } = useBrokenPicture(address);
  const isMissing = typeof source === 'object' && (!address || isBroken);
  // Decided once: another source would be loaded anew.
  const isThere = useMemo(() => isFetched(address), [address]);
  const wanted = isThere ? ({ uri: address, cache: 'force-cache' } as const) : source;
  return (
    <Image
      // The same address is read again only by a new view.
      key={round}
      {...props}
      // Else an iPhone would not say its name.
      accessible={Boolean(props['aria-label'])}
      source={isMissing && fallback ? fallback : wanted}
      onError={noteBroken}
      onLoad={onLoad && (({ nativeEvent }) => onLoad(nativeEvent.source))}
    />
  );
}
