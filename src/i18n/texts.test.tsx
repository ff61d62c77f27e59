import { act, render, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { setShowTranslationKeys, Trans, translate, useTranslation } from '.';

test('texts insert their values unescaped, and select the plural form by `count`', () => {
  const connections = (count: number) => translate('contests:accountsTable.connectionsUsed', { count });
  expect([1, 0, 0.5, 3].map(connections)).toEqual([
    'connection used',
    'connections used',
    'connections used',
    'connections used',
  ]);
  expect(translate('common:forms.errors.max_characters', { count: 1 })).toBe(
    'Maximum 1 characters is possible',
  );
  expect(translate('common:greeting', { name: '<b> & {{name}} $t(common:back)' })).toBe(
    'Hello <b> & {{name}} $t(common:back)!',
  );
});

function Texts() {
  const { t } = useTranslation(['funds', 'common']);
  return (
    <>
      <p>{t('trade.trade_id')}</p>
      <p>{t('common:back')}</p>
      <Trans
        parent={Paragraph}
        i18nKey="payments:available_for_withdrawal"
        values={{ amount: '<1 & more' }}
        components={{ green: <b /> }}
      />
      <Trans
        parent={Paragraph}
        i18nKey="analysis:analysisTabs.telegramMT4.step1Description"
        components={{ 0: <i /> }}
      />
    </>
  );
}
const Paragraph = ({ children }: { children?: ReactNode }) => <p>{children}</p>;

test('components render nested texts and tags, or the keys instead of the texts', () => {
  const { container } = render(<Texts />);
  const shown = () => Array.from(container.children, (paragraph) => paragraph.innerHTML);
  const texts = [
    'Trade ID',
    'Back',
    'Available for withdrawal <b>&lt;1 &amp; more</b>',
    'Press <i>here</i> to download MT4 EA plugin tool',
  ];
  expect(shown()).toEqual(texts);

  act(() => setShowTranslationKeys(true));
  expect(shown()).toEqual([
    'funds:trade.trade_id',
    'common:back',
    'payments:available_for_withdrawal',
    'analysis:analysisTabs.telegramMT4.step1Description',
  ]);

  act(() => setShowTranslationKeys(false));
  expect(shown()).toEqual(texts);
});

test('the compiler rejects unknown keys, missing values and missing tags', () => {
  const { t } = renderHook(() => useTranslation('signIn')).result.current;
  // @ts-expect-error no such key
  expect(translate('common:bock')).toBe('bock');
  // @ts-expect-error the placeholder {{name}} has no value
  expect(translate('common:greeting')).toBe('Hello {{name}}!');
  // @ts-expect-error `count`, which selects the plural form, is missing
  expect(translate('funds:trade.lotsWithCount', { lots: 2 })).toBe('2 Lot');
  // @ts-expect-error the key belongs to another namespace
  expect(t('trade.label')).toBe('trade.label');
  // @ts-expect-error the tag has no component
  render(<Trans parent={Paragraph} i18nKey="contests:toJoinContestCompleteKycVerification" />);
  expect(document.body.textContent).toContain('<green>complete</green>');
});
