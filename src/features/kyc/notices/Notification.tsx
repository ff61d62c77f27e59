import { api, type BonusProgram, type KycRecord, type ObjectOfProof } from '@/api';
import { useLocalizable } from '@/core/hooks/useLocalizable';
import { isProvedByIdentity } from '@/core/kyc/steps';
import { formatMoney } from '@/core/money/formatMoney';
import { useTranslation } from '@/i18n';
import { THIN_SPACE } from '@/ui/constants/spaces';
import { Box } from '@/ui/kit/Box';
import { Card } from '@/ui/kit/Card';
import { Icon, type IconName } from '@/ui/kit/Icon';
import { Pressable } from '@/ui/kit/Pressable';
import { Text, type TextVariant } from '@/ui/kit/Text';
import { useTheme } from '@/ui/theme';
import { lookOf } from '../gate/kycTables';

interface NotificationProps {
  icon: IconName;
  title: string;
  titleVariant?: TextVariant;
  subtitle?: string;
  onPress: () => void;
  isDisabled?: boolean;
}

/** A card that describes the state of the verification, or of one step, and opens it when pressed. */
export function Notification({
  icon,
  title,
  titleVariant = 'secondary14-500',
  subtitle,
  onPress,
  isDisabled = false,
}: NotificationProps) {
  const { colors } = useTheme();
  return (
    <Pressable disabled={isDisabled} opacity={isDisabled ? 0.5 : 1} onPress={onPress}>
      <Card variant="alert" flexDirection="row" alignItems="center" gap="s12">
        <Icon name={icon} width={20} />
        <Box flex={1} gap="s2">
          <Text variant={titleVariant} color="mainForeground" textAlign="left">
            {title}
          </Text>
          {subtitle ? (
            <Text variant="secondary12-400" textAlign="left">
              {subtitle}
            </Text>
          ) : null}
        </Box>
        <Icon name="ChevronRight" color={colors.iconsLight} />
      </Card>
    </Pressable>
  );
}

const asksForAddress = (record: KycRecord, address: ObjectOfProof) =>
  address.status === 'rejected' || (!!record.documentTypes && !isProvedByIdentity(record, address));

/**
 * Returns the steps that are required of the user, in order. The address step is left out if the identity document
 * proves the address.
 */
export const askedSteps = (record?: KycRecord) =>
  record?.objectsOfProof
    ?.filter((step) => step.name !== 'Address' || asksForAddress(record, step))
    .sort((one, other) => one.order - other.order);

interface KycStepsNotificationProps {
  record?: KycRecord;
  onPress: (kind: ObjectOfProof['kind']) => void;
}

/** Shows the status of each required step. */
export function KycStepsNotification({ record, onPress }: KycStepsNotificationProps) {
  const { t } = useTranslation('common');
  const localize = useLocalizable();
  const steps = askedSteps(record);
  if (!steps?.length) return null;

  return (
    <Box gap="s10">
      {steps.map(({ id, kind, displayName, status }) => {
        const { icon, name, description } = lookOf(status);
        return (
          <Notification
            key={id}
            icon={icon}
            title={`${localize(displayName)}: ${t(name)}`}
            subtitle={t(description)}
            onPress={() => onPress(kind)}
          />
        );
      })}
    </Box>
  );
}

function sumOf({ value, valueUsd, amountInUsd, ...bonus }: BonusProgram) {
  const currency = bonus.currency ?? 'USD';
  const amount = currency === 'USD' ? (valueUsd ?? amountInUsd ?? value) : value;
  return amount ? formatMoney(amount, { currency, currencyPosition: 'right', separator: THIN_SPACE }) : '';
}

/** Offers the verification that earns a bonus. */
export function KycBonusNotification(press: { onPress: () => void; isDisabled: boolean }) {
  const { t } = useTranslation('common');
  const { data: bonus } = api.user.bonus.program.useGetBonusForKycProgramDetailsQuery();
  const type = bonus?.type === 'metaAccount' ? 'welcome' : 'deposit';
  return (
    <Notification
      {...press}
      icon="Bonus"
      title={t('verification_info.completeBonusKyc')}
      subtitle={t('verification_info.completeBonusKycSubtitle', {
        bonusSum: bonus ? sumOf(bonus) : '',
        bonusType: bonus ? t(`verification_info.bonusTypes.${type}`) : '',
      })}
    />
  );
}
