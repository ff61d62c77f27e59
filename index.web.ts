// The preview's door: the app, and under /gallery the pictures of its kit.
import 'expo';

// The whole phone is there from the first moment, though the app asks for its parts only when it needs them.
const phone = require.context('./src/platform', true, /\/index\.web\.tsx?$/);
for (const part of phone.keys()) phone(part);

if (location.pathname === '/gallery') import('./preview/gallery');
else require('./src/app');
