/*
 * Lists the mobile money methods and the ways in which their deposits continue: a prompt on the
 * phone, a code, a phone form or a page. The flags and addresses returned here lead the app to the
 * matching provider requests and pages.
 */
import { type MethodRow, pageIn, paidSoon, waiting } from '../method';

/**
 * The spelling of this key is part of the contract: the answer to a correct Korapay code uses the
 * same one.
 */
const byPrompt = waiting(() => ({ stkPromtAuthRequired: true }));
const byCode = waiting(() => ({ otpAuthRequired: true }));
/**
 * Relies on the page address containing `/checkout?`; without it, `replace` returns the address
 * unchanged. The query with the id is kept, so the form knows its payment.
 */
const atPhoneForm = waiting(({ page }) => ({ checkout_url: page.replace('/checkout?', '/mobile-money?') }));
const pesaWay = paidSoon(({ transaction }) => ({ transactionId: `PW-${transaction.id}` }));

export const mobileMoney: MethodRow[] = [
  ['PraxisCentiwise', 'Praxis Centiwise', 'EGP', pageIn('redirect_url')],
  ['Payport', 'Payport', 'EGP', pageIn('url')],
  ['KoraPayV2KenyaMobileMoney', 'KoraPay V2 Kenya', 'KES', byPrompt],
  ['KoraPayV2GhanaMobileMoney', 'KoraPay V2 Ghana', 'GHS', byCode],
  ['KoraPayV2CameroonMobileMoney', 'KoraPay V2 Cameroon', 'XAF', byPrompt],
  ['KoraPayV2IvoryCoastMobileMoney', 'KoraPay V2 Ivory Coast', 'XOF', pageIn('redirectToUrl')],
  ['KoraPayV2TanzaniaMobileMoney', 'KoraPay V2 Tanzania', 'TZS', byPrompt],
  ['KoraPayV2EgyptMobileMoney', 'KoraPay V2 Egypt', 'EGP', paidSoon()],
  ['KorapayKenyaMobileMoney', 'Korapay Kenya', 'KES', atPhoneForm],
  ['KorapayGhanaMobileMoney', 'Korapay Ghana', 'GHS', atPhoneForm],
  ['KorapayCameroonMobileMoney', 'Korapay Cameroon', 'XAF', atPhoneForm],
  ['KorapayIvoryCoastMobileMoney', 'Korapay Ivory Coast', 'XOF', atPhoneForm],
  ['KorapayTanzaniaMobileMoney', 'Korapay Tanzania', 'TZS', atPhoneForm],
  ['PesaWayGhana', 'PesaWay Ghana', 'GHS', pesaWay],
  ['PesaWayKenya', 'PesaWay Kenya', 'KES', pesaWay],
  ['PesaWayTanzania', 'PesaWay Tanzania', 'TZS', pesaWay],
  ['PesaWayUganda', 'PesaWay Uganda', 'UGX', pesaWay],
  ['PesaWayZambia', 'PesaWay Zambia', 'ZMW', pesaWay],
];
