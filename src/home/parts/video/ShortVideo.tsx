/*
 * Plays one video inside a web page and lays a mute button over it. Orders travel one way: a
 * press, or a call on the handle that the parent holds, becomes a `VideoOrder`, and
 * `getOrderScript` turns it into a script that the page runs. The mute state lives here and not in
 * the page, because the page is thrown away whenever the screen loses focus and a new one is built
 * on return.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFocused } from '@/core/navigation/useRoute';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';
import { textKeys } from '@/texts/textKeys';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { buildVideoPage, getOrderScript, type VideoOrder } from './videoPage';

export type ShortVideoHandle = { resume: () => void; stop: () => void };

type Props = {
  ref: Ref<ShortVideoHandle>;
  videoId: string;
  /** How much smaller than its own size the player is shown, 0 to 1. */
  scale?: number;
  buttonSize: number;
  /**
   * Called at each load of the page, so it can come again after another screen has been opened and
   * left.
   */
  onLoad?: () => void;
};

/** A short video that fills its parent, plays over and over, and can only be muted. */
export function ShortVideo({ ref, videoId, scale, buttonSize, onLoad }: Props) {
  const colors = useColors();
  const styles = shortVideoStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Null while no page is mounted. An order given then is dropped, not queued, so whatever must
  // outlast a page has to be sent again in `onLoad`.
  const page = useRef<WebPageHandle>(null);
  const isFocused = useIsFocused();
  // Outlives the page: a new page starts with its sound on, and a player who had muted the old one
  // is muted again by the load handler.
  const [isMuted, setIsMuted] = useState(false);
  const order = (wish: VideoOrder) => page.current?.run(getOrderScript(wish));
  const tellSound = (muted: boolean) => order(muted ? 'setMuted(true)' : 'setMuted(false)');
  useImperativeHandle(ref, () => ({
    resume: () => order('resume()'),
    stop: () => order('stop()'),
  }));
  return (
    <>
      {/* Below another screen, such as a quiz that begins, it would sound on, and take the line. */}
      {isFocused ? (
        <WebPage
          ref={page}
          testID="shortVideo"
          html={buildVideoPage(videoId, scale)}
          style={styles.page}
          onLoad={() => {
            // The button may have been pressed while there was no page yet.
            tellSound(isMuted);
            onLoad?.();
          }}
        />
      ) : (
        <View style={styles.page} />
      )}
      <Tappable
        testID="shortVideo.mute"
        role="switch"
        aria-checked={isMuted}
        label={translationFn(textKeys.mute)}
        hitSlop={12}
        onPress={() => {
          // Both lines read the `isMuted` of the same render, so the page and the state get the
          // same new value.
          tellSound(!isMuted);
          setIsMuted(!isMuted);
        }}
        style={[styles.button, styles.mute, { width: buttonSize, height: buttonSize }]}
      >
        <Icon
          name={isMuted ? 'volumeOff' : 'volumeUp'}
          size={20}
          color={colors.nonAdaptableLightText}
        />
      </Tappable>
    </>
  );
}

/**
 * Shared with the two players that frame this video. `button` has no edges or size of its own, so
 * each use adds them.
 */
export const shortVideoStyles = stylesFor((colors) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: 'black' },
    frame: {
      overflow: 'hidden',
      borderRadius: 16,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
    },
    button: {
      position: 'absolute',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 6,
      backgroundColor: colors.fillPrimary,
    },
    mute: { right: 10, bottom: 10 },
  }),
);
