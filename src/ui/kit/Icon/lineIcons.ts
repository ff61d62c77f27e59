import { __iconData as appWindow } from 'lucide-react-native/icons/app-window';
import { __iconData as arrowDown } from 'lucide-react-native/icons/arrow-down';
import { __iconData as arrowDownToLine } from 'lucide-react-native/icons/arrow-down-to-line';
import { __iconData as arrowLeft } from 'lucide-react-native/icons/arrow-left';
import { __iconData as arrowLeftRight } from 'lucide-react-native/icons/arrow-left-right';
import { __iconData as arrowRight } from 'lucide-react-native/icons/arrow-right';
import { __iconData as arrowUpDown } from 'lucide-react-native/icons/arrow-up-down';
import { __iconData as arrowUpFromLine } from 'lucide-react-native/icons/arrow-up-from-line';
import { __iconData as audioLines } from 'lucide-react-native/icons/audio-lines';
import { __iconData as award } from 'lucide-react-native/icons/award';
import { __iconData as banknote } from 'lucide-react-native/icons/banknote';
import { __iconData as banknoteArrowDown } from 'lucide-react-native/icons/banknote-arrow-down';
import { __iconData as banknoteArrowUp } from 'lucide-react-native/icons/banknote-arrow-up';
import { __iconData as bell } from 'lucide-react-native/icons/bell';
import { __iconData as bellRing } from 'lucide-react-native/icons/bell-ring';
import { __iconData as bot } from 'lucide-react-native/icons/bot';
import { __iconData as calendar } from 'lucide-react-native/icons/calendar';
import { __iconData as calendarDays } from 'lucide-react-native/icons/calendar-days';
import { __iconData as camera } from 'lucide-react-native/icons/camera';
import { __iconData as chartCandlestick } from 'lucide-react-native/icons/chart-candlestick';
import { __iconData as chartColumn } from 'lucide-react-native/icons/chart-column';
import { __iconData as chartNoAxesCombined } from 'lucide-react-native/icons/chart-no-axes-combined';
import { __iconData as check } from 'lucide-react-native/icons/check';
import { __iconData as chevronDown } from 'lucide-react-native/icons/chevron-down';
import { __iconData as chevronRight } from 'lucide-react-native/icons/chevron-right';
import { __iconData as circle } from 'lucide-react-native/icons/circle';
import { __iconData as circleCheck } from 'lucide-react-native/icons/circle-check';
import { __iconData as circleDollarSign } from 'lucide-react-native/icons/circle-dollar-sign';
import { __iconData as circleExclamationPoint } from 'lucide-react-native/icons/circle-exclamation-point';
import { __iconData as circlePlus } from 'lucide-react-native/icons/circle-plus';
import { __iconData as circleQuestionMark } from 'lucide-react-native/icons/circle-question-mark';
import { __iconData as circleX } from 'lucide-react-native/icons/circle-x';
import { __iconData as clipboardCheck } from 'lucide-react-native/icons/clipboard-check';
import { __iconData as clipboardPen } from 'lucide-react-native/icons/clipboard-pen';
import { __iconData as clock } from 'lucide-react-native/icons/clock';
import { __iconData as copy } from 'lucide-react-native/icons/copy';
import { __iconData as crown } from 'lucide-react-native/icons/crown';
import { __iconData as database } from 'lucide-react-native/icons/database';
import { __iconData as deleteKey } from 'lucide-react-native/icons/delete';
import { __iconData as download } from 'lucide-react-native/icons/download';
import { __iconData as ellipsisVertical } from 'lucide-react-native/icons/ellipsis-vertical';
import { __iconData as eye } from 'lucide-react-native/icons/eye';
import { __iconData as eyeOff } from 'lucide-react-native/icons/eye-off';
import { __iconData as fileDown } from 'lucide-react-native/icons/file-down';
import { __iconData as fileText } from 'lucide-react-native/icons/file-text';
import { __iconData as fingerprintPattern } from 'lucide-react-native/icons/fingerprint-pattern';
import { __iconData as gift } from 'lucide-react-native/icons/gift';
import { __iconData as handCoins } from 'lucide-react-native/icons/hand-coins';
import { __iconData as handshake } from 'lucide-react-native/icons/handshake';
import { __iconData as house } from 'lucide-react-native/icons/house';
import { __iconData as image } from 'lucide-react-native/icons/image';
import { __iconData as info } from 'lucide-react-native/icons/info';
import { __iconData as landmark } from 'lucide-react-native/icons/landmark';
import { __iconData as layoutGrid } from 'lucide-react-native/icons/layout-grid';
import { __iconData as link } from 'lucide-react-native/icons/link';
import { __iconData as listFilter } from 'lucide-react-native/icons/list-filter';
import { __iconData as lock } from 'lucide-react-native/icons/lock';
import { __iconData as lockKeyhole } from 'lucide-react-native/icons/lock-keyhole';
import { __iconData as logOut } from 'lucide-react-native/icons/log-out';
import { __iconData as medal } from 'lucide-react-native/icons/medal';
import { __iconData as megaphone } from 'lucide-react-native/icons/megaphone';
import { __iconData as messageCircle } from 'lucide-react-native/icons/message-circle';
import { __iconData as messagesSquare } from 'lucide-react-native/icons/messages-square';
import { __iconData as mic } from 'lucide-react-native/icons/mic';
import { __iconData as octagonExclamationPoint } from 'lucide-react-native/icons/octagon-exclamation-point';
import { __iconData as parcel } from 'lucide-react-native/icons/package';
import { __iconData as panelTop } from 'lucide-react-native/icons/panel-top';
import { __iconData as paperclip } from 'lucide-react-native/icons/paperclip';
import { __iconData as phone } from 'lucide-react-native/icons/phone';
import { __iconData as phoneOff } from 'lucide-react-native/icons/phone-off';
import { __iconData as piggyBank } from 'lucide-react-native/icons/piggy-bank';
import { __iconData as plus } from 'lucide-react-native/icons/plus';
import { __iconData as refreshCw } from 'lucide-react-native/icons/refresh-cw';
import { __iconData as rotateCcwClock } from 'lucide-react-native/icons/rotate-ccw-clock';
import { __iconData as rotateCw } from 'lucide-react-native/icons/rotate-cw';
import { __iconData as scanFace } from 'lucide-react-native/icons/scan-face';
import { __iconData as search } from 'lucide-react-native/icons/search';
import { __iconData as settings } from 'lucide-react-native/icons/settings';
import { __iconData as share2 } from 'lucide-react-native/icons/share-2';
import { __iconData as shield } from 'lucide-react-native/icons/shield';
import { __iconData as shoppingBag } from 'lucide-react-native/icons/shopping-bag';
import { __iconData as slidersHorizontal } from 'lucide-react-native/icons/sliders-horizontal';
import { __iconData as squarePen } from 'lucide-react-native/icons/square-pen';
import { __iconData as squareX } from 'lucide-react-native/icons/square-x';
import { __iconData as switchCamera } from 'lucide-react-native/icons/switch-camera';
import { __iconData as target } from 'lucide-react-native/icons/target';
import { __iconData as timer } from 'lucide-react-native/icons/timer';
import { __iconData as trash } from 'lucide-react-native/icons/trash';
import { __iconData as trendingDown } from 'lucide-react-native/icons/trending-down';
import { __iconData as trendingUp } from 'lucide-react-native/icons/trending-up';
import { __iconData as triangleExclamationPoint } from 'lucide-react-native/icons/triangle-exclamation-point';
import { __iconData as trophy } from 'lucide-react-native/icons/trophy';
import { __iconData as truck } from 'lucide-react-native/icons/truck';
import { __iconData as userPen } from 'lucide-react-native/icons/user-pen';
import { __iconData as userRound } from 'lucide-react-native/icons/user-round';
import { __iconData as userRoundPlus } from 'lucide-react-native/icons/user-round-plus';
import { __iconData as userX } from 'lucide-react-native/icons/user-x';
import { __iconData as usersRound } from 'lucide-react-native/icons/users-round';
import { __iconData as video } from 'lucide-react-native/icons/video';
import { __iconData as volume2 } from 'lucide-react-native/icons/volume-2';
import { __iconData as wallet } from 'lucide-react-native/icons/wallet';
import { __iconData as waypoints } from 'lucide-react-native/icons/waypoints';
import { __iconData as wrench } from 'lucide-react-native/icons/wrench';
import { __iconData as x } from 'lucide-react-native/icons/x';
import { COLORS } from '@/ui/theme';
import { line } from './line';

/** The icons that are taken unchanged from Lucide. */
export const lineIcons = {
  Add: line(() => plus),
  Alert: line(() => triangleExclamationPoint),
  AlertOctagon: line(() => octagonExclamationPoint),
  Analysis: line(() => chartNoAxesCombined),
  ArrowFromLineBottom: line(() => arrowUpFromLine),
  ArrowToLineBottom: line(() => arrowDownToLine),
  AudioSpeaker: line(() => volume2),
  BackButton: line(() => arrowLeft, { directed: true }),
  Bank: line(() => landmark),
  Bonus: line(() => gift),
  Calendar: line(() => calendar),
  Camera: line(() => camera),
  Camera24: line(() => camera),
  Chain: line(() => link),
  ChangeCircle: line(() => refreshCw),
  ChangeCircleBold: line(() => refreshCw),
  Chart: line(() => chartColumn),
  Check: line(() => check),
  CheckCircle: line(() => circleCheck, { color: COLORS.mainGreen }),
  ChevronDown: line(() => chevronDown),
  ChevronDownSmall: line(() => chevronDown),
  ChevronRight: line(() => chevronRight, { directed: true }),
  Circle: line(() => circle),
  Clip: line(() => paperclip),
  Clock: line(() => clock),
  ClockBackward: line(() => rotateCcwClock),
  Close: line(() => x),
  Collection: line(() => layoutGrid),
  Connections: line(() => waypoints),
  ContestGroup: line(() => medal),
  Contests: line(() => trophy),
  Copy: line(() => copy),
  CopyIconSmall: line(() => copy),
  Database: line(() => database),
  Date: line(() => calendarDays),
  Delete: line(() => trash),
  DeleteInvestor: line(() => userX),
  DeleteParticipantAvatar: line(() => trash),
  DepositSmall: line(() => banknoteArrowDown),
  Direction: line(() => arrowUpDown),
  DollarCircle: line(() => circleDollarSign),
  Download: line(() => download),
  DownloadFile: line(() => fileDown),
  EditUser: line(() => userPen),
  ExclamationCircle: line(() => circleExclamationPoint, { color: COLORS.warning }),
  ExclamationTriangle: line(() => triangleExclamationPoint),
  Eye: line(() => eye),
  EyeClosed: line(() => eyeOff),
  FaceId: line(() => scanFace),
  Fee: line(() => handCoins),
  File: line(() => fileText),
  FilterSliders: line(() => slidersHorizontal),
  Fingerprint: line(() => fingerprintPattern),
  FingerprintSettings: line(() => fingerprintPattern),
  FundsTabIcon: line(() => wallet),
  GroupPerson: line(() => usersRound),
  HomeBottomTabIconAlt: line(() => house),
  Image: line(() => image),
  InboxFilter: line(() => listFilter),
  InfoCircle: line(() => info),
  InvitationBlock: line(() => panelTop),
  InvitationModal: line(() => appWindow),
  ListArrow: line(() => arrowRight, { directed: true }),
  Lock: line(() => lock),
  LockPin: line(() => lockKeyhole),
  Logout: line(() => logOut, { directed: true }),
  LoyaltyProgram: line(() => crown),
  Microphone: line(() => mic),
  Money: line(() => banknote),
  Notifications: line(() => bell),
  NotificationsBell: line(() => bell),
  NumpadClear: line(() => deleteKey),
  OrderApprove: line(() => clipboardCheck),
  Package: line(() => parcel),
  Partners: line(() => usersRound),
  Partnership: line(() => handshake),
  PenInSquare: line(() => squarePen),
  People: line(() => usersRound),
  PersonShare: line(() => userRoundPlus),
  Phone: line(() => phone),
  PhoneOff: line(() => phoneOff),
  Plus: line(() => plus),
  PlusCircle: line(() => circlePlus),
  ProcessClock: line(() => timer),
  Profile: line(() => userRound),
  PromoTabIcon: line(() => gift),
  PspNotification: line(() => bellRing),
  Purchase: line(() => shoppingBag),
  QuestionInCircle: line(() => circleQuestionMark),
  Referral: line(() => megaphone),
  Registration: line(() => clipboardPen),
  RoundedPlus: line(() => plus),
  Savings: line(() => piggyBank),
  Search: line(() => search),
  SecondAlert: line(() => circleExclamationPoint),
  SendVoiceToClients: line(() => audioLines),
  Settings: line(() => settings),
  SettingsAlert: line(() => wrench),
  Share: line(() => share2),
  ShareContest: line(() => share2),
  ShareStrategy: line(() => share2),
  Shield: line(() => shield),
  SkewPaperClip: line(() => paperclip),
  Support: line(() => circleQuestionMark),
  SwitchCamera: line(() => switchCamera),
  TelegramBot: line(() => bot),
  Tickets: line(() => messagesSquare),
  Transfer: line(() => arrowLeftRight),
  Trash: line(() => trash),
  TrendingBackward: line(() => chartCandlestick),
  TrendingDown: line(() => trendingDown),
  TrendingUp: line(() => trendingUp),
  Trophy: line(() => trophy),
  Truck: line(() => truck),
  Update: line(() => rotateCw),
  VerticalArrowDown: line(() => arrowDown),
  VerticalDots: line(() => ellipsisVertical),
  Video: line(() => video),
  VoiceMessages: line(() => audioLines),
  Wallet: line(() => wallet),
  Whatsapp: line(() => messageCircle),
  WinningCondition: line(() => target),
  WinningSeats: line(() => award),
  Withdrawal: line(() => banknoteArrowUp),
  XMark: line(() => x),
  XMarkCircle: line(() => circleX, { color: COLORS.mainRed }),
  XMarkSquared: line(() => squareX),
};
