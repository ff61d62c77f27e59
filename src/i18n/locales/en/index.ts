import { addAccount } from './addAccount';
import { analysis } from './analysis';
import { bottomTabs } from './bottomTabs';
import { common } from './common';
import { contests } from './contests';
import { copyTrading } from './copyTrading';
import { editAccount } from './editAccount';
import { forgotPassword } from './forgotPassword';
import { funds } from './funds';
import { home } from './home';
import { internalTransfer } from './internalTransfer';
import { kyc } from './kyc';
import { loyaltyProgram } from './loyaltyProgram';
import { paymentSystems } from './paymentSystems';
import { payments } from './payments';
import { personalDetails } from './personalDetails';
import { pin } from './pin';
import { promotions } from './promotions';
import { settings } from './settings';
import { signIn } from './signIn';
import { signUp } from './signUp';
import { tickets } from './tickets';
import { voiceMessages } from './voiceMessages';
import { welcome } from './welcome';

export const en = {
  analysis,
  common,
  addAccount,
  bottomTabs,
  copyTrading,
  editAccount,
  forgotPassword,
  funds,
  home,
  kyc,
  payments,
  personalDetails,
  paymentSystems,
  settings,
  pin,
  signIn,
  signUp,
  welcome,
  promotions,
  internalTransfer,
  loyaltyProgram,
  voiceMessages,
  contests,
  tickets,
} as const;
