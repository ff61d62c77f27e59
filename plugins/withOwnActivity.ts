import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

/** Replacements in the template of `MainActivity`, as [text of the template, new text]. */
const changes = (name: string) => [
  // The app registers its root component under this name.
  ['getMainComponentName(): String = "main"', `getMainComponentName(): String = "${name}"`] as const,
  [
    'super.onCreate(null)',
    `// The system keeps the link that started the app, and passes it again when it restores the app.
    val isBroughtBack = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isBroughtBack) intent.data = null
    super.onCreate(null)`,
  ] as const,
  [
    'class MainActivity : ReactActivity() {',
    `class MainActivity : ReactActivity() {
  // A link may arrive before any script runs. The script then reads the link from the activity's intent.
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
