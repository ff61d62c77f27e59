import { writeAndroidProject } from './build.mjs';
import { fail, makeReady, root } from './ready.mjs';

await makeReady();
try {
  writeAndroidProject(root);
} catch (error) {
  fail(`The native project could not be written:\n${error.message}`);
}
console.log('The native project is in android/.');
