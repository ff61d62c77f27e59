import { Box } from '../Box';
import { Text } from '../Text';

interface LargeAccountCardInfoProps {
  label: string;
  value: string;
}

export function LargeAccountCardInfo({ label, value }: LargeAccountCardInfoProps) {
  return (
    <Box flexDirection="row" justifyContent="space-between" gap="s8">
      <Text variant="secondary15-400" color="grayTitles" flexShrink={1}>
        {label}
      </Text>
      <Text variant="secondary15-400" flexShrink={0}>
        {value}
      </Text>
    </Box>
  );
}
