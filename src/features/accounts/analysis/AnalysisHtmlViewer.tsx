import { useTranslation } from '@/i18n';
import { useLanguage } from '@/i18n/useLanguage';
import { webView } from '@/platform/web-view';
import { Box, Text } from '@/ui/kit';
import { type AnalysisWidget, analysisPage } from './analysisPage';

interface AnalysisHtmlViewerProps {
  widget: AnalysisWidget;
  /** The page asks for a window of its own. */
  onOpenWindow?: () => void;
}

/** One of the vendor's pages of market analysis. */
export function AnalysisHtmlViewer({ widget, onOpenWindow }: AnalysisHtmlViewerProps) {
  const { t } = useTranslation('promotions');
  const page = analysisPage(widget, useLanguage().language);
  if (page) return <webView.View page={page} onOpenWindow={onOpenWindow} />;
  return (
    <Box flex={1} alignItems="center" justifyContent="center">
      <Text variant="secondary16-400" color="grayTitles">
        {t('willBeAvailableSoon')}
      </Text>
    </Box>
  );
}
