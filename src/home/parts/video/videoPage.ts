import { withQuery } from '@/core/services/http';
import { environment } from '@/platform/environment';
import { readVideoId } from '../../rules/videoId';

const site = environment.VIDEO_URL;
const [origin] = site.match(/^https?:\/\/[^/]+/) ?? [];

/** The player of a video without its own controls; '' when the id is none. */
export function getEmbedAddress(videoId: string): string {
  const id = readVideoId(videoId);
  if (!id) return '';
  return withQuery(`${site}/embed/${id}`, {
    autoplay: 1,
    playsinline: 1,
    mute: 0,
    enablejsapi: 1,
    controls: 0,
    modestbranding: 1,
    showinfo: 0,
    rel: 0,
    fs: 0,
    iv_load_policy: 3,
  });
}

/** Runs in the page: `video` is what the app calls. It speaks to the player by messages alone. */
const script = `
  const frame = document.getElementById('youtube-player');
  const tell = (message) => frame.contentWindow.postMessage(JSON.stringify(message), '*');
  const order = (func) => isReady && tell({ event: 'command', func, args: [] });
  let isReady = false;
  let isMuted = false;
  const applySound = () => order(isMuted ? 'mute' : 'unMute');
  window.video = {
    setMuted(value) {
      isMuted = value;
      applySound();
    },
    resume: () => order('playVideo'),
    stop: () => order('stopVideo'),
  };
  // The video player answers no message before it has started, and sends none before it was greeted.
  const greeting = setInterval(() => tell({ event: 'listening', channel: 'widget' }), 250);
  addEventListener('message', ({ source, data }) => {
    if (source !== frame.contentWindow) return;
    const { event, info } = JSON.parse(data);
    clearInterval(greeting);
    if (!isReady || event === 'onReady') {
      isReady = true;
      applySound();
    }
    const hasEnded = info === 0 ? event === 'onStateChange' : info?.playerState === 0;
    if (hasEnded) order('playVideo');
  });
`;

/** What the app may ask of the page. A page without a player does nothing. */
export type VideoOrder = 'setMuted(true)' | 'setMuted(false)' | 'resume()' | 'stop()';

export const getOrderScript = (order: VideoOrder) => `window.video?.${order}`;

/**
 * The page around the player. In a browser it belongs to the app's own origin, so it takes no
 * script from outside, and the player stays in a frame that it can neither leave nor lead away.
 * `scale` shrinks a player that would not run in the size in which it is shown.
 */
export const buildVideoPage = (videoId: string, scale = 1) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta http-equiv="Content-Security-Policy"
  content="default-src 'none'; frame-src ${origin}; script-src 'unsafe-inline'; style-src 'unsafe-inline'">
<style>
  body { margin: -1px; padding: 0; overflow: hidden; background: black }
  iframe {
    width: ${100 / scale}%; aspect-ratio: 9 / 16; border: 0; pointer-events: none;
    transform: scale(${scale}); transform-origin: 0 0;
  }
</style>
<iframe
  id="youtube-player"
  src="${getEmbedAddress(videoId).replaceAll('&', '&amp;')}"
  allow="autoplay; encrypted-media"
  sandbox="allow-scripts allow-same-origin allow-presentation"
></iframe>
<script>${script}</script>`;
