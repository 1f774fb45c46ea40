/*
 * Holds the colours, logo, texts and community that go with each type of set. The two show types
 * are written out and share one community, while the three exam papers are built by one function
 * from a text key and a logo. Texts are kept as keys and the community link as a remote config
 * key, so neither wording nor address is fixed here.
 */
import type { ImageSourcePropType } from 'react-native';
import { prepareImages as images } from '@/assets/images/prepare';
import type { RemoteConfigKey } from '@/core/config/remoteConfigKeys';
import type { Colors } from '@/core/theme/themes';
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { SetType } from '../../services/families';

/**
 * The ground is a function of the theme's colours, so that a look can follow the theme although
 * the table itself is built just once.
 */
export type SetLook = {
  /** From left to right. */
  getGround: (colors: Colors) => readonly string[];
  logo: ImageSourcePropType;
  /** Under the logo, where that does not say it. */
  label?: TextKey;
  /** In "… more {type} question sets". */
  type: TextKey;
  /** What has been bought, in one or two parts. */
  name: readonly TextKey[];
  community: { linkKey: RemoteConfigKey; name: TextKey; description: TextKey };
};

const showCommunity: SetLook['community'] = {
  linkKey: 'waCommunityKBCInviteLink',
  name: textKeys.kbcPrep,
  description: textKeys.joinKbcPrepExclusiveWhatsappCommunityDescription,
};

/**
 * The paper's key is used three times: as label, as type and as the second part of the name, after
 * the exam's own key.
 */
const exam = (paper: TextKey, logo: ImageSourcePropType): SetLook => ({
  getGround: ({ shadesGoldenBrown, shadesDarkCoffee }) => [shadesGoldenBrown, shadesDarkCoffee],
  logo,
  label: paper,
  type: paper,
  name: [textKeys.ssc_cgl_tier1, paper],
  community: {
    linkKey: 'waCommunitySSCInviteLink',
    name: textKeys.ssc_cgl_tier1,
    description: textKeys.joinSSCCGLExclusiveWhatsappCommunityDescription,
  },
});

/**
 * The Record over SetType makes the compiler ask for a look as soon as a new type is added.
 */
export const setLooks: Readonly<Record<SetType, SetLook>> = {
  kaun_banega_crorepati: {
    // Fixed colours: the theme passed in is ignored, unlike in the exam looks.
    getGround: () => ['#884ea2', '#41075e'],
    logo: images.icKbcLogo,
    type: textKeys.kbc,
    name: [textKeys.kbc],
    community: showCommunity,
  },
  fastest_finger_first: {
    getGround: () => ['#000845', '#2560D4'],
    logo: images.icFffLogo,
    label: textKeys.fastestFingersFirst,
    type: textKeys.fastestFingersFirst,
    name: [textKeys.fastestFingersFirst],
    community: showCommunity,
  },
  ssc_cgl_tier_one_general_awareness: exam(textKeys.ssc_cgl_tier1_ga, images.sscSetBuyLogo),
  ssc_cgl_tier_one_english_comprehension: exam(
    textKeys.ssc_cgl_tier1_ec,
    images.sscEnglishSetBuyLogo,
  ),
  ssc_cgl_tier_one_quantitative_aptitude: exam(textKeys.ssc_cgl_tier1_qa, images.sscSetBuyLogo),
};
