import { AppRegistry, FlatList } from 'react-native';
import type { AppRoot } from './types';

interface TextFields {
  blurTextInput(field: object): void;
  unregisterInput(field: object): void;
}

// biome-ignore lint/suspicious/noReactNativeDeepImports: React Native does not export its list of text fields
const fields: TextFields = require('react-native/Libraries/Components/TextInput/TextInputState').default;
const { unregisterInput } = fields;
// React Native 0.86 only takes the focus from a field that has disappeared after it has removed it from its list, which
// has no effect: the keyboard stays open, and Android gives it to a field or web page of the next screen.
fields.unregisterInput = (field) => {
  fields.blurTextInput(field);
  unregisterInput(field);
};

// React Native 0.86 can end the app while a list removes the rows that have left the screen.
Object.assign(FlatList, { defaultProps: { removeClippedSubviews: false } });

export const appRoot: AppRoot = {
  register: (name, open) => {
    AppRegistry.registerComponent(name, open);
  },
};
