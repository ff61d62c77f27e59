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

/** What every card of an account's overview is given. */
export interface OverviewCardProps {
  account: MetaAccount;
  /** The account's type, once the types have been loaded. */
  accountType?: MetaAccountType;
  /** The bonus that the account carries now. */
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
  /** Shown when the card is unfolded; without it there is nothing to unfold. */
  additionalInfo?: readonly InfoRow[];
  /** The button under the rows. */
  buttonText?: string;
  buttonDisabled?: boolean;
  onButtonPress?: () => void;
  /** Stands at the end of the head row. */
  rightButton?: ReactNode;
  /** Takes the place of unfolding. */
  onPress?: () => void;
}

/** One fact about an account, with what belongs to it folded away. */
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
