/*
 * Plays a film in a video element that fills the view, starting by itself and fitted whole. The
 * handle lets the parent jump to a second and play on from there.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { VideoViewProps } from './VideoView';

const filling = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'contain',
} as const;

export function VideoView({ address, style, volume = 1, onEnd, ref, testID }: VideoViewProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    // Volume is a property of the element with no attribute for it, so it is set through the ref.
    if (video.current) video.current.volume = volume;
  }, [volume]);

  useImperativeHandle(ref, () => ({
    playFrom(seconds) {
      if (!video.current) return;
      video.current.currentTime = seconds;
      // A browser that refuses to play rejects the promise; the film then stays at the new second.
      video.current.play().catch(() => undefined);
    },
  }));

  return (
    <View style={style} testID={testID}>
      <video
        ref={video}
        src={address}
        // Only a silent film may start before the page has been touched.
        muted={volume === 0}
        autoPlay
        playsInline
        onEnded={onEnd}
        style={filling}
      />
    </View>
  );
}
