export { MaintenanceAlert } from './MaintenanceAlert';
export { MaintenanceBanner } from './MaintenanceBanner';
