export const signIn = {
  createAccount: 'Create account',
  blocked: 'Too many attempts. Try again later.',
  blockedUntil: 'Too many attempts. Please try again in {{count}} minute ({{time}}).',
  blockedUntil_plural: 'Too many attempts. Please try again in {{count}} minutes ({{time}}).',
  forgot_password: 'Forgot password?',
  not_registered: 'Not registered yet?',
  remember_me: 'Remember me',
  signIn: 'Sign In',
  subtitle: 'Enter the fields below to get started',
  welcome: 'Welcome back',
  emailInput: {
    label: 'Email address',
    placeholder: 'Your email',
  },
  captcha: {
    label: 'Please enter the code from the image',
    placeholder: 'Enter the code',
  },
  passwordInput: {
    label: 'Password',
    placeholder: 'Your password',
  },
} as const;
