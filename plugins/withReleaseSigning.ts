import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

/** The template signs releases with its debug key, which is public. */
const TEMPLATE = /(release \{\n)(?:\s*\/\/.*\n)*\s*signingConfig signingConfigs\.debug\n/;

/** Gradle reads the settings from the environment, so that the project contains no password. */
const SIGNING = `
def signing = ['ANDROID_KEYSTORE_FILE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS', 'ANDROID_KEY_PASSWORD']
    .collectEntries { setting -> [(setting): System.getenv(setting)] }
def unset = signing.findAll { !it.value }.keySet()

if (unset.isEmpty()) {
    def own = android.signingConfigs.create('release')
    own.storeFile = rootDir.parentFile.toPath().resolve(signing.ANDROID_KEYSTORE_FILE).toFile()
    own.storePassword = signing.ANDROID_KEYSTORE_PASSWORD
    own.keyAlias = signing.ANDROID_KEY_ALIAS
    own.keyPassword = signing.ANDROID_KEY_PASSWORD
    android.buildTypes.release.signingConfig = own
} else {
    gradle.taskGraph.whenReady { graph ->
        if (graph.hasTask(':app:preReleaseBuild')) {
            throw new GradleException("A release is signed with a key of your own: set \${unset.join(', ')} in the environment (see README.md).")
        }
    }
}
`;

const withReleaseSigning: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (written) => {
    const { contents } = written.modResults;
    if (contents.includes(SIGNING)) return written;
    if (!TEMPLATE.test(contents)) throw new Error("The template's release is signed in another way now.");
    written.modResults.contents = contents.replace(TEMPLATE, '$1') + SIGNING;
    return written;
  });

export default withReleaseSigning;
