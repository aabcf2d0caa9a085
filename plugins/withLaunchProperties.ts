import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins'

const mainActivity = [
  ['import android.os.Build\n', 'import android.content.Intent\nimport android.os.Build\n'],
  [
    '    super.onCreate(null)\n  }\n',
    `    // Back from the recent apps, or after the system ended the app: its link or notification was obeyed already.
    val isBack = savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isBack) intent = Intent()
    super.onCreate(null)
  }

  /** A link may come before the app's code runs, which then asks for it. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  ],
  ['getMainComponentName(): String = "main"', 'getMainComponentName(): String = "Kelvora"'],
  [
    '){})',
    `) {
            override fun getLaunchOptions(): Bundle =
              Bundle().apply { putString("DEBUG", BuildConfig.DEBUG.toString()) }
          })`,
  ],
]

/** Expo itself opens the window and hands over no properties, so the view gets them before it is drawn. */
const appDelegate = [
  [
    '  var reactNativeFactory: RCTReactNativeFactory?\n',
    `  var reactNativeFactory: RCTReactNativeFactory?
  let reactNativeFactoryModuleName = "Kelvora"
`,
  ],
  [
    '  // Extension point for config-plugins\n',
    `  override func customize(_ rootView: UIView) {
    super.customize(rootView)
#if DEBUG
    let debug = "true"
#else
    let debug = "false"
#endif
    rootView.setValue(["DEBUG": debug], forKey: "appProperties")
  }
`,
  ],
]

const rewrite = <File extends { modResults: { contents: string } }>(file: File, changes: string[][]) => {
  for (const [found, put] of changes) {
    if (file.modResults.contents.includes(put)) continue
    if (!file.modResults.contents.includes(found)) throw new Error(`The project's template has no "${found}"`)
    file.modResults.contents = file.modResults.contents.replace(found, put)
  }
  return file
}

/**
 * The phone asks for the component "Kelvora" and hands it `DEBUG`: "true" in a debug build, else "false". Android hands
 * over each link and notification once.
 */
const withLaunchProperties: ConfigPlugin = config =>
  withAppDelegate(
    withMainActivity(config, file => rewrite(file, mainActivity)),
    file => rewrite(file, appDelegate),
  )

export default withLaunchProperties
