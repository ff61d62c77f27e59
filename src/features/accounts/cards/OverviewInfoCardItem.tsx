import { type ReactElement, type ReactNode, useState } from 'react';
import type { MetaAccount, MetaAccountBonus, MetaAccountType } from '@/api';
import {
  Box,
  Button,
  Card,
  ChevronDisc,
  CollapsibleContent,
  Icon,
  type IconName,
  InfoItem,
  Pressable,
  Separator,
  Text,
} from '@/ui/kit';

/** The props of every card in an account's overview. */
export interface OverviewCardProps {
  account: MetaAccount;
  /** `undefined` until the account types are loaded. */
  accountType?: MetaAccountType;
  /** The account's current bonus. */
  bonus?: MetaAccountBonus;
}

export interface InfoRow {
  label: string;
  value: string | ReactElement;
  tooltipText?: string;
}

interface OverviewInfoCardItemProps {
  iconName: IconName;
  value: string;
  label: string;
  /** The rows of the expanded card. Without rows the card cannot be expanded. */
  additionalInfo?: readonly InfoRow[];
  /** Label of the button below the rows. */
  buttonText?: string;
  buttonDisabled?: boolean;
  onButtonPress?: () => void;
  /** Shown at the end of the card's first row. */
  rightButton?: ReactNode;
  /** Called instead of expanding the card. */
  onPress?: () => void;
}

/** A card with one fact about an account and expandable details. */
export function OverviewInfoCardItem({
  iconName,
  value,
  label,
  additionalInfo,
  buttonText,
  buttonDisabled,
  onButtonPress,
  rightButton,
  onPress,
}: OverviewInfoCardItemProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const toggle = () => setIsExpanded(!isExpanded);
  const isPressable = !!onPress || !!additionalInfo;

  return (
    <Card variant="overview" padding="0">
      <Box flexDirection="row" alignItems="center">
        <Pressable
          flex={1}
          flexDirection="row"
          alignItems="center"
          gap="s12"
          padding="s16"
          disabled={!isPressable}
          accessibilityRole={isPressable ? 'button' : 'none'}
          aria-expanded={additionalInfo && isExpanded}
          onPress={onPress ?? toggle}
        >
          <Icon name={iconName} width={40} height={40} />
          <Box flex={1} gap="s2" alignItems="flex-start">
            <Text variant="secondary18-600" color="mainForeground">
              {value}
            </Text>
            <Text variant="secondary16-400" color="grayTitles">
              {label}
            </Text>
          </Box>
          {additionalInfo ? <ChevronDisc size={24} isExpanded={isExpanded} /> : null}
        </Pressable>
        {rightButton}
      </Box>

      {additionalInfo ? (
        <CollapsibleContent expanded={isExpanded} paddingHorizontal="s16" paddingBottom="s16" gap="s12">
          <Separator />
          {additionalInfo.map(({ label: name, value: figure, tooltipText }) => (
            <InfoItem
              key={name}
              name={name}
              tooltipText={tooltipText}
              {...(typeof figure === 'string' ? { value: figure } : { ValueComponent: figure })}
            />
          ))}
          {buttonText ? (
            <Button
              variant="buttonWithoutBackground"
              size="md"
              backgroundColor="secondaryPlatinumBackground"
              disabled={buttonDisabled}
              onPress={onButtonPress}
            >
              {buttonText}
            </Button>
          ) : null}
        </CollapsibleContent>
      ) : null}
    </Card>
  );
}
