import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

/** What the app's activity does otherwise than the template's, by the template's own words. */
const changes = (name: string) => [
  // The native side asks for the app's root component by this name.
  ['getMainComponentName(): String = "main"', `getMainComponentName(): String = "${name}"`] as const,
  [
    'super.onCreate(null)',
    `// The system keeps the link that once started the app and gives it again when it brings the app back.
    val isBroughtBack = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isBroughtBack) intent.data = null
    super.onCreate(null)`,
  ] as const,
  [
    'class MainActivity : ReactActivity() {',
    `class MainActivity : ReactActivity() {
  // A link may come before any script runs, which then asks for the activity's intent.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  ] as const,
];

const withOwnActivity: ConfigPlugin<string> = (config, name) =>
  withMainActivity(config, (written) => {
    for (const [theirs, ours] of changes(name)) {
      const { contents } = written.modResults;
      if (!contents.includes(theirs)) throw new Error(`The activity's template has no "${theirs}" any more.`);
      written.modResults.contents = contents.replace(theirs, () => ours);
    }
    return written;
  });

export default withOwnActivity;
