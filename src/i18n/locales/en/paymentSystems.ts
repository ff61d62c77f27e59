export const paymentSystems = {
  deposit_qr_code_info:
    'Please complete deposit operation by scanning QR code below. Once completed check the status of your transaction.',
  transaction_number: 'Transaction Number',
  deafultPhoneNumberInfo: 'Default phone number. To change it, contact support.',
  invoiceAlert:
    'You have an <button>open invoice</button>. Please complete or cancel it before creating a new one',
  account_name: {
    label: 'Account Name',
    placeholder: 'Enter your account name',
  },
  account: {
    label: 'Account',
    placeholder: 'Enter your account number',
  },
  address: {
    label: 'Address',
    placeholder: 'Your address',
  },
  bank: {
    label: 'Bank name',
    placeholder: 'Choose your bank',
  },
  bankAccountNumber: {
    label: 'Bank account number',
    placeholder: 'Your bank account number',
  },
  accountHolderName: {
    label: 'Bank account holder name',
    placeholder: 'Your bank account holder name',
  },
  crypto: {
    gas_fee_absorbed_by_company: 'The rest of the gas fee is absorbed by the company',
    please_mind_the_gas_fee: 'Please mind gas fee which will be charged by the blockchain',
  },
  globXPay: {
    check: 'Check',
    gotIt: 'Got It',
    otpTitle: 'GlobXpay Code',
    formTitleDeposit: 'To deposit, please register in GlobX Pay',
    formTitleWithdrawal: 'To withdraw, please register in GlobX Pay',
    formRegistrationComplete: {
      title: 'Check your phone',
      descriptionWithdrawal:
        'To make a withdrawal, complete registration in GlobXpay using the link sent to your phone.\n\nYou will need to wait for the registration confirmation from GlobX Pay.',
      descriptionDeposit:
        'To make a deposit, complete registration in GlobXpay using the link sent to your phone.\n\nYou will need to wait for the registration confirmation from GlobX Pay.',
    },
    name: {
      firstEnLabel: 'First Name (EN)',
      secondEnLabel: 'Second Name (EN)',
      thirdEnLabel: 'Third Name (EN)',
      lastEnLabel: 'Last Name (EN)',
      firstEnPlaceholder: 'Type your first name in English',
      secondEnPlaceholder: 'Type your second name in English',
      thirdEnPlaceholder: 'Type your third name in English',
      lastEnPlaceholder: 'Type your last name in English',
      firstArLabel: 'First Name (Arabic)',
      secondArLabel: 'Second Name (Arabic)',
      thirdArLabel: 'Third Name (Arabic)',
      lastArLabel: 'Last Name (Arabic)',
      firstArPlaceholder: 'Enter your first name in Arabic',
      secondArPlaceholder: 'Enter your second name in Arabic',
      thirdArPlaceholder: 'Enter your third name in Arabic',
      lastArPlaceholder: 'Enter your last name in Arabic',
    },
    nationality: {
      title: 'Nationality',
      placeholder: 'Select your Nationality',
    },
    identificationExpiryDate: 'Identification Expiry Date',
    identityTypId: {
      title: 'Identity Type',
      placeholder: 'Select Identity Type',
    },
    hasBankAccount: 'Has a Bank Account',
    street: {
      title: 'Street',
      placeholder: 'Enter your street',
    },
    formError: {
      arLetters: 'Arabic and latin letters only',
      phone: 'Phone must be digits only, 2–20 digits',
    },
    accountNumber: 'Account number',
    accountReference: 'Account reference',
    otp: 'otp',
    transactionId: 'Transaction Id',
    referenceTransaction: 'Reference Transaction',
  },
  indo: {
    destination_account: 'Destination virtual account',
    destination_bank: 'Destination Bank',
    expiration_info:
      'Payment order will automatically be cancelled if fund transfer is not received before <black>{{date}}</black>',
    how_to_pay: {
      step_1: '1. Please make sure the Merchant Name and amount to be paid are correct.',
      step_2:
        '2. Please make sure a payment/transfer to the Destination Bank with the Destination Virtual Account as displayed above.',
      step_3:
        '3. Payment/transfer can be performed via ATM, Mobile Banking or Internet Banking using the realtime online payment/transfer feature.',
      step_4: '4. Please keep the receipt for your record.',
      title: 'How to pay',
    },
    recipient_account: {
      label: 'Recipient virtual account',
      placeholder: 'Enter recipient virtual account',
    },
  },
  localDeposit: {
    banks: 'Banks',
    choose_local_depositor: 'Choose Local Depositor',
    client_info: 'Client info',
    client_info_copied: 'Client info copied successfully',
    copy_info: 'Copy info',
    depositor_info: 'Depositor info',
    depositor_name: 'Depositor Name',
    hide_depositor_info: 'Hide depositor information',
    no_local_depositors_available: 'No local depositors available',
    show_depositor_info: 'Show depositor information',
    success_deposit:
      'The deposit transaction has been successfully created. Contact your local depositor for further action',
    success_withdrawal:
      'The withdrawal transaction has been successfully created. Contact your local depositor for further action',
  },
  name: {
    label: 'Name',
    placeholder: 'Enter your name',
  },
  payRetailers: {
    account_type: {
      label: 'Account Type',
      placeholder: 'Select your account type',
    },
    document_number: {
      label: 'Document Number',
      placeholder: 'Select your document number',
    },
    document_type: {
      label: 'Document Type',
      placeholder: 'Select your document Type',
    },
    account_agency_number: {
      label: 'Account Agency Number',
      placeholder: 'Enter account agency number',
    },
  },
  phone_number: {
    label: 'Phone number',
    placeholder: 'Enter your phone number',
  },
  mobile_operator: {
    label: 'Operator',
    placeholder: 'Enter your operator',
  },
  channel: {
    label: 'Channel',
    placeholder: 'Enter your channel',
  },
  errors: {
    invalid_format: 'Please enter a valid {{name}} in format {{format}}',
  },
  ebanx: {
    document_number: {
      label: 'Document Number',
      placeholder: 'Enter your document number',
    },
    document_type: {
      label: 'Document Type',
      placeholder: 'Select your document Type',
    },
    email: {
      label: 'Email',
      placeholder: 'Enter your email',
    },
  },
  tng: {
    account_number: {
      label: 'Touch `n Go Account number',
      placeholder: 'Enter your Touch ‘n Go account number',
    },
  },
  topPay: {
    customer_name: 'Customer Name',
  },
  pixAccount: {
    label: 'Recipient Pix Account',
    placeholder: 'Enter recipient Pix Account',
  },
  smilepayz: {
    evp: {
      placeholder: 'Enter your EVP',
      label: 'EVP',
    },
    vietnam: {
      provate: 'Provate',
      public: 'Public',
    },
  },
  ifscCode: {
    label: 'IFSC code',
    placeholder: 'Enter your IFSC code',
  },
  fawry: {
    natinal_id: {
      label: 'National ID',
      placeholder: 'Enter your National ID',
    },
  },
  brimoraDepositor: {
    how_to_pay: {
      title: 'How to pay?',
      step_1:
        'Use your own banking application to transfer the funds or use the UPI scanner below, for example Gpay, PhonePay or any other UPI application.',
      step_2:
        'Once the payment has been made, attach and submit the proof of payment to complete the\u00a0transaction',
    },
    branch_address: 'Branch address',
    upi_id: 'UPI ID',
    or_scan_qr_code: 'Or scan QR code',
  },
  payment_method: {
    label: 'Payment method',
    placeholder: 'Choose your payment method',
  },
  cpfNumber: {
    label: 'CPF number',
    placeholder: 'Enter your CPF number',
  },
  cnpjNumber: {
    label: 'CNPJ number',
    placeholder: 'Enter your CNPJ number',
  },
  tax_number: {
    label: 'Tax number',
    placeholder: 'Enter your tax number',
  },
  bank_city: {
    label: 'Bank city',
    placeholder: 'Enter your bank city',
  },
  bank_code: {
    label: 'Bank code',
    placeholder: 'Enter your bank code',
  },
  bank_branch: {
    label: 'Bank branch',
    placeholder: 'Enter your bank branch',
  },
  bank_province: {
    label: 'Bank province',
    placeholder: 'Enter your bank province',
  },
  state: {
    label: 'State',
    placeholder: 'Enter your state',
  },
  postcode: {
    label: 'Postcode',
    placeholder: 'Enter your postcode',
  },
  more: {
    bankAccType: {
      label: 'Bank account type',
      placeholder: 'Choose bank account type',
    },
    bankDocument: {
      label: 'Bank document',
      placeholder: 'Enter bank document',
    },
    issueCountry: {
      label: 'Issue Country',
      placeholder: 'Enter issue country',
    },
    streetAndNumber: {
      label: 'Street and number',
      placeholder: 'Enter street and number',
    },
    type: {
      label: 'Type',
      placeholder: 'Enter type',
    },
  },
  wallet_id: {
    label: 'Wallet ID',
    placeholder: 'Enter your wallet ID',
  },
  pg10: {
    processor_bank_code: {
      label: 'Processor Bank Code',
      name: 'Processor Bank Name',
      placeholder: 'Enter your processor bank code',
    },
    vpa_address: {
      label: 'VPA Address',
      placeholder: 'Enter your VPA address',
    },
    PG10PakistanWallet: {
      bank_code: {
        label: 'Wallet Number',
        placeholder: 'Enter your wallet number',
        formatError: "Wallet number must be exactly 11 digits and start with '03'.",
      },
    },
  },
  cashAccountType: {
    label: 'Cash Account Type',
    placeholder: 'Enter your cash account type',
  },
  idType: {
    label: 'Id Type',
    placeholder: 'Enter you id type',
  },
  identity: {
    label: 'Identity',
    placeholder: 'Enter identity',
  },
  maintenanceWork: {
    title: 'Maintenance Work',
    description:
      'This payout method will be temporarily unavailable due to daily maintenance.\n\nYou can use it again after the maintenance period ends.\n\n<black>Maintenance time: {{range}}</black>\n*Times stated are in {{offset}}.',
    maintenance: 'Maintenance',
    tooltip: 'Maintenance. Unavailable until {{time}} (GMT+3)',
    tooltipManual: 'Maintenance. Method is temporarily unavailable',
    badgeDescription:
      'This payout method is temporarily unavailable due to daily maintenance. You will be able to use it again after the maintenance period ends.',
  },
  mobi: {
    beneficiaryDetails: 'Beneficiary Details',
    bankDetails: 'Bank Details',
    bankIFSC: {
      label: 'Bank IFSC',
      placeholder: 'Enter Bank IFSC',
    },
    transferType: {
      label: 'Transfer Type',
      placeholder: 'Enter Transfer Type',
    },
    postalCode: {
      label: 'Postal Code',
      placeholder: 'Enter Postal Code',
    },
    accountNumber: {
      label: 'Account Number',
      placeholder: 'Enter Account Number',
    },
  },
  loma: {
    bankAccountNameTh: {
      label: 'Bank Account Name (TH)',
      placeholder: 'Enter Bank Account Name (TH)',
    },
    bankAccountNameEn: {
      label: 'Bank Account Name (EN)',
      placeholder: 'Enter Bank Account Name (EN)',
    },
    bankNameTh: {
      label: 'Bank Name (TH)',
    },
    bankNameEn: {
      label: 'Bank Name (EN)',
    },
  },
  bca: {
    hint: 'BCA deposits may take up to 1–4 hours to process.',
  },
  kora: {
    stkPropmptTitle: 'STK Prompt Sent',
    stkPropmptDescription:
      'We’ve sent an STK prompt to your mobile money wallet. Check your phone and enter your wallet PIN when prompted.',
    stkPromptResendButtonTitle: 'Resend STK prompt',
    stkPromptAlert: 'Do not close this screen until the payment status is updated',
    stkPromptAlreadyEnteredButtonTitle: 'I have already entered my PIN',
    cancelPaymentButtonTitle: 'Cancel Payment',
    otpDescription:
      'A One-Time Password (OTP) has been sent to your registered phone number or email. For your security, please do not share this code with anyone.',
    stkResent: {
      title: 'STK prompt resent',
      description: 'Please check your phone',
    },
  },
  topPayment: {
    bankCard: {
      label: 'Bank Card',
      placeholder: 'Enter your bank card',
    },
    method: {
      label: 'Payment Method',
      placeholder: 'Enter Payment Method',
    },
  },
  custom: {
    iban: {
      label: 'IBAN',
      placeholder: 'Enter your bank IBAN',
    },
    bank: {
      placeholder: 'Enter your bank name',
    },
  },
  lafinteca: {
    taxpayer: {
      label: 'Tax ID',
      placeholder: 'Enter your Tax ID',
    },
  },
} as const;
