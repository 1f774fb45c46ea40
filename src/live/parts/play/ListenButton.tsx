import { PlayButton } from '@/widgets/audio/AudioPlayer';
import { useAudioClip } from '@/widgets/audio/useAudioClip';

/** Beside an option that can be heard. */
export function ListenButton({ id, path }: { id: string; path: string }) {
  const { isPlaying, toggle } = useAudioClip(id, path);
  return <PlayButton isPlaying={isPlaying} onPress={toggle} />;
}
