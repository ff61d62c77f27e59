export const personalDetails = {
  ageConfirmation: 'I confirm that I am over 18 years old',
  didntReceiveCode: 'Didn’t receive a code?',
  enterCode: 'Enter Code',
  enterEmailAddress: 'Please enter your email address.',
  enterPhoneNumber: 'Please enter your phone number',
  next: 'Next',
  personalDetailsTitle: 'Personal Details',
  resend: 'Resend',
  skip: 'Skip',
  weHaveSentCode: 'We’ve sent a code to',
  weHaveSentSms: 'We’ve sent an SMS with an activation code to your phone',
  yourEmail: 'Your Email',
  birthdayInput: {
    label: 'Date of birth',
    placeholder: 'DD/MM/YYYY',
  },
  emailInput: {
    label: 'Email',
    placeholder: 'Email address',
  },
  enterPhoneInput: {
    label: 'Phone Number',
  },
  fullNameInput: {
    label: 'Full Name',
    placeholder: 'Full name in local language',
  },
  genderInput: {
    label: 'Gender',
    male: 'Male',
    female: 'Female',
    other: 'Other',
  },
} as const;
