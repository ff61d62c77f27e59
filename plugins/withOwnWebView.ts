import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

const BEFORE = 'PackageList(this).packages.apply {';

/** Registers the web view of `modules/web-pages`, which replaces that of react-native-webview. */
const withOwnWebView: ConfigPlugin = (config) =>
  withMainApplication(config, (written) => {
    const { contents } = written.modResults;
    if (!contents.includes(BEFORE))
      throw new Error(`The application's template has no '${BEFORE}' any more.`);
    written.modResults.contents = contents.replace(
      BEFORE,
      `${BEFORE}\n          add(com.brimora.pages.OwnWebViewPackage())`,
    );
    return written;
  });

export default withOwnWebView;
