import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { LoaderScreen } from '@/widgets/LoaderScreen';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { Stage } from '../../services/play/play';
import { participationUIStyles } from './participationUIStyles';

type Props = { stage: Stage; isKnockout: boolean; leave: () => void };

/** Before the first question, and when there is none to come. */
export function WithoutQuestion({ stage, isKnockout, leave }: Props) {
  const colors = useColors();
  const styles = participationUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  if (stage === 'loading') return <LoaderScreen isLoading />;
  const isOut = stage === 'wasKnockedOut';
  const [text, color] = isOut
    ? [textKeys.youHaveBeenKnockedOutMessage, colors.shadesRed]
    : [textKeys.knockoutCompletedMessage, colors.shadesGreen];
  return (
    <LoaderScreen isLoading={false} isDefaultTextToShow={!isKnockout}>
      {isKnockout ? (
        <AppText testID="play.out" style={[styles.message, { color }]}>
          {translationFn(text)}
        </AppText>
      ) : null}
      <PrimaryButton testID="play.leave" title={translationFn(textKeys.goBack)} onPress={leave} />
    </LoaderScreen>
  );
}
