import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, Image, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { api } from '@/api';
import { useTranslation } from '@/i18n';
import { RV, useTheme } from '@/ui/theme';
import { Box, type BoxProps } from '../Box';
import { Icon } from '../Icon';
import { Input, type InputProps } from '../Input';
import { Pressable } from '../Pressable';
import { Text } from '../Text';
import { Placeholder } from './Placeholder';

const CODE_LENGTH = 4;

export interface CaptchaValue {
  code: string;
  /** The captcha that was shown when the code was typed. */
  id: string;
  filled: boolean;
}

export interface CaptchaProps
  extends Pick<InputProps, 'value' | 'placeholder' | 'onBlur' | 'invalid' | 'accessibilityHint'> {
  /** The email address for which the captcha is requested. It may be empty. */
  email: string;
  onEnterCaptcha: (value: CaptchaValue) => void;
  /** Called when a new picture makes the typed code invalid. */
  onReloadCaptcha: () => void;
  /** Increase this number to request a new picture. */
  refreshCount?: number;
  inputStyle?: StyleProp<TextStyle>;
  wrapperProps?: BoxProps;
}

let created = 0;

export function Captcha({
  email,
  value,
  placeholder,
  onEnterCaptcha,
  onReloadCaptcha,
  onBlur,
  invalid,
  accessibilityHint,
  refreshCount = 0,
  inputStyle,
  wrapperProps,
}: CaptchaProps) {
  const { t } = useTranslation('signIn');
  const { colors } = useTheme();
  const [failedId, setFailedId] = useState<string>();
  const [fieldHeight, setFieldHeight] = useState(RV(40));

  // Each field uses a different query key, so that no other field shows the same captcha again.
  const [own] = useState(() => ++created);
  const { data, isFetching, isError, refetch } = api.user.captcha.useGenerateQuery(email, {
    query: { queryKey: [own], gcTime: 0 },
  });

  // The field is read-only without a picture, because the user could not know what to type.
  const hasPicture = !!data && data.id !== failedId;

  const reload = () => {
    onReloadCaptcha();
    refetch();
  };

  // Loads a new picture when the owner increases `refreshCount` and when the user returns from another screen.
  const isOnScreen = useIsFocused();
  const seen = useRef({ refreshCount, isOnScreen });
  useEffect(() => {
    const before = seen.current;
    seen.current = { refreshCount: Math.max(refreshCount, before.refreshCount), isOnScreen };
    if (refreshCount > before.refreshCount || (isOnScreen && !before.isOnScreen)) reload();
  });

  // A code that was typed while a new picture was loading belongs to the old picture.
  const shownId = data?.id;
  const voidCode = useEffectEvent(() => {
    if (value) onReloadCaptcha();
  });
  useEffect(() => {
    if (shownId) voidCode();
  }, [shownId]);

  return (
    <Box flexDirection="row" alignItems="center" gap="s8" flexGrow={0} {...wrapperProps}>
      <Pressable
        flex={1}
        borderWidth={1}
        borderColor={invalid ? 'warning' : 'borderInputColor'}
        borderRadius={10}
        overflow="hidden"
        style={{ height: fieldHeight }}
        accessibilityLabel={t('common:spoken.newCaptcha')}
        onPress={reload}
      >
        {data ? (
          <Image
            source={{ uri: `data:image/png;base64,${data.imageBase64}` }}
            style={StyleSheet.absoluteFill}
            resizeMode="stretch"
            accessibilityLabel="Captcha"
            onError={() => setFailedId(data.id)}
          />
        ) : null}
        {hasPicture ? null : (
          <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
            <Placeholder />
            {isFetching && !isError ? (
              <ActivityIndicator size="small" />
            ) : (
              <Box flexDirection="row" maxWidth="100%" alignItems="center" gap="s6">
                {isFetching ? (
                  <ActivityIndicator size={24} />
                ) : (
                  <Icon name="ChangeCircle" color={colors.grayTitles} />
                )}
                <Text variant="secondary15-500" color="grayTitles" flexShrink={1}>
                  {t('kyc:sumsub.errorRetry')}
                </Text>
              </Box>
            )}
          </Box>
        )}
      </Pressable>

      <Input
        accessibilityLabel={placeholder || t('captcha.placeholder')}
        accessibilityHint={accessibilityHint}
        placeholder={placeholder}
        maxLength={CODE_LENGTH}
        inputMode="numeric"
        autoComplete="off"
        invalid={invalid}
        onBlur={onBlur}
        value={value}
        editable={hasPicture}
        containerStyle={{ flex: 1 }}
        // `Input` keeps space for an icon. This field has no icon and is too narrow for that space.
        style={[{ paddingEnd: 12 }, inputStyle]}
        onLayout={(event) => setFieldHeight(event.nativeEvent.layout.height)}
        onChangeText={(code) => {
          if (data) onEnterCaptcha({ code, id: data.id, filled: code.length === CODE_LENGTH });
        }}
      />
    </Box>
  );
}
