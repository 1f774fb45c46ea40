/*
 * Draws a Rive animation through the native library, with an empty view of the same style until
 * that library has loaded. States and errors go on to the caller; the name of the machine that
 * changed is dropped on the way.
 */
import { View, type ViewStyle } from 'react-native';

import { useLibrary } from './useLibrary';

export interface RiveViewProps {
  address: string;
  artboard: string;
  stateMachine: string;
  /** Each state that the animation enters. */
  onState: (name: string) => void;
  onError: (error: unknown) => void;
  style?: ViewStyle;
}

const library = () => import('rive-react-native');

/** Plays an animation with states from an address. */
export function RiveView(props: RiveViewProps) {
  const { address, artboard, stateMachine, onState, onError, style } = props;
  const rive = useLibrary(library);
  if (!rive) return <View style={style} />;
  return (
    <rive.default
      url={address}
      artboardName={artboard}
      stateMachineName={stateMachine}
      autoplay
      fit={rive.Fit.Cover}
      onStateChanged={(_machine, state) => onState(state)}
      onError={onError}
      style={style}
    />
  );
}
