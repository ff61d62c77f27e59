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
    // With the listener of expo-splash-screen 57, Android 12 and 13 keep the splash screen for good, or end the app, if the
    // user leaves while the app starts.
    if (android.os.Build.VERSION.SDK_INT in 31..33) splashScreen.clearOnExitAnimationListener()
    super.onCreate(null)
    helpPasswordManagers()`,
  ] as const,
  [
    'class MainActivity : ReactActivity() {',
    `class MainActivity : ReactActivity() {
  // A link may arrive before any script runs. The script then reads the link from the activity's intent.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  // Android replaces the activity when the font size or the display size changes. Expo 57 reports the end of the old one
  // only after the start of the new one. The app would then follow no links and open neither camera nor gallery.
  override fun onDestroy() {
    super.onDestroy()
    // The app is in the background by now. A call must not end as if the user had closed the app.
    if (isChangingConfigurations) {
      val state = com.facebook.react.bridge.Arguments.createMap().apply { putString("app_state", "inactive") }
      reactHost?.currentReactContext?.emitDeviceEvent("appStateDidChange", state)
    }
    reactDelegate?.onHostDestroy()
  }

  // react-native-screens 4.30 lays a screen out before it attaches it, and Android ignores fields that were not laid
  // out while they were attached. No password manager and no code from a message would reach them.
  private fun helpPasswordManagers() {
    if (Build.VERSION.SDK_INT < 26) return
    window.decorView.viewTreeObserver.addOnGlobalFocusChangeListener { _, field ->
      if (field !is android.widget.EditText) return@addOnGlobalFocusChangeListener
      field.removeOnAttachStateChangeListener(sentPassword)
      field.addOnAttachStateChangeListener(sentPassword)
      // By then, the screen has all its fields and has moved into sight.
      field.postDelayed({ layOutAgain(field.rootView) }, 500)
    }
  }

  // The same position again only tells Android that the view is there. A field that got the focus out of sight needs it
  // too.
  private fun layOutAgain(view: android.view.View) {
    if (!view.isLaidOut || view.isFocused) view.layout(view.left, view.top, view.right, view.bottom)
    if (view is android.view.ViewGroup) for (index in 0 until view.childCount) layOutAgain(view.getChildAt(index))
  }

  // Android offers to save a password when its field disappears, but ignores locked fields. A field that disappears
  // while it is locked has just been sent. Other fields do not count, because this call also ends the filling in of a
  // code on the next screen.
  private val sentPassword = object : android.view.View.OnAttachStateChangeListener {
    override fun onViewAttachedToWindow(field: android.view.View) = Unit
    override fun onViewDetachedFromWindow(field: android.view.View) {
      val isPassword = field.autofillHints?.any { it == "password" || it == "newPassword" } == true
      if (isPassword && !field.isEnabled) {
        getSystemService(android.view.autofill.AutofillManager::class.java)?.commit()
      }
    }
  }

  // React Native 0.86 can end the app when one of two fingers leaves a page that scrolls.
  override fun dispatchTouchEvent(event: android.view.MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (error: IllegalArgumentException) {
      if (error.message?.contains("pointerIndex") != true) throw error
      true
    }

  // On some phones, the document scanner is missing. react-native-document-scanner-plugin 2.0 does not expect that, and
  // the app would end. After this exception, the scan counts as cancelled.
  override fun startIntentSenderForResult(
    intent: android.content.IntentSender,
    requestCode: Int,
    fillInIntent: android.content.Intent?,
    flagsMask: Int,
    flagsValues: Int,
    extraFlags: Int,
    options: Bundle?,
  ) {
    try {
      super.startIntentSenderForResult(
        intent, requestCode, fillInIntent, flagsMask, flagsValues, extraFlags, options)
    } catch (error: android.content.ActivityNotFoundException) {
      throw android.content.IntentSender.SendIntentException(error)
    }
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
