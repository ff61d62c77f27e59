import { Box } from './Box';
import { Picture, type PictureSource } from './Picture';
import { Text } from './Text';

interface EmptyListProps {
  image: PictureSource;
  text: string;
}

export function EmptyList({ image, text }: EmptyListProps) {
  return (
    <Box alignItems="center" justifyContent="center">
      <Picture source={image} width={122} height={110} />
      <Text variant="secondary17-400" color="textSubtitle" marginEnd="s12">
        {text}
      </Text>
    </Box>
  );
}
