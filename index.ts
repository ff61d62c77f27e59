// Expo's runtime comes first: the app counts on what it adds to the language, URL among it.
import 'expo';
import './src/app';
