const { withMainActivity } = require('expo/config-plugins');

/**
 * Android ends an app that nobody looks at. When the player comes back, it makes the activity anew with
 * the intent of its first start, and the link or notification of that time would open once more. What
 * is opened meanwhile comes afterwards, before there is JavaScript to hear of it: the activity keeps it.
 */
const onCreate = `override fun onCreate(savedInstanceState: Bundle?) {
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)
`;
const onNewIntent = `override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  `;
const places = [
  ['import android.os.Build\n', (found) => `import android.content.Intent\n${found}`],
  ['override fun onCreate(savedInstanceState: Bundle?) {\n', () => onNewIntent + onCreate],
];

module.exports = (config) =>
  withMainActivity(config, (project) => {
    const { modResults } = project;
    for (const [found, write] of places) {
      if (!modResults.contents.includes(found)) throw new Error(`MainActivity has no ${found}`);
      modResults.contents = modResults.contents.replace(found, write);
    }
    return project;
  });
