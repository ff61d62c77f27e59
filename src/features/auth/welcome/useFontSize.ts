import { useLanguage } from '@/i18n';
import { scaleHeightSize } from '@/ui/theme';

const USUAL = { title: 37, line: 41 };
const NARROW = { title: 32, line: 34 };
const SMALL = { title: 28, line: 30 };

/** Some languages need more room for the same words. */
const SIZES: Partial<Record<string, typeof USUAL>> = {
  en: { title: 36, line: 41 },
  es: NARROW,
  pt: NARROW,
  vi: SMALL,
  ru: SMALL,
  fr: SMALL,
};

export function useFontSize() {
  const { language } = useLanguage();
  const { title, line } = SIZES[language] ?? USUAL;
  return {
    titleFontSize: scaleHeightSize(title),
    titleLineHeight: scaleHeightSize(line),
    subtitleFontSize: scaleHeightSize(17),
  };
}
