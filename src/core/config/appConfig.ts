import { Platform } from 'react-native';
import { environment } from '@/platform/environment';

const { CONTENT_URL, MAKER_URL, WEB_URL } = environment;

/** Fixed settings of the app: how it names itself, where it keeps things, where links lead. */
export const appConfig = {
  iosAppId: process.env.EXPO_PUBLIC_IOS_APP_ID ?? '',
  /** The service knows two clients; the browser passes for the first. */
  source: Platform.OS === 'ios' ? 'vornelle_ios' : 'vornelle_android',

  isAPILogEnabled: false,
  isNotificationLogEnabled: false,

  // Keys of the device storage. The first holds the signed-in player.
  productName: 'vorNelle',
  userDeviceMetaInfo: 'userDeviceMetaInfo',
  passInfo: 'passInfo',
  userActionBasedInfo: 'userActionBasedInfo',
  gtlPreloginQuestions: 'gtlPreloginQuestions',
  tfPreloginQuestions: 'tfPreloginQuestions',
  gtcPreloginQuestions: 'gtcPreloginQuestions',
  gtmPreloginQuestions: 'gtmPreloginQuestions',
  gtsPreloginQuestions: 'gtsPreloginQuestions',
  gtaPreloginQuestions: 'gtaPreloginQuestions',
  activeAppIcon: 'activeAppIcon',

  // Web pages
  privacyPolicyUrl: `${MAKER_URL}/vn-pp`,
  termsAndConditionsUrl: `${MAKER_URL}/vn-tc`,
  contactUsUrl: `${MAKER_URL}/#contact-us`,
  supportEmail: process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? 'support@vornelle.example',
  proPassLink: `${WEB_URL}/m/propass?action=pass_detail`,
  lifelineLink: `${WEB_URL}/m/lifeline?action=lifeline_detail`,
  quizzesListLink: `${WEB_URL}/m/quizzes?action=quizzes`,

  // Folders of pictures, then single pictures
  leaguesCategoryBaseUrl: `${CONTENT_URL}/vornelle/league/`,
  arenaBgBaseUrl: `${CONTENT_URL}/vornelle/arena/`,
  challengeCategoryBaseUrl: `${CONTENT_URL}/vornelle/duel/`,
  sscCglGABannerBaseUrl: `${CONTENT_URL}/vornelle/ssc-cgl/ssc_cgl_ga.png`,
  sscCglECBannerBaseUrl: `${CONTENT_URL}/vornelle/ssc-cgl/ssc_cgl_ec.png`,
  sscCglQABannerBaseUrl: `${CONTENT_URL}/vornelle/ssc-cgl/ssc_cgl_qa.png`,

  /** Until this instant (midnight UTC) quizzes of a league take the benefits of the pass. */
  leaguesProPassParticipationAllowedDateTill: '2025-05-10',

  // Size of the first bundle of preparation sets: fastest finger first, KBC, the exam's papers
  firstPrepareSetCount: 25,
  firstPrepareSetCountKBC: 15,
  firstPrepareSetCountSSCGA: 20,
  firstPrepareSetCountSSCEC: 20,
  firstPrepareSetCountSSCQA: 20,
} as const;
