export { CurrencyInput } from './components/CurrencyInput';
export {
  BonusCreditOutBottomSheet,
  DisconnectInvestorBottomSheet,
  LeaveContestFundsModal,
} from './components/warnings';
