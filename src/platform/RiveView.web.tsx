/*
 * Plays a Rive animation on a canvas that fills the view. After mounting it loads the library and
 * its wasm file, then makes a player on the canvas. State names, and failures of the library or
 * the animation, go to the caller. Another address, artboard or state machine cleans the player up
 * and makes a new one.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type { RiveViewProps } from './RiveView';

const filling = { position: 'absolute', width: '100%', height: '100%' } as const;

async function loadLibrary() {
  const [rive, wasm] = await Promise.all([
    import('@rive-app/canvas'),
    import('@rive-app/canvas/rive.wasm'),
  ]);
  // Left alone, it fetches this file from the internet.
  rive.RuntimeLoader.setWasmUrl(String(wasm.default));
  return rive;
}

export function RiveView(props: RiveViewProps) {
  const { address, artboard, stateMachine, onState, onError, style } = props;
  const canvas = useRef<HTMLCanvasElement>(null);
  // Keeps the callbacks out of the effect's dependencies: a new function from the caller does not
  // restart the animation.
  const tellState = useEffectEvent(onState);
  const tellError = useEffectEvent(onError);

  useEffect(() => {
    let stop = () => {};
    let isWanted = true;
    loadLibrary().then(
      ({ Rive, Layout, Fit }) => {
        // After an unmount or a change during loading no player is made, as the cleanup has
        // already run and would not reach it.
        if (!isWanted || !canvas.current) return;
        const rive = new Rive({
          canvas: canvas.current,
          src: address,
          artboard,
          stateMachines: stateMachine,
          autoplay: true,
          layout: new Layout({ fit: Fit.Cover }),
          onLoad: () => rive.resizeDrawingSurfaceToCanvas(),
          onLoadError: (error) => tellError(error),
          onStateChange: ({ data }) => (data as string[]).forEach((name) => tellState(name)),
        });
        stop = () => rive.cleanup();
      },
      (error) => tellError(error),
    );
    return () => {
      isWanted = false;
      stop();
    };
  }, [address, artboard, stateMachine]);

  return (
    <View style={style}>
      <canvas ref={canvas} style={filling} />
    </View>
  );
}
