import { type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

/** Before any package is read: Gradle refuses a rule for a repository that has been asked already. */
const BEFORE = 'apply plugin: "expo-root-project"';

const REPOSITORIES = `// What these makers publish themselves is asked of them alone, and they are asked for nothing else. That holds for
// the repositories that their packages add, too.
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
