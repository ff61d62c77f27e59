import { type ContestPrizeStatusOptions, contestApi, type UserContestReward } from '@/api';
import { useAction, useCreateLinkWithToken, useLocalizable } from '@/core/hooks';
import { fetchFile } from '@/core/http/readApi';
import { blobToBase64, detectMimeType, formatUsd, saveBase64File } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import { AccountTypeChip, ButtonIcon, Card, Separator, Text } from '@/ui/kit';
import {
  ContestBadge,
  ContestInfoRow,
  EmptyContests,
  RecyclingListWithPagination,
  ShareContest,
} from '../components';
import { NONE, useContestPrizeStatus } from '../wording';
import {
  CARD_BUTTON,
  ContestLink,
  GroupRow,
  hasPlace,
  ResultAndDates,
  RewardRow,
  useUserCards,
} from './userCard';

export function MyRewardsTab() {
  const { t } = useTranslation('contests');
  const list = useUserCards(contestApi.user.contest.useGetUserRewardsRangeQuery);
  return (
    <RecyclingListWithPagination
      {...list}
      renderItem={({ item }) => <MyRewardsTabItem item={item} />}
      empty={<EmptyContests title={t('noRewardsToDisplay')} iconName="NoRewards" />}
      ListHeaderComponent={
        list.query.data?.count ? (
          <Text variant="primary22-700" accessibilityRole="header" marginBottom="s12">
            {t('rewards')}
          </Text>
        ) : null
      }
    />
  );
}

function MyRewardsTabItem({ item }: { item: UserContestReward }) {
  const { t } = useTranslation('contests');
  const { winnerInfo, groupReward } = item;
  return (
    <Card {...screenReader.frame({ role: 'group', 'aria-label': item.contestName })} gap="s12">
      <ContestLink item={item} />
      <Separator />
      <ContestInfoRow title={t('accountInfo.place')} value={hasPlace(item) ? item.place : NONE} />
      <GroupRow item={item} />
      <RewardRow
        item={item}
        title={t('userCard.myReward')}
        amount={winnerInfo.amountToReward}
        prize={winnerInfo.prize}
      />
      <PrizeStatus status={winnerInfo.prizeStatus} />
      {groupReward?.status === 'paid' && (
        <>
          <ContestInfoRow
            title={t('userCard.seriesBonus')}
            value={groupReward.amountInUsd ? formatUsd(groupReward.amountInUsd) : ''}
          />
          <PrizeStatus status="rewarded" />
        </>
      )}
      <ContestInfoRow title={t('accountInfo.account')} value={item.login}>
        <AccountTypeChip accountType={item.type} />
      </ContestInfoRow>
      <ResultAndDates item={item} />
      {winnerInfo.certificateFileId ? (
        <ContestInfoRow title={t('userCard.certificate')}>
          <DownloadCertificate contestReward={item} fileId={winnerInfo.certificateFileId} />
        </ContestInfoRow>
      ) : null}
      <ContestInfoRow title={t('userCard.shareLink')}>
        <ShareContest {...CARD_BUTTON} contestId={item.contestId} iconName="ShareContest" hitSlop={0} />
      </ContestInfoRow>
    </Card>
  );
}

function PrizeStatus({ status }: { status: ContestPrizeStatusOptions }) {
  const { text, badgeColor } = useContestPrizeStatus(status);
  return <ContestBadge text={text} backgroundColor={badgeColor} alignSelf="flex-end" />;
}

const PDF = 'application/pdf';

/**
 * Fetches the certificate and throws if the response is not a PDF. A maintenance page or the login page of a hotspot
 * also has the status 200. React Native 0.86 gives the blob no type on Android, so the content itself is checked.
 */
async function fetchCertificate(link: string) {
  const content = await blobToBase64(await fetchFile(link));
  if (detectMimeType(content) !== PDF) throw new Error('No certificate came');
  return content;
}

function DownloadCertificate({
  contestReward,
  fileId,
}: {
  contestReward: UserContestReward;
  fileId: number;
}) {
  const { t } = useTranslation('contests');
  const name = useLocalizable()(contestReward.displayName) || contestReward.contestName;
  const link = useCreateLinkWithToken({
    baseUrl: `${contestApi.user.contest.participant.downloadCertificateUrl}/${fileId}`,
  });
  const download = useAction({
    name: 'downloadCertificate',
    key: fileId,
    takesItsTime: true,
    perform: fetchCertificate,
    onSuccess: (data) => saveBase64File({ data, mimeType: PDF, fileName: `${name} certificate.pdf` }),
  });
  if (!link) return null;
  return (
    <ButtonIcon
      {...CARD_BUTTON}
      iconName="DownloadFile"
      accessibilityLabel={t('userCard.certificate')}
      disabled={download.isBusy}
      onPress={() => download.run(link)}
    />
  );
}
