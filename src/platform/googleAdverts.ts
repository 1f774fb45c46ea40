type GoogleAdverts = typeof import('react-native-google-mobile-ads');

let started: Promise<GoogleAdverts> | undefined;

async function start(): Promise<GoogleAdverts> {
  const adverts = await import('react-native-google-mobile-ads');
  await adverts.MobileAds().initialize();
  return adverts;
}

/** The advert library, read and started when the first advert is asked for. */
export const googleAdverts = (): Promise<GoogleAdverts> => (started ??= start());
