const { copyFileSync } = require('node:fs');
const { basename, join } = require('node:path');
const { IOSConfig, withDangerousMod } = require('expo/config-plugins');

/**
 * The App Store takes no icon with an alpha channel, and `expo-alternate-app-icons` writes one. The
 * picture itself has none and the right size: it is put in place as it is. What stands first in the
 * list of plugins writes last.
 */
module.exports = (config, { name, picture }) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      const { platformProjectRoot, projectRoot } = project.modRequest;
      const folder = IOSConfig.XcodeUtils.getProjectName(projectRoot);
      const set = join(platformProjectRoot, folder, 'Images.xcassets', `${name}.appiconset`);
      copyFileSync(join(projectRoot, picture), join(set, basename(picture)));
      return project;
    },
  ]);
