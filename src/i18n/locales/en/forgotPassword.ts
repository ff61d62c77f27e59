export const forgotPassword = {
  checkYourEmail: {
    didntReceiveCode: 'Didn’t receive a code?',
    resend: 'Resend',
    sendCodeAgain: 'Send code again',
    subtitle: 'Please, follow the link we sent you on your email',
    title: 'Check your email',
  },
  forgotPassword: {
    passwordChangeSuccess: 'Password changed successfully',
    signIn: 'Sign In',
    submit: 'Submit',
    subtitle:
      'Please enter the email that you used during registration. We will send instructions for resetting your password to this email address.',
    title: 'Reset password',
    emailInput: {
      label: 'Email address',
      placeholder: 'Your email',
    },
  },
  passwordResetResult: {
    sendLink: 'Send the link again',
    signIn: 'Sign In',
    error: {
      subtitle: 'Something wrong with your link. Try to reset your password again and get a new link.',
      title: 'Invalid reset password link',
    },
    success: {
      subtitle: 'Your password has been changed successfully',
      title: 'Password changed',
    },
  },
  newPasswordSetting: {
    subtitle: 'Please enter your new password',
    title: 'Set Password',
    confirmNewPassword: {
      label: 'Confirm new password',
      placeholder: 'Confirm password',
    },
    newPasswordInput: {
      label: 'New password',
      placeholder: 'Your password',
    },
  },
} as const;
