import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { en } from '../en';

type Tree = { readonly [key: string]: string | Tree };
type Texts = Record<string, string>;

function flatten(tree: Tree, path: string, texts: Texts = {}): Texts {
  for (const [key, value] of Object.entries(tree)) {
    if (typeof value === 'object') flatten(value, `${path}${key}.`, texts);
    else texts[path + key] = value;
  }
  return texts;
}

/** Returns every text of a language under "namespace:key.path". */
function read(code: string): Texts {
  const texts: Texts = {};
  for (const file of readdirSync(join(__dirname, code))) {
    if (!file.endsWith('.json')) continue;
    const table = JSON.parse(readFileSync(join(__dirname, code, file), 'utf8')) as Tree;
    flatten(table, `${file.slice(0, -'.json'.length)}:`, texts);
  }
  return texts;
}

const english: Texts = {};
for (const [namespace, table] of Object.entries(en)) flatten(table, `${namespace}:`, english);

/** Keys that only the translations have, because the English forms have since been redesigned. */
const FORMER = [
  'kyc:addressInput.label',
  'kyc:addressInput.placeholder',
  'kyc:formErrors.cityRequired',
  'kyc:fullNameInput.placeholder',
  'kyc:fullNameInput.title',
  'personalDetails:firstNameInput.label',
  'personalDetails:firstNameInput.placeholder',
  'personalDetails:lastNameInput.label',
  'personalDetails:lastNameInput.placeholder',
  'personalDetails:legalAddressInput.label',
  'personalDetails:legalAddressInput.placeholder',
  'personalDetails:yourAddressInput.label',
  'personalDetails:yourAddressInput.placeholder',
];

const DEPENDS = 'promotions:getBonus.dependsOnAmount';

/** Keys that only this language has (`more`), and keys of the other languages that it lacks (`fewer`). */
const OWN_KEYS: Record<string, { more?: string[]; fewer?: (key: string) => boolean }> = {
  ar: { more: ['settings:withdrawToWalletSuccess'] },
  id: { fewer: (key) => key === 'common:error.new_kyc_error' },
  pt: { fewer: (key) => key === DEPENDS },
  th: { fewer: (key) => key === DEPENDS },
  tw: { fewer: (key) => key === DEPENDS || key.startsWith('settings:partnershipSection.walletHistory') },
  vi: { fewer: (key) => key === DEPENDS },
};

/** Keys whose translations leave out the placeholder or the link of the English text. */
const PLAIN = [
  'common:overview.account.delete_question',
  'copyTrading:forMoneyManager.termsCoditionsConfirmation',
];

/**
 * Numbers of line breaks where translations differ from English. `all` applies to every language that is not listed.
 */
const BREAKS: Record<string, Record<string, number>> = {
  'copyTrading:forMoneyManager.emptyListCurrent': { all: 0 },
  'copyTrading:forMoneyManager.emptyListPast': { all: 0 },
  'copyTrading:investmentResults.disconnectDescription': { all: 0 },
  'copyTrading:investmentResults.noPastInvestmentSubtitle': { all: 0 },
  'funds:overview.bonusLoadingText': { ar: 0, pt: 0, th: 0 },
  'home:accounts.one_step_away': { es: 3, pt: 0 },
  'loyaltyProgram:coinsTab.marketTab.service.minimumDeposit': { ar: 0, tw: 0 },
  'paymentSystems:indo.how_to_pay.step_3': { es: 1 },
  'settings:partnershipSection.howItWorksText': { pt: 7 },
  'welcome:carousel.slide1.title': { all: 0, vi: 1 },
  'welcome:carousel.slide4.title': { es: 0, pt: 0 },
};

/** English texts, separated by "|", that a language leaves untranslated. */
const KEPT: Record<string, string> = {
  all: 'ID|KYC|USD|EVP|CT|PSP|min {{amount}} {{currency}}|{{copyTradingTermsUrl}}',
  ar: '3AM - 11PM|5AM - 1PM',
  es: 'OK|No|Error|Demo|Real|Spread|Total|Drawdown|FAQ|CopyTrade|Copy Trading|AnalysisIQ',
  id: 'OK|Edit|Platform|Status|Status:|Leverage|Email|Demo|Real|Deposit|Net deposit|Transfer|Spread|Total|Chart|Investor|Volume|FAQ|Bonus|Referral|3AM - 11PM|5AM - 1PM|CopyTrade|Copy Trading|AnalysisIQ|TELEGRAM & MT4 EAs',
  ms: 'OK|Edit|Platform|Status|Status:|Hello {{name}}!|MAX. {{size}}|Demo|Deposit|Spread|Minimum Deposit|Bonus|3AM - 11PM|5AM - 1PM|CopyTrade|Copy Trading|AnalysisIQ|TELEGRAM & MT4 EAs',
  pt: 'OK|Status|Status:|Demo|Real|Total|Spread|Email|Drawdown|Volume|FAQ|Cashbacks|QR code|CopyTrade|Copy Trading|AnalysisIQ|TELEGRAM & MT4 EAs',
  th: 'Demo|QR code|3AM - 11PM|5AM - 1PM|CopyTrade|Copy Trading|AnalysisIQ',
  tw: 'UPI ID|Copy Trading',
  vi: 'OK|Email|Demo|3AM - 11PM|5AM - 1PM|CopyTrade|Copy Trading|AnalysisIQ|TELEGRAM & MT4 EAs',
};

/** Keys whose English text names the broker while the translation does not. */
const UNNAMED: Record<string, string[]> = {
  all: ['loyaltyProgram:coinsTab.achievementsTab.tooltips.frequency'],
  th: ['loyaltyProgram:coinsTab.achievementsTab.howItWorks.answer2'],
  tw: ['loyaltyProgram:coinsTab.achievementsTab.tooltips.expirationPeriod'],
};

/**
 * For languages that are not written in Latin letters: what each translated text must match, and what none may match.
 */
const SCRIPT: Record<string, { holds: RegExp; never: RegExp }> = {
  ar: { holds: /\p{Script=Arabic}/u, never: /[\u0660-\u0669\u06f0-\u06f9?;]/ },
  th: { holds: /\p{Script=Thai}/u, never: /[\u0e50-\u0e59]/ },
  tw: {
    holds: /\p{Script=Han}/u,
    never:
      /[们这为户额账贷币货转录验证讯话语业务单买卖开关闭时长会员图选项设应该过还进说请让认识电邮号码级经济报]/,
  },
};
const ANY_SCRIPT = {
  holds: /\p{Script=Latin}/u,
  never: /[^\p{Script=Latin}\p{Script=Common}\p{Script=Inherited}]/u,
};

const marks = (text: string) => (text.match(/{{\w+}}|<\/?\w+>|\$t\(\w+\)/g) ?? []).sort();
/** Replaces each placeholder and each closed tag by "0". A bracket that is left over is a mistake in the text. */
const filled = (text: string) => text.replace(/{{\w+}}|\$t\(\w+\)/g, '0').replace(/<(\w+)>[^<]+<\/\1>/g, '0');
const breaks = (text: string) => text.split('\n').length - 1;

describe.each(['ar', 'es', 'id', 'ms', 'pt', 'th', 'tw', 'vi'])('the texts of "%s"', (code) => {
  const texts = read(code);
  const own = OWN_KEYS[code] ?? {};
  const kept = `${KEPT.all}|${KEPT[code]}`.split('|');
  const translated = Object.entries(texts).filter(
    ([key, text]) => !(kept.includes(text) && text === english[key]),
  );
  const faults = (isFaulty: (key: string, text: string) => boolean) =>
    translated.filter((entry) => isFaulty(...entry)).map((entry) => entry.join(' = '));

  test('have the same keys as English and as the other languages', () => {
    const spanish = Object.keys(read('es')).filter((key) => !own.fewer?.(key));
    expect(Object.keys(texts).sort()).toEqual([...spanish, ...(own.more ?? [])].sort());
    expect(
      Object.keys(texts)
        .filter((key) => !(key in english))
        .sort(),
    ).toEqual([...FORMER, ...(own.more ?? [])].sort());
  });

  test('have the same placeholders, tags, nested texts and line breaks as English', () => {
    const differs = (key: string, text: string) => {
      const original = english[key] ?? '';
      const exception = BREAKS[key]?.[code] ?? BREAKS[key]?.all;
      return (
        /[{}<>]|\$t/.test(filled(text)) ||
        String(marks(text)) !== String(PLAIN.includes(key) ? [] : marks(original)) ||
        breaks(text) !== (exception ?? breaks(original))
      );
    };
    expect(faults(differs)).toEqual([]);
  });

  test('differ between singular and plural only if the language does', () => {
    const pairs = Object.keys(texts).filter((key) => key.endsWith('_plural'));
    expect(pairs).toHaveLength(3);
    for (const key of pairs) {
      const isSame = texts[key] === texts[key.replace('_plural', '')];
      expect([key, isSame]).toEqual([key, !['ar', 'es', 'pt'].includes(code)]);
    }
  });

  test('are translated, and written in the script of the language', () => {
    const { holds, never } = SCRIPT[code] ?? ANY_SCRIPT;
    const words = (text: string) => text.replace(/{{\w+}}|<\/?\w+>|\$t\(\w+\)/g, '');
    const isForeign = (text: string) => !holds.test(text) || never.test(text);
    expect(faults((key, text) => text === english[key] || isForeign(words(text)))).toEqual([]);
    expect(
      faults((_, text) => /[\u00a0\u200b-\u200f\u061c\u202a-\u202f\u2060-\u2069\ufeff]/.test(text)),
    ).toEqual([]);
  });

  test('name the broker wherever English does', () => {
    const unnamed = [...(UNNAMED.all ?? []), ...(UNNAMED[code] ?? [])];
    const names = (text = '') => /Brimora|بريمورا/.test(text);
    expect(faults((key, text) => names(text) !== (names(english[key]) && !unnamed.includes(key)))).toEqual(
      [],
    );
  });
});
