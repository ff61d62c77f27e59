import { Box } from '../Box';
import { Text } from '../Text';

interface LargeAccountCardInfoProps {
  label: string;
  value: string;
}

export function LargeAccountCardInfo({ label, value }: LargeAccountCardInfoProps) {
  return (
    <Box flexDirection="row" justifyContent="space-between">
      <Text variant="secondary15-400" color="grayTitles">
        {label}
      </Text>
      <Text variant="secondary15-400">{value}</Text>
    </Box>
  );
}
