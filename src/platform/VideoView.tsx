import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, VideoView as NativeVideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useImperativeHandle, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoHandle {
  /** Plays on from the given second. */
  playFrom(seconds: number): void;
}

export interface VideoViewProps {
  /** Of a film on the device or in the net. */
  address: string;
  style?: StyleProp<ViewStyle>;
  /** From 0 to 1. A silent film leaves the sound of other apps alone. */
  volume?: number;
  onEnd?: () => void;
  ref?: Ref<VideoHandle>;
  testID?: string;
}

function setVolume(player: VideoPlayer, volume: number) {
  player.volume = volume;
  player.audioMixingMode = volume > 0 ? 'auto' : 'mixWithOthers';
}

function playFrom(player: VideoPlayer, seconds: number) {
  player.currentTime = seconds;
  player.play();
}

/** Plays a film as soon as it is shown, fitted whole, without controls. */
export function VideoView({ address, style, volume = 1, onEnd, ref, testID }: VideoViewProps) {
  const player = useVideoPlayer(address);
  const { status } = useEvent(player, 'statusChange', { status: player.status });

  useEventListener(player, 'playToEnd', () => onEnd?.());

  useEffect(() => setVolume(player, volume), [player, volume]);

  useEffect(() => {
    if (status === 'readyToPlay') player.play();
  }, [player, status]);

  useImperativeHandle(
    ref,
    () => ({
      playFrom: (seconds) => playFrom(player, seconds),
    }),
    [player],
  );

  return (
    <NativeVideoView
      player={player}
      style={style}
      nativeControls={false}
      contentFit="contain"
      testID={testID}
    />
  );
}
