import { Box } from '../Box';
import { ButtonIcon } from '../ButtonIcon';

/** The plus button at the end of a list's navigation bar, passed as `rightComponent`. */
export const AddInBar = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Box flex={1} alignItems="flex-end">
    <ButtonIcon iconName="Plus" iconColor="green" hitSlop={12} accessibilityLabel={label} onPress={onPress} />
  </Box>
);
