import { type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

/**
 * The rules are inserted before this line, because Gradle refuses a rule for a repository that it has already
 * searched.
 */
const BEFORE = 'apply plugin: "expo-root-project"';

const REPOSITORIES = `// Gradle loads the packages of these makers only from their own repositories, and loads nothing else from there. The
// rules also apply to repositories that the packages themselves add.
def makers = [
  'com.sumsub': uri('https://maven.sumsub.com/repository/maven-releases/'),
  'com.regula': uri('https://maven.regulaforensics.com/RegulaDocumentReader'),
  'app.notifee': uri("$rootDir/../node_modules/@notifee/react-native/android/libs"),
]

allprojects {
  repositories {
    makers.each { maker, address -> maven { url = address } }
    withType(MavenArtifactRepository).configureEach { repository ->
      makers.each { maker, address ->
        if (repository.url == address) {
          repository.content { includeGroupAndSubgroups(maker) }
        } else {
          repository.content { excludeGroupAndSubgroups(maker) }
        }
      }
    }
  }
  // React Native 0.86 fails at its first request with OkHttp 5, which react-native-onesignal 5.5 and others may bring.
  configurations.all {
    resolutionStrategy.eachDependency {
      if (it.requested.group == 'com.squareup.okhttp3') {
        // In version 5, the classes of this package are in two others.
        def name = it.requested.name.replaceAll('okhttp-(jvm|android)', 'okhttp')
        it.useTarget("com.squareup.okhttp3:$name:4.12.0")
      }
    }
  }
}

`;

const withMakersRepositories: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (written) => {
    const { contents } = written.modResults;
    if (!contents.includes(BEFORE)) throw new Error(`The project's template has no '${BEFORE}' any more.`);
    written.modResults.contents = contents.replace(BEFORE, () => REPOSITORIES + BEFORE);
    return written;
  });

export default withMakersRepositories;
