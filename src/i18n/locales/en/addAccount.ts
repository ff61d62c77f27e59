export const addAccount = {
  cannotOpen: 'You cannot open an account of this type.',
  choose: 'Choose',
  chooseAccountType: 'Choose the account type:',
  investorPasswordTip:
    'Investor password - a password used to view account history without access to trading',
  leverageHeader: 'Leverage',
  leverageUpTo: 'Leverage up to',
  minimumDeposit: 'Minimum Deposit',
  noRiskAccount: 'No risk account',
  spread: 'Spread',
  title: 'Add account',
  titleType: 'Add {{type}} account',
  traderPasswordTip:
    "Trader's password - a password used to access the trading account and perform trading operations",
  tradingPlatform: 'Trading Platform',
  addAccountForm: {
    create: 'Create',
    accountCurrencyInput: {
      placeholder: 'USD',
      title: 'Account Currency',
    },
    accountLeverageInput: {
      placeholder: 'Choose the max leverage',
      title: 'Account Leverage',
    },
    accountNameInput: {
      placeholder: 'Name',
      title: 'Account Name (optional)',
    },
    investorPasswordInput: {
      placeholder: 'Password',
      title: 'Investor password (optional)',
    },
    referralCodeInput: {
      placeholder: 'Enter the code',
      title: 'Referral code (optional)',
    },
    startingBalanceInput: {
      placeholder: 'Specify the balance',
      title: 'Starting Balance',
    },
    traderPasswordInput: {
      placeholder: 'Password',
      title: 'Trader Password',
    },
  },
  demo: {
    title: 'Demo Account',
  },
  options: {
    demoAccount: 'Demo Account',
    realAccount: 'Real Account',
  },
} as const;
