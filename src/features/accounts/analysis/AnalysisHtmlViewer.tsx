import { env } from '@/core/env';
import { escapeHtml } from '@/core/utils';
import { translate, useTranslation } from '@/i18n';
import { useLanguage } from '@/i18n/useLanguage';
import { type WebPage, webView } from '@/platform/web-view';
import { Box, Text } from '@/ui/kit';

type AnalysisWidget = 'analysisIQ' | 'acuityAssetsOverview' | 'researchTerminal' | 'economicCalendar';

/** The vendor's locale for each language of the app. */
const ANALYSIS_LOCALES: Partial<Record<string, string>> = {
  en: 'en-GB',
  es: 'es-ES',
  pt: 'pt-PT',
  th: 'th-TH',
  ar: 'ar-AE',
  id: 'id-ID',
  ms: 'ms-MY',
  vi: 'vi-vn',
  'zh-tw': 'zh-tw',
};

/** Returns `value` as a script literal. Escaping `<` prevents the text from closing the script element. */
const literal = (value: string) => JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * Returns an HTML page that embeds one of the vendor's scripts, or `undefined` without a configured vendor. The page
 * has the vendor's origin, so the script has no access to the app's data.
 */
function analysisPage(widget: AnalysisWidget, language: string): WebPage | undefined {
  if (!env.ANALYSIS_VENDOR_URL) return undefined;
  const script = new URL(`${env.ANALYSIS_VENDOR_URL}/widgets/${widget}.js`);
  script.searchParams.set('apiKey', env.ANALYSIS_VENDOR_KEY);
  const html = `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, #${widget} { height: 100%; margin: 0; font: 16px sans-serif; color: #6d7885 }</style>
<div id="${widget}"></div>
<script>
  LOCALE = ${literal(ANALYSIS_LOCALES[language] ?? 'en-GB')}
  sayFailure = () => { ${widget}.textContent = ${literal(translate('common:commonToastsErrors.defaultErrorText'))} }
</script>
<script src="${escapeHtml(script.href)}" onerror="sayFailure()"></script>`;
  return { html, baseUrl: script.origin };
}

interface AnalysisHtmlViewerProps {
  widget: AnalysisWidget;
  onOpenWindow?: () => void;
}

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
