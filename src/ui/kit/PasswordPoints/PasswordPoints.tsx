import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { COLORS, type ColorToken, RV } from '@/ui/theme';
import { Box } from '../Box';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { hasForbiddenSymbol, passwordRules } from './passwordRules';

export interface PasswordPointsProps {
  /** The password field. */
  children?: ReactNode;
  /** What the form library says of the password field. */
  fieldState: { isTouched: boolean; isDirty: boolean };
  password?: string;
  /** Shows the label above the field and the strength bar under it. */
  showPasswordComplexity?: boolean;
  enableSpecialCharacterRule?: boolean;
  allowedSpecialSymbolsOnly?: boolean;
  /** The password must differ from this field's value. */
  compareField?: { name: string; value?: string };
  /** An empty password is not judged. */
  optional?: boolean;
}

const BULLET = '• ';
const TICK = '⎷ ';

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
  const judged = (fieldState.isTouched || fieldState.isDirty) && (password !== '' || !optional);
  const rules = passwordRules(enableSpecialCharacterRule).map(({ text, isMet }) => ({
    text: t(text),
    met: isMet(password),
  }));
  const compared = compareField?.value
    ? [
        {
          text: t('signUp:passwordInput.passwordRequirements.comparePasswords', { name: compareField.name }),
          met: password !== compareField.value,
        },
      ]
    : [];

  const lineOf = ({ text, met }: { text: string; met: boolean }) =>
    judged && met ? (
      <MetLine key={text}>{text}</MetLine>
    ) : (
      <Text key={text} variant="secondary13-400" color={judged ? 'dangerTextColor' : undefined}>
        {BULLET}
        {text}
      </Text>
    );

  return (
    <Box>
      {showPasswordComplexity ? (
        <Text variant="secondary12-500" color="gray900" marginBottom="s6">
          {t('signUp:passwordInput.label')}
        </Text>
      ) : null}
      {children}
      {showPasswordComplexity ? (
        <Box flexDirection="row" gap="s4" marginTop="s4" marginBottom="s2">
          {strengthBar(judged, rules).map((color, segment) => (
            <Box
              // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place
              key={segment}
              flex={1}
              backgroundColor={color}
              style={{ height: RV(4), borderRadius: RV(8) }}
            />
          ))}
        </Box>
      ) : null}

      {rules.map(lineOf)}
      {allowedSpecialSymbolsOnly && hasForbiddenSymbol(password) ? (
        <Text variant="secondary13-400" color="dangerTextColor">
          {BULLET}
          {t('signUp:passwordInput.passwordRequirements.allowedSpecialSymbols')}
        </Text>
      ) : null}
      {compared.map(lineOf)}
    </Box>
  );
}

/** One colour for each rule: the bar counts the rules that are met, not which ones they are. */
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

/** Few typefaces have the tick, so it only holds the place over which one is drawn. */
const MetLine = ({ children }: { children: string }) => (
  <Box>
    <Text variant="secondary13-400" color="summerDark">
      <Text variant="secondary13-400" color="transparent">
        {TICK}
      </Text>
      {children}
    </Text>
    <Box style={styles.tick}>
      <Icon name="Check" width={10} height={10} color={COLORS.summerDark} />
    </Box>
  </Box>
);

const styles = StyleSheet.create({ tick: { position: 'absolute', start: 0, top: 3 } });
