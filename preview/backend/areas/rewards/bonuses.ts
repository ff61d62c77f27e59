import Decimal from 'decimal.js';
import type { ApplyBonusPromoCodeResult, BonusProgram, BonusProgramToUser, MetaAccount } from '@/api';
import { type Area, perPerson } from '../../area';
import { setFigures } from '../../money';
import { accountOf, addAccount, type Person } from '../../people';
import { byId, Refusal } from '../../refusal';
import { inDays } from '../../seeding';
import { poster } from './pictures';
import { LAST_YEAR, ON_OFFER, SUMMER, VOUCHER } from './programmes';

/** The bonuses that the person has or had, the newest first. */
export const bonusesOf = perPerson(({ user }): BonusProgramToUser[] =>
  user.isFirstDepositMade ? [{ status: 'archived', bonusProgram: LAST_YEAR }] : [],
);

/**
 * The bonus programmes that the person can still activate. A programme is removed when its number of activations is
 * used up.
 */
const offersOf = perPerson((): BonusProgram[] => structuredClone(ON_OFFER));

export const handOver = (person: Person, bonusProgram: BonusProgram, more?: Partial<BonusProgramToUser>) =>
  bonusesOf(person).unshift({ status: 'active', bonusProgram, bonusCreatedAt: inDays(0), ...more });

const CODES = new Map([
  ['SUMMER50', SUMMER],
  ['VOUCHER50', VOUCHER],
]);

function applyCode(person: Person, code: string): ApplyBonusPromoCodeResult {
  const programme = CODES.get(code.trim().toUpperCase());
  if (!programme) return { result: false, resultType: 'invalid' };
  const isVoucher = programme.type === 'voucher';
  if (bonusesOf(person).some(({ bonusProgram }) => bonusProgram.id === programme.id)) {
    return { result: false, resultType: isVoucher ? 'voucherAlreadyUsed' : 'alreadyApplied' };
  }
  const canActivate = person.user.status === 'verified';
  const voucher = {
    id: person.world.nextId(),
    amountInUsd: 50,
    amountPerLotInUsd: 20,
    minProfitForReturnInUsd: 10,
    canActivate,
    canActivateError: canActivate ? undefined : ('kycForBonusRequired' as const),
  };
  handOver(person, programme, isVoucher ? { voucher } : {});
  return { result: true, resultType: isVoucher ? 'voucherSuccess' : 'success' };
}

const waitingOf = (person: Person) => bonusesOf(person).filter(({ status }) => status === 'active');

const programmeOf = (person: Person, id: string | number): BonusProgram =>
  byId([...waitingOf(person).map(({ bonusProgram }) => bonusProgram), ...offersOf(person)], id);

const fits = ({ metaAccountTypeIds, currency = 'USD' }: BonusProgram, account: MetaAccount) =>
  !account.isDemo && account.currency === currency && !!metaAccountTypeIds?.includes(account.typeId);

/** Starts a bonus: adds its credit to the account and marks the bonus as in progress. */
function start(person: Person, programme: BonusProgram, account: MetaAccount, credit: number, lots: number) {
  const waiting = waitingOf(person).find(({ bonusProgram }) => bonusProgram === programme);
  if (waiting) waiting.status = 'inProgress';
  else {
    handOver(person, programme, { status: 'inProgress' });
    programme.currentNumberOfActivations = (programme.currentNumberOfActivations ?? 0) + 1;
    if (programme.currentNumberOfActivations >= (programme.maxNumberOfActivations ?? 1)) {
      offersOf(person).splice(offersOf(person).indexOf(programme), 1);
    }
  }
  setFigures(account, { credit: Decimal.add(account.credit, credit).toNumber() });
  account.bonuses = [
    {
      type: programme.type,
      bonusProgram: programme.displayName.translations?.en ?? '',
      bonusProgramToUserStatus: 'inProgress',
      bonusOperationId: person.world.nextId(),
      bonusOperationStatus: 'creditedIn',
      bonusOperationResult: 'success',
      credit,
      availableAmountForTransfer: account.balance,
      minProfitForReturn: programme.minProfitForReturn ?? 0,
      canTransferCreditToBalance: false,
      activatedAt: inDays(0),
      expiresAt: inDays(programme.durationDays ?? 30),
      tradedLots: 0,
      lotsToTrade: lots,
      workOffTimeLimit: 60,
      leverage: programme.leverage,
    },
    ...(account.bonuses ?? []),
  ];
}

const lotsFor = (credit: number, perLot?: number) =>
  perLot ? Decimal.div(credit, perLot).toDecimalPlaces(2).toNumber() : 0;

/**
 * Starts the bonus of a deposit that has arrived. A deposit that does not meet the programme's terms earns no bonus.
 */
export function grantDepositBonus(person: Person, id: number, account: MetaAccount, amount: number) {
  const programme = takeableBy(person, account).find((one) => one.id === id);
  if (!programme || amount < (programme.minDepositRequired ?? 0)) return;
  const { tiersBased, tiers, transactionValueType, maxCreditValue, workOffAmountPerLot } = programme;
  const value = tiersBased ? tiers?.findLast(({ minLimit }) => amount >= minLimit)?.value : programme.value;
  if (!value) return;
  const earned = transactionValueType === 'percent' ? Decimal.mul(amount, value).div(100) : value;
  const credit = Decimal.min(earned, maxCreditValue ?? earned)
    .toDecimalPlaces(2, Decimal.ROUND_DOWN)
    .toNumber();
  start(person, programme, account, credit, lotsFor(credit, workOffAmountPerLot));
}

/** Returns the programmes that the person can activate. Programmes that the person already holds come first. */
function takeableBy(person: Person, account?: MetaAccount, withHeld = true) {
  const held = withHeld ? waitingOf(person).map(({ bonusProgram }) => bonusProgram) : [];
  return [...held, ...offersOf(person)].filter((programme) => !account || fits(programme, account));
}

const openBonusAccount = (person: Person) =>
  addAccount(person, { type: 'Bonus', typeId: 8, isBonus: true, isDepositAllowed: false });

/** Bonus programmes, promo codes (SUMMER50) and vouchers (VOUCHER50). */
export const bonuses: Area = {
  handlers: {
    'user.bonus.program.getRange': ({ person, body }) =>
      bonusesOf(person).filter(({ status }) => body.statuses.includes(status)),
    'user.bonus.program.getAvailableBonuses': ({ person, body }) =>
      takeableBy(
        person,
        body.metaAccountId ? accountOf(person, body.metaAccountId) : undefined,
        body.includePromoCodeBonus,
      ).filter(
        ({ type, purchasedInMarket }) =>
          body.bonusProgramTypes.includes(type) && (body.includeLpBonus || !purchasedInMarket),
      ),
    'user.bonus.applyPromoCode': ({ person, params }) => applyCode(person, params.promoCode),

    'user.bonus.createAccountForTransactionBonus': ({ person, params }) => {
      const { autoCreateMetaAccountEnabled, currency = 'USD' } = programmeOf(person, params.bonusProgramId);
      if (!autoCreateMetaAccountEnabled) throw new Refusal('NotAllowed', 'This bonus opens no account');
      return addAccount(person, { currency }).id;
    },
    'user.bonus.activateBonusProgram': ({ person, params }) => {
      const programme = programmeOf(person, params.bonusProgramId);
      if (programme.type !== 'metaAccount') throw new Refusal('NotAllowed', 'This bonus needs a deposit');
      const { value = 0, workOffAmountPerLot } = programme;
      start(person, programme, openBonusAccount(person), value, lotsFor(value, workOffAmountPerLot));
    },
    'user.bonus.activateVoucher': ({ person, params }) => {
      const item = waitingOf(person).find(({ voucher }) => voucher?.id === Number(params.voucherId));
      if (!item?.voucher?.canActivate) throw new Refusal('NotAllowed', 'This voucher cannot be activated');
      const { amountInUsd, amountPerLotInUsd } = item.voucher;
      const lots = lotsFor(amountInUsd, amountPerLotInUsd);
      start(person, item.bonusProgram, openBonusAccount(person), amountInUsd, lots);
    },
  },

  resources: {
    'user.bonus.program.getImage': ({ params }) => {
      const id = Number(params.bonusProgramId);
      return poster(id === VOUCHER.id ? 'ticket' : id % 2 ? 'percent' : 'gift', id, 110);
    },
  },
};
