// Expo's runtime has to load first, because the app uses globals that it installs, such as `URL`.
import 'expo';
import './src/app';
