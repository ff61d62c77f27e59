export const home = {
  allPromotions: 'All promotions',
  add_button: 'Add',
  deposit: 'Deposit',
  totalFunds: 'Total Funds',
  tradeButtonText: 'Trade',
  transfer: 'Transfer',
  accounts: {
    account_overview: 'Account Overview',
    account_type: 'Account Type',
    create_account: 'Create Account',
    creating_your_account: 'Creating your account',
    demo: 'Demo',
    demoSubtitle: 'Brimora accounts with virtual balance',
    demoTitle: 'Demo Accounts',
    edit: 'Edit',
    no_account: 'You have no {{account_type}} accounts. Please create a new account!',
    one_step_away:
      'You are one step away from trading on your Live account - just complete your <verificationLink>{{verificationType}}</verificationLink>.\n\nOr <demoAccountLink>add Demo Account</demoAccountLink> and start trading now.',
    real: 'Real',
    realSubtitle: 'Accounts trading real assets',
    realTitle: 'Real Accounts',
    title: 'Accounts',
    your_account: 'Your Account',
    verificationType: {
      kyc: 'KYC',
      verification: 'Verification',
      verification_and_kyc: 'Verification and KYC',
    },
  },
  completeRegistrationInBrowserModal: {
    title: 'Complete your registration on the web version',
    description: 'Follow the button link and complete the rest of the registration steps',
    buttonTitle: 'Go to the web',
  },
  progressBar: {
    completed: 'Completed',
    verification: {
      title: 'Profile Verification',
      subtitle: 'Verify your email, phone number, and personal details',
    },
    kyc: {
      title: 'KYC Verification',
      subtitle: 'Upload your identity documents',
    },
    deposit: {
      title: 'Deposit',
      subtitle: 'Make your first deposit',
    },
    profilePercent: {
      title: 'Profile setup',
      percent: '{{percents}}% Completed',
    },
  },
} as const;
