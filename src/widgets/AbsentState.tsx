import { View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { EmptyState } from './EmptyState';
import { FailedState } from './FailedState';
import { LogoLoader } from './LogoLoader';
import { PrimaryButton } from './PrimaryButton';
import { ToQuizzes } from './ToQuizzes';
import { WayOut } from './WayOut';

type Props = {
  /** As `useLoaded` gives it. */
  phase: LoadedPhase;
  onRetry: () => unknown;
  /** For screens without a bar that leads back. */
  onLeave?: () => void;
  /** Says what is not there, where more is known. */
  goneText?: string;
  gonePicture?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
};

/** In place of content that is not there: on its way, gone for good, or to be asked for again. */
export function AbsentState(props: Props) {
  const { phase, onRetry, onLeave, goneText, gonePicture, style } = props;
  const { translationFn } = useCustomTranslation();
  if (phase === 'loading' || phase === 'ready') {
    return (
      <View testID="absentState.loading" style={[{ justifyContent: 'center', padding: 24 }, style]}>
        <LogoLoader size={70} />
        <WayOut onLeave={onLeave} />
      </View>
    );
  }
  const wayOut = onLeave ? (
    <PrimaryButton
      testID="absentState.leave"
      look="outlined"
      title={translationFn(textKeys.goBack)}
      onPress={onLeave}
      style={{ minWidth: 180 }}
    />
  ) : null;
  return phase === 'failed' ? (
    <FailedState onRetry={() => void onRetry()} style={style}>
      {wayOut}
    </FailedState>
  ) : (
    <EmptyState
      testID="absentState.gone"
      text={goneText ?? translationFn(textKeys.contentNotFound)}
      picture={gonePicture}
      style={style}
    >
      {wayOut ?? <ToQuizzes />}
    </EmptyState>
  );
}
