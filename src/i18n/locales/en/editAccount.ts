export const editAccount = {
  changeInvestorPassword: 'Change Investor Password',
  changePassword: 'Change password',
  changeTraderPassword: 'Change Trader Password',
  submit: 'Submit',
  accountCurrencyInput: {
    label: 'Account Currency',
    placeholder: 'USD',
  },
  accountNameInput: {
    label: 'Account Name (optional)',
    placeholder: 'My Account',
  },
  newPasswordInput: {
    label: 'Set a password',
    placeholder: 'New password',
  },
  repeatPasswordInput: {
    label: 'Repeat password',
    placeholder: 'Password',
  },
} as const;
