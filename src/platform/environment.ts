import { Platform } from 'react-native';

/**
 * The origin of the quiz service. An exported web page talks to the server that it came from;
 * `npm start` names the local service, a phone build names the real one.
 */
const origin =
  process.env.EXPO_PUBLIC_SERVICE_URL ?? (Platform.OS === 'web' ? '' : 'http://localhost:8787');

/** The main service's parts may run elsewhere; an empty line in `.env` names no address either. */
const social = process.env.EXPO_PUBLIC_SOCIAL_URL || origin;
const uploads = process.env.EXPO_PUBLIC_UPLOAD_URL || origin;
const games = process.env.EXPO_PUBLIC_GAMES_URL || origin;

export const environment = {
  /** Product analytics are sent only when this is true. */
  PRODUCTION: process.env.EXPO_PUBLIC_PRODUCTION === 'true',
  ENV: process.env.EXPO_PUBLIC_PRODUCTION === 'true' ? 'production' : 'local',
  SVC_URL: `${origin}/v1/api/`,
  SVC_URL_V2: `${origin}/v2/api/`,
  SOCIAL_BASE_URL: social,
  SOCIAL_URL: `${social}/v1/api/`,
  SOCIAL_URL_V2: `${social}/v2/api/`,
  SOCIAL_UPLOADER_URL: `${uploads}/v1/api/`,
  VORNELLE_URL_V1: `${games}/v1/api/`,
  /** Where pictures come from that are not packed with the app. */
  CONTENT_URL: process.env.EXPO_PUBLIC_CONTENT_URL ?? `${origin}/media`,
  /** The product's web pages, to which shared links lead. */
  WEB_URL: process.env.EXPO_PUBLIC_WEB_URL ?? 'https://vornelle.example',
  /** The maker's web pages. */
  MAKER_URL: process.env.EXPO_PUBLIC_MAKER_URL ?? 'https://jorvaxen.example',
  /** Where the hint of the day is played from. */
  VIDEO_URL: process.env.EXPO_PUBLIC_VIDEO_URL ?? 'https://www.youtube.com',
  MIXPANEL_TOKEN: process.env.EXPO_PUBLIC_MIXPANEL_TOKEN ?? '',
  WEB_CLIENT_ID: process.env.EXPO_PUBLIC_WEB_CLIENT_ID ?? '',
  PACKAGE_NAME: 'com.vornelle',
} as const;
