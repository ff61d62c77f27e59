export { HubSpotConsent } from './HubSpotConsent';
