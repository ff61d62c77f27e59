import { useTranslation } from '@/i18n';
import { Box, type BoxProps } from '../Box';
import { ButtonIcon } from '../ButtonIcon';
import { Text } from '../Text';

interface BottomSheetTitleProps extends BoxProps {
  title: string;
  onClose?: () => void;
}

/** A sheet's title row. The empty cell is as wide as the cell of the close button, to keep the title centred. */
export function BottomSheetTitle({ title, onClose, ...row }: BottomSheetTitleProps) {
  const { t } = useTranslation('tickets');
  return (
    <Box flexDirection="row" alignItems="center" {...row}>
      <Box flex={1} />
      <Box flex={3}>
        <Text variant="primary21-600" textAlign="center" accessibilityRole="header">
          {title}
        </Text>
      </Box>
      <Box flex={1} alignItems="flex-end" opacity={onClose ? 1 : 0}>
        <ButtonIcon
          iconName="BottomSheetClose"
          accessibilityLabel={t('close.close')}
          hitSlop={10}
          disabled={!onClose}
          onPress={onClose}
        />
      </Box>
    </Box>
  );
}
