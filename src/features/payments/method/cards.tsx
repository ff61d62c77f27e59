import { type ReactNode, useState } from 'react';
import { api, type Psp, type PspMaintenance } from '@/api';
import { commissionOf } from '@/core/money/fees';
import { decimalsOf } from '@/core/money/formatMoney';
import { formatDateUtc, formatMoney, formatWithCode, isSameUnit, leastAccepted } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, ChevronDownButton, CollapsibleContent, Icon, Pill, Pressable, Text, Tooltip } from '@/ui/kit';
import { RV, useTheme } from '@/ui/theme';
import { currencyOf } from '../amounts';
import { PspLogo } from '../components/PspLogo';
import { Link } from '../components/parts';
import type { PaymentMethod, PaymentType } from '../payment';
import { getFee, type PspCategoryGroup } from './offers';

const SHOWN_AT_FIRST = 3;

interface Choosing {
  type: PaymentType;
  unitCurrency: string;
  selected?: PaymentMethod;
  onSelect: (method: PaymentMethod) => void;
}

export function PspCategory({
  category,
  chip,
  ...choosing
}: Choosing & { category: PspCategoryGroup; chip?: ReactNode }) {
  const { t } = useTranslation('common');
  const { name, pspList } = category;
  // Keeps the selected method visible when the user returns to the list.
  const [expanded, setExpanded] = useState(
    () => pspList.findIndex((psp) => isSameUnit(psp, choosing.selected)) >= SHOWN_AT_FIRST,
  );
  return (
    <Group name={name} chip={chip}>
      {pspList.slice(0, expanded ? undefined : SHOWN_AT_FIRST).map((psp) => (
        <PspCard key={psp.id} psp={psp} {...choosing} />
      ))}
      {pspList.length > SHOWN_AT_FIRST && (
        <Link alignSelf="flex-end" onPress={() => setExpanded(!expanded)}>
          {t(expanded ? 'show_less' : 'show_more')}
        </Link>
      )}
    </Group>
  );
}

function PspCard({ psp, type, unitCurrency, selected, onSelect }: Choosing & { psp: Psp }) {
  const { t } = useTranslation('payments');
  const maintenance = psp.maintenanceInfo?.[`${type}s`];
  const currency = currencyOf(psp);
  const { minimum, maximum } = currency[`${type}Limits`] ?? {};
  const money = (limit: number) =>
    formatMoney(limit, { maxFractionDigits: decimalsOf(currency.pspCurrency) });
  const least = money(leastAccepted(minimum ?? 0, currency.pspCurrency));
  const limits = maximum ? `${least}-${money(maximum)}` : `${t('internalTransfer:from')} ${least}`;

  return (
    <MethodCard
      name={psp.displayName}
      logo={<PspLogo pspId={psp.id} />}
      badge={maintenance?.isMaintenanceMode && <PspMaintenanceBadge {...maintenance} />}
      isSelected={isSameUnit(psp, selected)}
      onSelect={maintenance?.isMaintenanceMode ? undefined : () => onSelect(psp)}
      choosesAtTouch
      details={[
        [t('average_time'), t('pspCard.hour', { hour: 1 })],
        [
          t('funds:transaction.fee'),
          getFee(commissionOf(currency, unitCurrency, type), currency.pspCurrency),
        ],
        [t('pspCard.upTo'), t('pspCard.day', { day: 1 })],
        [t('limits'), `${limits} ${currency.pspCurrency}`],
      ]}
    />
  );
}

export function WalletCategory({
  isSelected,
  onSelect,
}: Pick<Choosing, 'onSelect'> & { isSelected: boolean }) {
  const { t } = useTranslation('common');
  const { colors } = useTheme();
  const wallet = api.user.wallet.useGetAllQuery().data?.find(({ type }) => type === 'primary');
  if (!wallet) return null;
  return (
    <Group name={t('units.wallet')}>
      <MethodCard
        name={t('units.wallet')}
        logo={<Icon name="Wallet" height={RV(28)} color={colors.green} />}
        isSelected={isSelected}
        onSelect={() => onSelect(wallet)}
        details={[
          [t('payments:average_time'), t('payments:instant')],
          [t('overview.balance'), formatWithCode(wallet.availableInUsd, 'USD')],
        ]}
      />
    </Group>
  );
}

const Group = ({ name, chip, children }: { name: string; chip?: ReactNode; children: ReactNode }) => (
  <Box gap="s10">
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s10">
      <Text variant="secondary17-600" accessibilityRole="header">
        {name}
      </Text>
      {chip}
    </Box>
    {children}
  </Box>
);

interface MethodCardProps {
  name: string;
  logo: ReactNode;
  badge?: ReactNode;
  details: [label: string, value: string][];
  isSelected: boolean;
  /** Without it, the card cannot be selected. */
  onSelect?: () => void;
  choosesAtTouch?: boolean;
}

function MethodCard({ name, logo, badge, details, isSelected, onSelect, choosesAtTouch }: MethodCardProps) {
  const [expanded, setExpanded] = useState(false);
  return (
    <Box
      backgroundColor="card"
      borderRadius={RV(14)}
      borderWidth={1}
      borderColor={isSelected ? 'green' : 'card'}
    >
      <Box flexDirection="row" alignItems="center" paddingEnd="s16">
        <Pressable
          flex={1}
          flexDirection="row"
          alignItems="center"
          gap="s12"
          minHeight={RV(60)}
          padding="s16"
          accessibilityRole="radio"
          aria-checked={isSelected}
          disabled={!onSelect}
          onPressIn={choosesAtTouch ? onSelect : undefined}
          onPress={onSelect}
        >
          {logo}
          <Text flex={1} variant="secondary16-500">
            {name}
          </Text>
        </Pressable>
        <ChevronDownButton size={RV(24)} isExpanded={expanded} onPress={() => setExpanded(!expanded)} />
      </Box>
      {badge}
      <CollapsibleContent
        expanded={expanded}
        duration={100}
        flexDirection="row"
        flexWrap="wrap"
        rowGap="s8"
        paddingHorizontal="s16"
        paddingBottom="s16"
      >
        {details.map(([label, value], index) => (
          <Text key={label} variant="secondary13-400" color="grayTitles" width={index % 2 ? '56%' : '43%'}>
            {label}:{' '}
            <Text variant="secondary13-400" color="mainForeground">
              {value}
            </Text>
          </Text>
        ))}
      </CollapsibleContent>
    </Box>
  );
}

function PspMaintenanceBadge({ expectedMaintenanceFinishedAt: end }: PspMaintenance) {
  const { t } = useTranslation('paymentSystems');
  return (
    <Box flexDirection="row" alignItems="center" gap="s8" paddingHorizontal="s16" paddingBottom="s16">
      <Pill
        gap="s4"
        paddingHorizontal="s10"
        icon="SettingsAlert"
        text={t('maintenanceWork.maintenance')}
        textVariant="secondary13-500"
        color="orangeDark"
        backgroundColor="notificationOrange"
      />
      <Tooltip
        iconName="QuestionInCircle"
        iconColor="grayTitles"
        tooltipText={
          end
            ? t('maintenanceWork.tooltip', { time: formatDateUtc(end, 'HH:mm') })
            : t('maintenanceWork.tooltipManual')
        }
      />
    </Box>
  );
}
