import { PlayButton } from '../AudioPlayer';
import { useAudioClip } from '../useAudioClip';

/** Beside an option that can be heard. */
export function ListenButton({ id, path }: { id: string; path: string }) {
  const { isPlaying, toggle } = useAudioClip(id, path);
  return <PlayButton isPlaying={isPlaying} onPress={toggle} />;
}
