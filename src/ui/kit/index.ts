/**
 * What screens import from the kit. Files within the kit import each other directly instead, because importing from
 * here would create cycles.
 */
export { VerificationInfo } from '@/features/kyc/notices/VerificationInfo';
export { COLORS, darkTheme } from '@/ui/theme';
export { AccountTypeChip } from './AccountTypeChip';
export { Avatar } from './Avatar';
export { BackButton } from './BackButton';
export {
  BottomSheetBackdrop,
  BottomSheetCustom,
  BottomSheetCustomHeaderAsHandle,
  type BottomSheetCustomProps,
  BottomSheetHeader,
  type BottomSheetRef,
  closeSheets,
  SheetContent,
  useIsQuestionOpen,
  useSheet,
  useSheetFor,
} from './BottomSheetCustom';
export { AnimatedBox, Box, type BoxProps } from './Box';
export { Button, type ButtonProps, type ButtonVariant } from './Button';
export { ButtonIcon, type ButtonIconProps, type ButtonIconVariant } from './ButtonIcon';
export { CalendarBottomSheet } from './CalendarBottomSheet';
export { Captcha, type CaptchaProps, type CaptchaValue } from './Captcha';
export { Card, type CardProps } from './Card';
export { CardList, type ScrollingPage } from './CardList';
export { Checkbox } from './Checkbox';
export { ChevronDisc, ChevronDownButton } from './ChevronDownButton';
export { CollapsibleContent } from './CollapsibleContent';
export { ConfirmQuestion, ConfirmSheet, type ConfirmSheetProps } from './ConfirmSheet';
export { Container } from './Container';
export { CountriesPickerBottomSheet } from './CountriesPickerBottomSheet';
export { DashedLine } from './DashedLine';
export { ColumnTable, DataTable } from './DataTable';
export { DatePickerInput, type DatePickerInputProps } from './DatePickerInput';
export { Disc } from './Disc';
export { DOUBLE_TAP_TIME, DoubleTapGuard } from './DoubleTapGuard';
export { EmptyList } from './EmptyList';
export { EmptyState } from './EmptyState';
export { ErrorBoundary } from './ErrorBoundary';
export { FAQ, FAQItem } from './FAQ';
export { FetchingOverlay } from './FetchingOverlay';
export { FilterButton, FilterSelect } from './FilterButton';
export { FormInput, FormNewPassword, SubmitButton } from './Form';
export { FundsButton } from './FundsButton';
export { Gradient } from './Gradient';
export { GradientBorderView } from './GradientBorderView';
export { HiddenButton } from './HiddenButton';
export { HistoryList, type HistoryListEntry } from './HistoryList';
export { Icon, type IconName } from './Icon';
export { IconOption } from './IconOption';
export { InfoCardItem } from './InfoCardItem';
export { InfoItem } from './InfoItem';
export { BottomSheetInput, ErrorText, Input, InputCopy, type InputProps, InputSelect } from './Input';
export { InputLock, useIsInputLocked } from './InputLock';
export { KeyboardAvoidingContainer, KeyboardStickyContainer } from './KeyboardContainers';
export { LanguagesListModal } from './LanguagesListModal';
export { LanguagesSelection } from './LanguagesSelection';
export { LargeAccountCard, LargeAccountCardInfo } from './LargeAccountCard';
export { List } from './List';
export { ListItemSwipeable, useSwipeableList } from './ListItemSwipeable';
export { FailedTerms, LoadingFailed, OutdatedNotice } from './LoadingFailed';
export { LoadingOverlay } from './LoadingOverlay';
export { MaintenanceAlert, MaintenanceBanner } from './Maintenance';
export { MediaDropzone } from './MediaDropzone';
export { AddInBar, NavigationBar } from './NavigationBar';
export { OnLight } from './OnLight';
export { FilterByBottomSheet, OptionChoice, type OptionChoiceProps } from './OptionChoice';
export { BottomSheetOTPField, OTPField } from './OTPField';
export { Pagination, type Paging, useExistingPage, usePaging } from './Pagination';
export { PasswordPoints } from './PasswordPoints';
export { PhoneInput } from './PhoneInput';
export { Picture } from './Picture';
export { Pill } from './Pill';
export { type PlatformTab, PlatformTabs } from './PlatformTabs';
export { Pressable, type PressableProps } from './Pressable';
export { PullToRefresh } from './PullToRefresh';
export { QrCode } from './QrCode';
export { combineQueries, PagedHistoryList, QueryView, type Read, Spinner, usePagedList } from './QueryView';
export { RadioGroupFormItem } from './RadioGroupFormItem';
export { ReviewStatus } from './ReviewStatus';
export { CoinScene, formatCoins, getCoinsText, RewardPoints } from './RewardPoints';
export { FormPage, Screen } from './Screen';
export { SearchInput, SearchInputWithCancel } from './SearchInput';
export { Select } from './Select';
export { MultiSelectOnChangeActions, SelectBottomSheet, SelectBottomSheetView } from './SelectBottomSheet';
export { type SelectOption, SelectOptionBottomSheet } from './SelectOptionBottomSheet';
export { SelfRebateTooltip } from './SelfRebateTooltip';
export { Separator } from './Separator';
export { ShowMoreAndLessButton } from './ShowMoreAndLessButton';
export { SkeletonLoader } from './SkeletonLoader';
export { StatusBarBackground } from './StatusBarBackground';
export { SteadyHeight } from './SteadyHeight';
export { Stub } from './Stub';
export { Tab } from './Tab';
export { type TabItem, Tabs } from './Tabs';
export { AnimatedText, Text, type TextProps, type TextVariant } from './Text';
export { TierBonus } from './TierBonus';
export { styles, Toast, toastConfig } from './Toast';
export { Tooltip } from './Tooltip';
export { triggerHapticFeedback } from './triggerHapticFeedback';
export { UploadedImage } from './UploadedImage';
export { type LanguageOption, useLanguagesList } from './useLanguagesList';
export { VerticalSeperator } from './VerticalSeperator';
