// The preview's door: the app, and under /gallery the pictures of its kit.
import 'expo';
import { navigationRef } from '@/core/navigation/navigationRef';
import { backButton } from '@/platform/back-button';

// The whole phone is there from the first moment, though the app asks for its parts only when it needs them.
const phone = require.context('./src/platform', true, /\/index\.web\.tsx?$/);
for (const part of phone.keys()) phone(part);

// On Android the navigation hears the back button by itself, after everybody else.
backButton.listen(() => {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
});

if (location.pathname === '/gallery') import('./preview/gallery');
else require('./src/app');
