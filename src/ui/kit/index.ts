/** The front door of the kit for screens. What stands behind it imports from the folders, never from here. */
export { VerificationInfo } from '@/features/kyc/notices/VerificationInfo';
export { COLORS, darkTheme } from '@/ui/theme';
export { AccountTypeChip } from './AccountTypeChip';
export { Avatar } from './Avatar';
export { BackButton, type BackButtonProps } from './BackButton';
export {
  BottomSheetBackdrop,
  BottomSheetCustom,
  BottomSheetCustomHeaderAsHandle,
  type BottomSheetCustomHeaderAsHandleProps,
  type BottomSheetCustomProps,
  BottomSheetHeader,
  type BottomSheetRef,
  SheetContent,
  useSheet,
} from './BottomSheetCustom';
export { AnimatedBox, Box, type BoxProps } from './Box';
export { Button, type ButtonProps, type ButtonSize, type ButtonVariant } from './Button';
export { ButtonIcon, type ButtonIconProps, type ButtonIconVariant } from './ButtonIcon';
export { CalendarBottomSheet, type CalendarBottomSheetProps } from './CalendarBottomSheet';
export { Captcha, type CaptchaProps, type CaptchaValue } from './Captcha';
export { Card, type CardProps } from './Card';
export { CardList, type ScrollingPage } from './CardList';
export { Checkbox } from './Checkbox';
export { ChevronDisc, ChevronDownButton } from './ChevronDownButton';
export { CollapsibleContent } from './CollapsibleContent';
export { ConfirmQuestion, ConfirmSheet, type ConfirmSheetProps } from './ConfirmSheet';
export { Container } from './Container';
export {
  CountriesPickerBottomSheet,
  type CountriesPickerBottomSheetProps,
} from './CountriesPickerBottomSheet';
export { DashedLine } from './DashedLine';
export { ColumnTable, DataTable, type DataTableHeader } from './DataTable';
export { DatePickerInput, type DatePickerInputProps } from './DatePickerInput';
export { Disc } from './Disc';
export { EmptyList } from './EmptyList';
export { EmptyState } from './EmptyState';
export { ErrorBoundary } from './ErrorBoundary';
export { FAQ, FAQItem } from './FAQ';
export { FetchingOverlay } from './FetchingOverlay';
export { FilterButton, FilterSelect } from './FilterButton';
export { FormInput, type FormInputProps, FormNewPassword, SubmitButton } from './Form';
export { FundsButton } from './FundsButton';
export { GradientBorderView } from './GradientBorderView';
export { HiddenButton } from './HiddenButton';
export { HistoryList, type HistoryListEntry, type HistoryListProps } from './HistoryList';
export { Icon, type IconName, type IconProps } from './Icon';
export { IconOption } from './IconOption';
export { InfoCardItem } from './InfoCardItem';
export { InfoItem } from './InfoItem';
export {
  BottomSheetInput,
  type BottomSheetInputProps,
  ErrorText,
  type FieldErrorRecord,
  Input,
  InputCopy,
  type InputCopyProps,
  type InputProps,
  InputSelect,
  type InputSelectProps,
} from './Input';
export { KeyboardAvoidingContainer, KeyboardStickyContainer } from './KeyboardContainers';
export { LanguagesListModal, type LanguagesListModalProps } from './LanguagesListModal';
export { LanguagesSelection } from './LanguagesSelection';
export { LargeAccountCard, LargeAccountCardInfo } from './LargeAccountCard';
export { ListItemSwipeable, type SwipeableMethods, useSwipeableList } from './ListItemSwipeable';
export { LoadingFailed } from './LoadingFailed';
export { LoadingOverlay } from './LoadingOverlay';
export { MaintenanceAlert, MaintenanceBanner } from './Maintenance';
export { MediaDropzone } from './MediaDropzone';
export { AddInBar, NavigationBar } from './NavigationBar';
export { OnLight } from './OnLight';
export { BottomSheetOTPField, type CodeStatus, OTPField, type OTPFieldProps } from './OTPField';
export { Pagination, type PaginationProps, type Paging, usePaging } from './Pagination';
export { PasswordPoints, type PasswordPointsProps } from './PasswordPoints';
export { PhoneInput, type PhoneInputProps } from './PhoneInput';
export { Picture, type PictureSource } from './Picture';
export { Pill } from './Pill';
export { type PlatformTab, PlatformTabs } from './PlatformTabs';
export { Pressable, type PressableProps } from './Pressable';
export { QrCode, type QrCodeProps } from './QrCode';
export {
  PagedHistoryList,
  PagedList,
  type Pages,
  QueryView,
  type Read,
  together,
  usePagedList,
  Waiting,
} from './QueryView';
export { RadioGroupFormItem } from './RadioGroupFormItem';
export { ReviewStatus } from './ReviewStatus';
export { CoinScene, formatCoins, getCoinsText, RewardPoints } from './RewardPoints';
export { FormPage, Screen, type ScreenProps } from './Screen';
export {
  SearchInput,
  type SearchInputProps,
  SearchInputWithCancel,
  type SearchInputWithCancelProps,
} from './SearchInput';
export { Select, type SelectProps } from './Select';
export {
  type MultiSelectOnChangeAction,
  MultiSelectOnChangeActions,
  SelectBottomSheet,
  type SelectBottomSheetProps,
  SelectBottomSheetView,
  type SelectBottomSheetViewProps,
} from './SelectBottomSheet';
export {
  type SelectOption,
  SelectOptionBottomSheet,
  type SelectOptionBottomSheetProps,
} from './SelectOptionBottomSheet';
export { SelfRebateTooltip } from './SelfRebateTooltip';
export { Separator } from './Separator';
export { ShowMoreAndLessButton } from './ShowMoreAndLessButton';
export { SkeletonLoader } from './SkeletonLoader';
export { StatusBarBackground } from './StatusBarBackground';
export { Stub } from './Stub';
export { Tab } from './Tab';
export { type TabItem, Tabs } from './Tabs';
export { AnimatedText, Text, type TextProps, type TextVariant } from './Text';
export { TierBonus } from './TierBonus';
export { styles, Toast, type ToastProps, toastConfig } from './Toast';
export { Tooltip, type TooltipProps } from './Tooltip';
export { triggerHapticFeedback } from './triggerHapticFeedback';
export { UploadedImage } from './UploadedImage';
export { type LanguageOption, useLanguagesList } from './useLanguagesList';
export { VerticalSeperator } from './VerticalSeperator';
