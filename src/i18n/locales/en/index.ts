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

/** The English texts by namespace. Getters keep each table from loading before it is first read. */
export const en = {
  get analysis() {
    return analysis;
  },
  get common() {
    return common;
  },
  get addAccount() {
    return addAccount;
  },
  get bottomTabs() {
    return bottomTabs;
  },
  get copyTrading() {
    return copyTrading;
  },
  get editAccount() {
    return editAccount;
  },
  get forgotPassword() {
    return forgotPassword;
  },
  get funds() {
    return funds;
  },
  get home() {
    return home;
  },
  get kyc() {
    return kyc;
  },
  get payments() {
    return payments;
  },
  get personalDetails() {
    return personalDetails;
  },
  get paymentSystems() {
    return paymentSystems;
  },
  get settings() {
    return settings;
  },
  get pin() {
    return pin;
  },
  get signIn() {
    return signIn;
  },
  get signUp() {
    return signUp;
  },
  get welcome() {
    return welcome;
  },
  get promotions() {
    return promotions;
  },
  get internalTransfer() {
    return internalTransfer;
  },
  get loyaltyProgram() {
    return loyaltyProgram;
  },
  get voiceMessages() {
    return voiceMessages;
  },
  get contests() {
    return contests;
  },
  get tickets() {
    return tickets;
  },
};
