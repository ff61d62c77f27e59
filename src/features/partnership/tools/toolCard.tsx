import type { ReactNode } from 'react';
import { copyText } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import { Box, type BoxProps, ButtonIcon, type IconName, Text } from '@/ui/kit';
import { CardHead, CardTitle, PartnershipCard } from '../parts';

interface PartnershipMenuItemWrapperProps {
  iconName: IconName;
  title: string;
  subTitle: string;
  howItWorksText: string;
  children: ReactNode;
}

/** The card of a partner tool, with an explanation of how the tool works. */
export const PartnershipMenuItemWrapper = ({
  title,
  subTitle,
  children,
  ...head
}: PartnershipMenuItemWrapperProps) => (
  <PartnershipCard {...screenReader.frame({ role: 'group', 'aria-label': title })}>
    <CardHead {...head} />
    <Box gap="s8">
      <CardTitle>{title}</CardTitle>
      <Text variant="secondary14-400">{subTitle}</Text>
    </Box>
    {children}
  </PartnershipCard>
);

interface CopyInputProps extends BoxProps {
  title: string;
  value: string;
  /** Truncates only the shown text, not the copied one. */
  numberOfLines?: number;
  onDelete?: () => void;
}

export function CopyInput({ title, value, numberOfLines, onDelete, ...frame }: CopyInputProps) {
  const { t } = useTranslation('settings');
  return (
    <Box gap="s8" {...screenReader.frame({ role: 'group', 'aria-label': title })}>
      <Text variant="secondary13-400">{title}</Text>
      <Box
        flexDirection="row"
        alignItems="flex-start"
        gap="s16"
        padding="s12"
        borderWidth={1}
        borderRadius={10}
        borderColor="partnershipCardBorder"
        backgroundColor="partnershipInputBg"
        {...frame}
      >
        <Text variant="secondary15-400" flex={1} minWidth={0} numberOfLines={numberOfLines}>
          {value}
        </Text>
        <ButtonIcon
          iconName="Copy"
          iconSize={20}
          hitSlop={8}
          accessibilityLabel={t('common:spoken.copy')}
          onPress={() => copyText(value, { title: t('copiedSuccess') })}
        />
        {onDelete ? (
          <ButtonIcon
            iconName="DeleteParticipantAvatar"
            iconSize={20}
            iconColor="fireDark"
            hitSlop={8}
            accessibilityLabel={t('telegramBot.deactivateBotModal.title')}
            onPress={onDelete}
          />
        ) : null}
      </Box>
    </Box>
  );
}

interface ModalStepProps {
  step: 1 | 2 | 3 | 4;
  subTitle: ReactNode;
  children?: ReactNode;
}

export function ModalStep({ step, subTitle, children }: ModalStepProps) {
  const { t } = useTranslation('settings');
  return (
    <Box gap="s20" padding="s16" borderRadius={12} backgroundColor="greyCards">
      <Box gap="s4">
        <Text variant="secondary16-600">{t(`telegramBot.settingsModalSteps.step${step}.title`)}</Text>
        <Text variant="secondary14-400">{subTitle}</Text>
      </Box>
      {children}
    </Box>
  );
}
