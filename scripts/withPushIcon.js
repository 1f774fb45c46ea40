const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Android draws some messages by itself: those that the operators write in Firebase. Without a picture named
 * here it shows them as a grey square.
 */
module.exports = (config, { name }) =>
  withAndroidManifest(config, (project) => {
    const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;
    addMetaDataItemToMainApplication(
      getMainApplicationOrThrow(project.modResults),
      'com.google.firebase.messaging.default_notification_icon',
      `@drawable/${name}`,
      'resource',
    );
    return project;
  });
