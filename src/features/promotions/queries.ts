import { api, type BonusProgram } from '@/api';
import { useCreateLinkWithToken } from '@/core/hooks';

export const useUserBonuses = () =>
  api.user.bonus.program.useGetRangeQuery(
    { statuses: ['active', 'inProgress', 'workedOff', 'archived'] },
    { query: { queryKey: [] } },
  );

export const useOfferedProgrammes = () =>
  api.user.bonus.program.useGetAvailableBonusesQuery(
    { bonusProgramTypes: ['transaction', 'transactionWithCreditTransfer'], includePromoCodeBonus: false },
    { query: { queryKey: [] } },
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
