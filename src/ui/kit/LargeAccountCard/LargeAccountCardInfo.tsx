import { Box } from '../Box';
import { Text } from '../Text';

interface LargeAccountCardInfoProps {
  label: string;
  value: string;
}

export function LargeAccountCardInfo({ label, value }: LargeAccountCardInfoProps) {
  return (
    <Box flexDirection="row" flexWrap="wrap" columnGap="s8">
      <Text variant="secondary15-400" color="grayTitles">
        {label}
      </Text>
      <Box flexGrow={1} alignItems="flex-end">
        <Text variant="secondary15-400">{value}</Text>
      </Box>
    </Box>
  );
}
