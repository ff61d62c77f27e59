import { Button } from '@/ui/kit/Button';

interface ActionProps {
  label: string;
  onPress: () => void;
}

/** Makes something happen that does not stand on the page by itself. */
export const Action = ({ label, onPress }: ActionProps) => (
  <Button variant="primary" size="ml" onPress={onPress}>
    {label}
  </Button>
);
