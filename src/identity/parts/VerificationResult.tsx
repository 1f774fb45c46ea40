/*
 * Chooses the text for the end of a verification, the caller's own on success and one general text
 * on failure, and passes the outcome, press handler and test id through to ResultView.
 */
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { ResultView } from '@/widgets/ResultView';

type Props = {
  isSuccess: boolean;
  /** What the player gets for it. */
  successText: TextKey;
  onPress: () => void;
  testID: string;
};

/** How a verification ended. */
export function VerificationResult({ successText, ...result }: Props) {
  const { translationFn } = useCustomTranslation();
  const text = result.isSuccess ? successText : textKeys.somethingWentWrongPleaseTryAgain;
  return <ResultView {...result} text={translationFn(text)} />;
}
