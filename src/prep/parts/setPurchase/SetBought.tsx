/*
 * Tells the player which sets were bought and, below that, invites them to a community. The looks
 * of the set type supply the picture, the words and the config key of the community's link. The
 * invitation depends on that link alone, so the thanks appear with or without it.
 */
import { View } from 'react-native';
import { formatString } from '@/core/kit/text';
import { logger } from '@/core/services/logger';
import { remoteConfig, useRemoteConfig } from '@/core/services/remoteConfig';
import { snackbarRef } from '@/core/services/snackbarRef';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { links } from '@/platform/links';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { Bought } from '@/wallet/parts/Bought';
import { AppText } from '@/widgets/AppText';
import { BrandIcon } from '@/widgets/BrandIcon';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { OfferedSet } from '../../rules/setOffers';
import type { SetType } from '../../services/families';
import { setLooks } from './setLooks';
import { setPurchaseStyles } from './setPurchaseStyles';

type Props = { type: SetType; set: OfferedSet; onClose: () => void };

export function SetBought({ type, set, onClose }: Props) {
  const styles = setPurchaseStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { logo, name } = setLooks[type];
  // The title is the count followed by each translated part of the name: a `kbcCount` of 10 and
  // two parts give "10", the first and the second, with single spaces between them.
  return (
    <Bought
      testID="setPurchase"
      title={[set.kbcCount, ...name.map(translationFn)].join(' ')}
      onClose={onClose}
      picture={<Picture source={logo} resizeMode="contain" style={styles.prize} />}
    >
      <Community type={type} />
    </Bought>
  );
}

/** Where players of the game meet, if there is such a place. */
function Community({ type }: { type: SetType }) {
  const colors = useColors();
  const styles = setPurchaseStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { linkKey, name, description } = setLooks[type].community;
  // Each set type names its own config entry, so one type can have a community while another has
  // none.
  const link = useRemoteConfig(() => remoteConfig.getString(linkKey));
  // A link of nothing but spaces counts as none. This return has to stay below the hooks, since
  // React needs the same hooks in the same order on every render.
  if (!link.trim()) return null;

  // The button does not wait for this promise, so a failure has to be dealt with in here;
  // otherwise it would be an unhandled rejection.
  async function openWACommunityUrl() {
    try {
      // Without `await` a rejected promise would slip past the `catch`.
      await links.open(link);
    } catch (error) {
      logger.error('Error ::: found in openWACommunityUrl while opening link', error);
      // The player gets a general message in their own language, while the error itself goes to
      // the log.
      const words = translationFn(textKeys.somethingWentWrongPleaseTryAgain);
      snackbarRef.showSnackbar(words, 'error');
    }
  }

  return (
    <View style={styles.community}>
      <View style={styles.row}>
        <BrandIcon name="whatsapp" size={40} />
        <AppText style={[text.subHeadlineBold, styles.words]}>
          {formatString(translationFn(textKeys.joinExclusiveWhatsappCommunity), {
            name: translationFn(name),
          })}
        </AppText>
        <PrimaryButton
          testID="setPurchase.community"
          size="small"
          title={translationFn(textKeys.joinNow)}
          onPress={() => void openWACommunityUrl()}
        />
      </View>
      <AppText style={text.bodyMedium}>{translationFn(description)}</AppText>
    </View>
  );
}
