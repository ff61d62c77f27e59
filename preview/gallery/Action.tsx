import { Button } from '@/ui/kit/Button';

interface ActionProps {
  label: string;
  onPress: () => void;
}

/** A button for things that are not on the page from the start, such as a sheet or a toast. */
export const Action = ({ label, onPress }: ActionProps) => (
  <Button variant="primary" size="ml" onPress={onPress}>
    {label}
  </Button>
);
