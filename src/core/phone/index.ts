export { mobilePhoneErrorCodes, type PhoneCheck, validatePhoneNumber } from './validatePhoneNumber';
