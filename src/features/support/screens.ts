export { SupportScreen } from './chat/SupportScreen';
export { AddTicketScreen } from './tickets/AddTicketScreen';
export { TicketDetailsScreen } from './tickets/TicketDetailsScreen';
export { TicketsScreen } from './tickets/TicketsScreen';
