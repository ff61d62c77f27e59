export { type PlatformTab, PlatformTabs } from './PlatformTabs';
