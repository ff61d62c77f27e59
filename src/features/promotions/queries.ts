import { api, type BonusProgram, type BonusProgramToUser } from '@/api';
import { useCreateLinkWithToken, type useTerms } from '@/core/hooks';

type Freshness = ReturnType<typeof useTerms>;

export const isVoucher = ({ bonusProgram }: BonusProgramToUser) => bonusProgram.type === 'voucher';

/** Leaves out the items without their programme or their voucher, which have nothing to show. */
const wholeOnes = (items: BonusProgramToUser[]) =>
  items.filter((item) => item.bonusProgram && (item.voucher || !isVoucher(item)));

export const useUserBonuses = (freshness?: Freshness) =>
  api.user.bonus.program.useGetRangeQuery(
    { statuses: ['active', 'inProgress', 'workedOff', 'archived'] },
    { query: { queryKey: [], select: wholeOnes, ...freshness } },
  );

export const useOfferedProgrammes = (freshness?: Freshness) =>
  api.user.bonus.program.useGetAvailableBonusesQuery(
    { bonusProgramTypes: ['transaction', 'transactionWithCreditTransfer'], includePromoCodeBonus: false },
    { query: { queryKey: [], ...freshness } },
  );

export const bonusLists = () => [
  api.user.bonus.program.getAvailableBonusesUrl,
  api.user.bonus.program.getRangeUrl,
];

export const useProgrammePicture = ({ id }: BonusProgram) =>
  useCreateLinkWithToken({
    baseUrl: api.user.bonus.program.getImageUrl,
    queryParams: { bonusProgramId: id },
  });
