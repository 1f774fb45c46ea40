import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { EmptyState } from './EmptyState';
import { useFoot } from './layers/useFoot';
import { PrimaryButton } from './PrimaryButton';
import { useTroubleText } from './useTroubleText';

type Props = {
  onRetry: () => void;
  isRetrying?: boolean;
  /** What went wrong, where more is known. */
  text?: string;
  /** What else the player can do. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** In place of content that did not come: a missing answer is not an empty list. */
export function FailedState({ onRetry, isRetrying, text, children, style }: Props) {
  const { translationFn } = useCustomTranslation();
  const reason = useTroubleText();
  return (
    <EmptyState
      testID="failedState"
      text={text ?? reason}
      // On a small phone a message at the bottom would lie on the button.
      onLayout={useFoot(Infinity)}
      style={style}
    >
      <PrimaryButton
        testID="failedState.retry"
        title={translationFn(textKeys.tryAgain)}
        isBusy={isRetrying}
        onPress={onRetry}
        style={{ minWidth: 180 }}
      />
      {children}
    </EmptyState>
  );
}
