import { registerRootComponent } from 'expo';
import { startCrashReporter } from '@/core/errors/startCrashReporter';
import { crashReporter } from '@/platform/crash-reporter';
import { fonts } from '@/platform/fonts';
import { App } from './App';

startCrashReporter();
fonts.register();
registerRootComponent(crashReporter.wrap(App));
