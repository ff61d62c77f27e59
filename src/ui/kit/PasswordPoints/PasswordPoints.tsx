import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n';
import { COLORS, type ColorToken, RV, useTheme } from '@/ui/theme';
import { Box } from '../Box';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { hasForbiddenSymbol, passwordRules } from './passwordRules';

export interface PasswordPointsProps {
  /** The password field. */
  children?: ReactNode;
  /** The state of the password field in react-hook-form. */
  fieldState: { isTouched: boolean; isDirty: boolean };
  password?: string;
  /** Shows the label above the field and the strength bar under it. */
  showPasswordComplexity?: boolean;
  enableSpecialCharacterRule?: boolean;
  allowedSpecialSymbolsOnly?: boolean;
  /** The password must differ from this field's value. */
  compareField?: { name: string; value?: string };
  /** An empty password is allowed, so its rules are not checked. */
  optional?: boolean;
}

const BULLET = '•';
const SIGN_WIDTH = 14;

export function PasswordPoints({
  children,
  fieldState,
  password = '',
  showPasswordComplexity = false,
  enableSpecialCharacterRule = false,
  allowedSpecialSymbolsOnly = false,
  compareField,
  optional = false,
}: PasswordPointsProps) {
  const { t } = useTranslation();
  const { isDark } = useTheme();
  const judged = (fieldState.isTouched || fieldState.isDirty) && (password !== '' || !optional);
  const rules = passwordRules(enableSpecialCharacterRule).map(({ text, isMet }) => ({
    text: t(text),
    met: isMet(password),
  }));
  const stateOf = (met: boolean) => {
    if (!judged) return undefined;
    return met ? 'met' : 'notMet';
  };

  return (
    <Box>
      {showPasswordComplexity ? (
        <Text variant="secondary12-500" color={isDark ? 'textPrimary' : 'gray900'} marginBottom="s6">
          {t('signUp:passwordInput.label')}
        </Text>
      ) : null}
      {children}
      {showPasswordComplexity ? (
        <Box flexDirection="row" gap="s4" marginTop="s4" marginBottom="s2">
          {strengthBar(judged, rules).map((color, segment) => (
            <Box
              // biome-ignore lint/suspicious/noArrayIndexKey: a segment is identified by its position
              key={segment}
              flex={1}
              backgroundColor={color}
              style={{ height: RV(4), borderRadius: RV(8) }}
            />
          ))}
        </Box>
      ) : null}

      {rules.map(({ text, met }) => (
        <Line key={text} state={stateOf(met)}>
          {text}
        </Line>
      ))}
      {allowedSpecialSymbolsOnly && hasForbiddenSymbol(password) ? (
        <Line state="notMet">{t('signUp:passwordInput.passwordRequirements.allowedSpecialSymbols')}</Line>
      ) : null}
      {compareField?.value ? (
        <Line state={stateOf(password !== compareField.value)}>
          {t('signUp:passwordInput.passwordRequirements.comparePasswords', { name: compareField.name })}
        </Line>
      ) : null}
    </Box>
  );
}

/** Returns one colour for each rule. The bar shows how many rules are met, not which ones. */
function strengthBar(judged: boolean, rules: { met: boolean }[]): ColorToken[] {
  const met = rules.filter((rule) => rule.met).length;
  const isAllMet = met === rules.length;
  return rules.map((_, segment) => {
    if (!judged) return 'passwordComplexityNeutral';
    if (met === 0 && segment === 0) return 'passwordError';
    if (segment >= met) return 'passwordComplexityNeutral';
    return isAllMet ? 'passwordComplexitySuccess' : 'passwordComplexityWarning';
  });
}

const COLOR_OF_STATE = { met: 'summerDark', notMet: 'dangerTextColor' } as const;

interface LineProps {
  /** `undefined` while the password is not checked. */
  state?: keyof typeof COLOR_OF_STATE;
  children: string;
}

/** A rule with its sign. The texts of some languages already begin with a bullet, which is removed. */
function Line({ state, children }: LineProps) {
  const { t } = useTranslation('common');
  const look = { variant: 'secondary13-400', color: state && COLOR_OF_STATE[state] } as const;
  return (
    <Box flexDirection="row" accessible>
      <Box width={SIGN_WIDTH} {...(state && { role: 'img', 'aria-label': t(`spoken.${state}`) })}>
        {state === 'met' ? (
          <Box marginTop="sz4">
            <Icon name="Check" width={10} height={10} color={COLORS.summerDark} />
          </Box>
        ) : (
          <Text {...look}>{BULLET}</Text>
        )}
      </Box>
      <Text {...look} flex={1}>
        {children.replace(/^•\s*/, '')}
      </Text>
    </Box>
  );
}
