/*
 * Draws the content of the prize sheet: the total prize pool, the event's prize description, and
 * below them a card for each certificate. The outer component maps the certificates to cards and
 * hands the same press handler to each. A card gets its title, description and button label as
 * text keys and translates them while it is drawn. Neither component keeps state, so what is shown
 * follows entirely from the props, the theme and the language.
 */
import { View } from 'react-native';
import { formatPrize } from '@/core/kit/money';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { CertificateInfo } from '../../rules/getPrizeBottomSheetInfo';
import { certificateStyles } from './certificateStyles';

type Props = {
  quizathon: Quizathon;
  /**
   * The kind of an entry is its React key and ends the testID of its button, so two entries must
   * not share one. An empty list leaves the total and the description alone in the sheet.
   */
  certificates: readonly CertificateInfo[];
  /**
   * Called without arguments, so the handler cannot tell which card was pressed.
   */
  onPress: () => void;
};

export function QuizathonPrizeBottomSheet({ quizathon, certificates, onPress }: Props) {
  const colors = useColors();
  const styles = certificateStyles(colors);
  const { headlineBold, bodyMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const total = translationFn(textKeys.totalPrizePool);
  return (
    <View testID="quizathonPrizes" style={styles.content}>
      <AppText role="heading" style={headlineBold}>
        {`${total} - ${formatPrize(quizathon.totalPrizeAmount)}`}
      </AppText>
      <AppText style={[bodyMedium, styles.words]}>{quizathon.prizeDescription}</AppText>
      {certificates.map((info) => (
        <QuizathonCertificateCard key={info.kind} info={info} onPress={onPress} />
      ))}
    </View>
  );
}

type CardProps = { info: CertificateInfo; onPress: () => void };

/**
 * Where `isEnabled` is false only the button is disabled; the sample picture and the texts stay as
 * they are.
 */
function QuizathonCertificateCard({ info, onPress }: CardProps) {
  const colors = useColors();
  const styles = certificateStyles(colors);
  const { subHeadlineBold, captionMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.card}>
      <AppText role="heading" style={subHeadlineBold}>
        {translationFn(info.title)}
      </AppText>
      <View style={styles.row}>
        <Picture source={{ uri: info.image }} resizeMode="cover" style={styles.sample} />
        <View style={styles.side}>
          <AppText style={[captionMedium, styles.words]}>{translationFn(info.description)}</AppText>
          <PrimaryButton
            testID={`certificate.${info.kind}`}
            size="small"
            title={translationFn(info.button)}
            disabled={!info.isEnabled}
            onPress={onPress}
          />
        </View>
      </View>
    </View>
  );
}
