/**
 * The public index of the shared hooks. The files behind it import each other directly and never this index, because
 * that would create import cycles.
 */

export { useDiscardOnLeave } from '@/core/files/pickedFiles';
export { useParams } from '@/core/navigation/params';
export { useAccounts } from './useAccounts';
export { type Action, isActionUnderWay, moneyMayHaveMoved, useAction } from './useAction';
export { useAppStateChange } from './useAppStateChange';
export { type BiometricType, useBiometrics } from './useBiometrics';
export { useActiveColorScheme, useColors } from './useColors';
export { useCountdown } from './useCountdown';
export { useCreateLinkWithToken } from './useCreateLinkWithToken';
export { useDebounce, useDebounceValue } from './useDebounce';
export { useDepositWithdrawalHandlers } from './useDepositWithdrawalHandlers';
export { useFirstRender } from './useFirstRender';
export { useIsMounted } from './useIsMounted';
export { useIsRenewing } from './useIsRenewing';
export { useHideKeyboardOnMount, useKeyboard } from './useKeyboard';
export { useLocalizable } from './useLocalizable';
export { useLogout } from './useLogout';
export { useNow } from './useNow';
export {
  useGetMetaAccountsWithIntervalWhenFocused,
  useGetWalletWithIntervalWhenFocused,
  useListPolling,
  usePollingWhenFocused,
} from './usePollingWhenFocused';
export { usePullToRefresh } from './usePullToRefresh';
export { type RegulationState, useRegulation } from './useRegulation';
export { CODE_WAIT_SECONDS, type SentCode, useSentCode, waitAfter } from './useSentCode';
export { getContrastingBarStyle, useStatusBar } from './useStatusBar';
export { useSteps } from './useSteps';
export { areAwaited, type TermsQuery, useTerms, useTermsFirst } from './useTerms';
export { useTimer } from './useTimer';
export { useTotalBalance } from './useTotalBalance';
export { useUnrecordedTouches } from './useUnrecordedTouches';
