// The preview's door: the app, and under /gallery the pictures of its kit.
import 'expo';

if (location.pathname === '/gallery') import('./preview/gallery');
else require('./src/app');
