export const pin = {
  changePin: 'Change PIN',
  clearPin: 'Clear pin and logout from app?',
  createPin: 'Create new pin',
  enterPin: 'Enter your pin',
  forgotPin: 'Forgot pin?',
  repeatPin: 'Repeat your pin',
  reenterPin: 'Re-enter your PIN',
  newPinDescription: 'You will need this PIN to log in to the app',
  use_biometrics_question: "Would you like to use your device's biometrics to authenticate on future logins?",
  use_biometrics_title: 'Biometry authentication',
  wrongPin: 'Wrong PIN',
} as const;
