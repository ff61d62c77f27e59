import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useNavigation } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { api, type CtStrategy } from '@/api';
import { asSeen } from '@/core/forms/typedText';
import { areAwaited, useAction, useDepositWithdrawalHandlers, useTerms, useTermsFirst } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { formatUsd, showToastMessage } from '@/core/utils';
import { translate, useTranslation } from '@/i18n';
import { CT_COEFFICIENTS } from '@/ui/constants';
import {
  BottomSheetCustomHeaderAsHandle,
  Box,
  Button,
  Disc,
  FailedTerms,
  Icon,
  Input,
  InputLock,
  LoadingFailed,
  MaintenanceAlert,
  Select,
  ShowMoreAndLessButton,
  Text,
  useSheet,
} from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { TermsLink } from '../components/TermsLink';
import { feeTexts, withdrawalPolicyText } from '../terms';
import { CardHeadInfo } from './CardHeadInfo';

const SHEET = 'strategyDetails.connectToStrategySheet';
const SOURCE = 'connect_strategy';

function riskLabel(risk: number) {
  const title = CT_COEFFICIENTS[risk]?.title;
  return title ? translate(`copyTrading:${title.key}`, { risk }) : `${risk}x`;
}

/** Checks the partner code and the password. The connection itself is made by a deposit into the strategy. */
export function ConnectToStrategyBottomSheet({ strategy }: { strategy: CtStrategy }) {
  const { t } = useTranslation('copyTrading');
  const { navigate } = useNavigation();
  const sheet = useSheet();
  const [strategyRisk, setStrategyRisk] = useState(1);
  const [strategyPassword, setStrategyPassword] = useState('');
  const [typedCode, setTypedCode] = useState('');
  const partnerCode = asSeen(typedCode);
  const [showsPartnerCode, setShowsPartnerCode] = useState(false);
  const isProtected = strategy.access === 'protected';
  const { rating } = api.user.ct;
  const query = rating.useGetSingleQuery(strategy.id, {
    query: { queryKey: [strategy.id], ...useTerms() },
  });
  const isAwaited = areAwaited(query);
  const details = query.data;
  const isUnderMaintenance = details?.metaServerEnabled === false;

  const { depositAfterCheck } = useDepositWithdrawalHandlers(SOURCE);
  const connect = useAction({
    name: 'ConnectToStrategy',
    // This action only runs checks, and their result applies only to the values entered in this sheet.
    perComponent: true,
    perform: async () => {
      if (partnerCode && (await api.user.partner.isReferralCodeValid(partnerCode)) !== true) {
        return { refusal: t('common:partnerCodeError') };
      }
      sheet.current?.dismiss();
      if (isProtected && (await api.user.ct.manager.checkPassword(strategy.id, strategyPassword)) !== true) {
        return { refusal: 'Invalid password' };
      }
      return {};
    },
    onward: ({ refusal }) => {
      if (refusal) return showToastMessage({ type: 'error', title: refusal });
      navigate(MainStackScreens.Payment, {
        type: 'deposit',
        unit: strategy,
        strategyRisk,
        ...(isProtected && { strategyPassword }),
        ...(partnerCode && { partnerCode }),
        navigatedFrom: SOURCE,
      });
    },
  });

  const open = useTermsFirst(rating.getSingleUrl, () => {
    if (!details?.canOpenAccount) return;
    if (details.canConnect) return sheet.current?.present();
    const [title, subtitle] = [t(`${SHEET}.connectionLimit`), t(`${SHEET}.connectionLimitText`)];
    showToastMessage({ type: 'error', title, subtitle });
  });

  if (!details && query.isError) return <LoadingFailed error={query.error} onRetry={() => query.refetch()} />;
  return (
    <>
      <Button
        variant="primary"
        size="md"
        gap="s8"
        accessibilityLabel={t('strategyDetails.connectToStrategy')}
        loading={!details || open.isBusy || connect.isBusy}
        disabled={details && !details.canOpenAccount}
        onPress={open.run}
      >
        {isProtected ? <Icon name="Lock" width={16} color={COLORS.white} /> : null}
        <Text variant="secondary14-500" color="mainBackground">
          {t('strategyDetails.connectToStrategy')}
        </Text>
      </Button>
      {details && !details.canOpenAccount ? (
        <Text variant="secondary13-400" textAlign="center">
          {t('strategyDetails.cannotConnect')}
        </Text>
      ) : null}
      <BottomSheetCustomHeaderAsHandle ref={sheet} header={t('strategyDetails.connectToStrategy')}>
        <BottomSheetScrollView keyboardShouldPersistTaps="handled">
          <Box padding="s16" paddingBottom="s48" gap="s20">
            <InputLock when={connect.isBusy}>
              <CardHeadInfo item={strategy} size={40} nameVariant="secondary17-600" />
              <StrategyInfoBlock strategy={strategy} />
              <Select
                label={t(`${SHEET}.riskSettings`)}
                bottomSheetLabel={t('risk')}
                data={details?.coefficients ?? []}
                getOptionLabel={riskLabel}
                value={strategyRisk}
                onChange={setStrategyRisk}
              />
              {isProtected ? (
                <Box gap="s6">
                  <Input
                    asBottomSheet
                    isSecret
                    label={t(`${SHEET}.strategyPassword`)}
                    placeholder={t(`${SHEET}.password`)}
                    value={strategyPassword}
                    onChangeText={setStrategyPassword}
                  />
                  {strategy.passwordDescription ? (
                    <Text variant="secondary13-400">{strategy.passwordDescription}</Text>
                  ) : null}
                </Box>
              ) : null}
              <IconActions />
              <ShowMoreAndLessButton
                title={t(`${SHEET}.partnerCode`)}
                expanded={showsPartnerCode}
                onPress={() => {
                  if (!showsPartnerCode) setTypedCode('');
                  setShowsPartnerCode(!showsPartnerCode);
                }}
              />
              {showsPartnerCode ? (
                <Input
                  asBottomSheet
                  autoCorrect={false}
                  label={t(`${SHEET}.partnerCode`)}
                  value={typedCode}
                  onChangeText={setTypedCode}
                />
              ) : null}
            </InputLock>
            <Text variant="secondary13-400">
              {t(`${SHEET}.agreement`)} <TermsLink />
            </Text>
            {isUnderMaintenance ? (
              <MaintenanceAlert translationKey="common:maintenanceAlerts.copytrading" marginTop="0" />
            ) : null}
            <FailedTerms termsQueries={[query]} />
            <Button
              variant="primary"
              size="lg"
              disabled={isUnderMaintenance}
              loading={isAwaited || connect.isBusy}
              onPress={() => depositAfterCheck({ unit: strategy, successCallback: connect.run })}
            >
              {t(`${SHEET}.connect`)}
            </Button>
          </Box>
        </BottomSheetScrollView>
      </BottomSheetCustomHeaderAsHandle>
    </>
  );
}

function StrategyInfoBlock({ strategy: { params, withdrawalPolicy } }: { strategy: CtStrategy }) {
  const { t } = useTranslation('copyTrading');
  const fees = feeTexts(params);
  const terms = [
    [t('strategyDetails.minInvestment'), formatUsd(params.minInvestment)],
    [t(`${SHEET}.entry_fee`), fees.entry],
    [t(`${SHEET}.perf_fee`), fees.performance],
    [t(`${SHEET}.subscription_fee`), fees.subscription],
    [t('strategyDetails.widthdrawalPolicy'), withdrawalPolicyText(withdrawalPolicy)],
  ];
  return (
    <Box gap="s6">
      {terms.map(([title, value]) => (
        <Text key={title} variant="secondary13-400" color="grayTitles">
          * {title}:{' '}
          <Text variant="secondary13-400" color="mainForeground">
            {value}
          </Text>
        </Text>
      ))}
    </Box>
  );
}

const STEPS = [
  { icon: 'Chain', text: 'connect' },
  { icon: 'ArrowToLineBottom', text: 'deposit' },
  { icon: 'TrendingUp', text: 'copying' },
] as const;

function IconActions() {
  const { t } = useTranslation('copyTrading');
  return (
    <Box flexDirection="row">
      {STEPS.map(({ icon, text }, index) => (
        <Fragment key={icon}>
          {index > 0 ? (
            <Box height={40} justifyContent="center">
              <Icon name="DashedArrow" />
            </Box>
          ) : null}
          <Box flex={1} alignItems="center" gap="s6">
            <Disc size={40} backgroundColor="greenTag">
              <Icon name={icon} width={20} color={COLORS.mainGreen} />
            </Disc>
            <Text variant="secondary14-400" textAlign="center">
              {t(`${SHEET}.${text}`)}
            </Text>
          </Box>
        </Fragment>
      ))}
    </Box>
  );
}
