/** What other features use of the accounts. The screens are in `screens.ts`. */
export { DefaultAvatar, NotificationsButton } from '@/ui/sheets/TabHeader';
