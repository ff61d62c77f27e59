export { Captcha, type CaptchaProps, type CaptchaValue } from './Captcha';
