import { useTranslation } from '@/i18n';
import { EmptyState, Icon, type IconName } from '@/ui/kit';

interface NoDataProps {
  text?: string;
  picture?: IconName;
}

export function NoData({ text, picture = 'CopytradingEmpty' }: NoDataProps) {
  const { t } = useTranslation('copyTrading');
  return (
    <EmptyState picture={<Icon name={picture} width={110} />} text={text ?? t('investmentResults.noData')} />
  );
}

interface EmptyResultProps {
  title: string;
  subtitle: string;
  buttonText: string;
  onPress: () => void;
}

/** An empty state whose button leads to the next step, for example to the available strategies. */
export const EmptyResult = ({ title, subtitle, buttonText, onPress }: EmptyResultProps) => (
  <EmptyState
    picture={<Icon name="CopytradingEmpty" width={122} />}
    title={title}
    text={subtitle}
    action={{ label: buttonText, onPress }}
  />
);
