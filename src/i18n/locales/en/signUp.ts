export const signUp = {
  createAccount: 'Create Account',
  submit: 'Sign Up',
  signup: 'Sign Up',
  i_already_have_account: 'I already have an account',
  termsCoditionsConfirmation:
    "I confirm that I'm not a U.S. person for tax purposes and agree with the <1>Terms and Conditions</1>",
  hubspotContentConfirmation:
    'I agree to receive marketing communications from Brimora, including useful updates, bonus campaigns, and contests',
  fullNameInput: {
    label: 'Full name',
    placeholder: 'Your full name',
  },
  countryInput: {
    label: 'Country / Region of residence',
    shortLabel: 'Country',
    placeholder: 'Country',
  },
  completeRegistration: {
    title: 'Complete registration',
    subtitle: 'Please complete registration to continue using Brimora platform.',
  },
  emailInput: {
    label: 'Email address',
    placeholder: 'Your email',
    hint: 'Make sure you enter a valid email. It will be used for login.',
  },
  phoneNumberInput: {
    label: 'Phone number',
    placeholder: 'Your phone number',
  },
  partnerInput: {
    label: 'Partner code (optional)',
    placeholder: 'Enter the code',
  },
  passwordInput: {
    label: 'Set a password',
    passwordRequirements: {
      comparePasswords: 'Password should not be equal to {{name}}',
      first: 'Enter between 8 to 15 characters',
      fourth: 'Use special symbols',
      second: 'Use both uppercase and lowercase letters',
      third: 'Use a combination of numbers and English letters',
      allowedSpecialSymbols: 'Allowed special characters: !@#$%^&*().',
    },
    placeholder: 'Password',
  },
  repeatPasswordInput: {
    label: 'Repeat password',
    placeholder: 'Password',
  },
  captcha: {
    label: 'Please enter the code from the image',
    placeholder: 'Enter the code',
  },
} as const;
