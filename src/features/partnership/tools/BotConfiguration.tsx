import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useRef, useState } from 'react';
import { api, type TelegramBot } from '@/api';
import { env } from '@/core/env';
import { useKeyboard } from '@/core/hooks';
import { openOutside } from '@/core/utils';
import { Trans, useTranslation } from '@/i18n';
import { Box, Button, Input, InputLock, Text } from '@/ui/kit';
import { BotTokenPicture } from '../pictures';
import { CopyInput, ModalStep } from './toolCard';

const STEPS = 'telegramBot.settingsModalSteps';

interface BotConfigurationProps {
  /** `undefined` for a new bot. */
  bot?: TelegramBot;
  onSave: (token: string) => void;
}

/**
 * The content of the sheet: how to create a bot, then the link of an existing bot or the token field for a new one.
 */
export function BotConfiguration({ bot, onSave }: BotConfigurationProps) {
  const scroll = useRef<BottomSheetScrollViewMethods>(null);
  const showEnd = useCallback(() => scroll.current?.scrollToEnd(), []);

  return (
    <BottomSheetScrollView ref={scroll} keyboardShouldPersistTaps="handled">
      <Box gap="s12" paddingHorizontal="s16" paddingBottom="s16">
        <ModalSteps />
        {bot ? (
          <Box onLayout={showEnd}>
            <BotLink link={bot.shareLinkUrl} />
          </Box>
        ) : (
          <ModalSettings onSave={onSave} showEnd={showEnd} />
        )}
      </Box>
    </BottomSheetScrollView>
  );
}

function ModalSteps() {
  const { t } = useTranslation('settings');
  const button = (
    <Text
      role="link"
      variant="secondary14-400"
      color="summerDark"
      textDecorationLine="underline"
      onPress={() => openOutside(env.BOT_CREATION_URL)}
    />
  );
  return (
    <>
      <ModalStep
        step={1}
        subTitle={<Trans i18nKey={`settings:${STEPS}.step1.subtitle`} components={{ button }} />}
      />
      <ModalStep step={2} subTitle={t(`${STEPS}.step2.subtitle`)}>
        <BotTokenPicture />
      </ModalStep>
      <ModalStep step={3} subTitle={t(`${STEPS}.step3.subtitle`)} />
      <ModalStep step={4} subTitle={t(`${STEPS}.step4.subtitle`)} />
    </>
  );
}

function BotLink({ link }: { link: string }) {
  const { t } = useTranslation('settings');
  return (
    <CopyInput
      title={t('telegramBot.shareLinkTitleModal')}
      value={link}
      numberOfLines={1}
      backgroundColor="greyCards"
    />
  );
}

const REFUSALS = { invalid: 'invalid', alreadyUsed: 'used', valid: undefined } as const;

/** The time that the sheet takes to resize for the keyboard or for a new line. */
const SETTLING_MS = 300;

/** The token field of a new bot, with buttons to check and to save the token. */
function ModalSettings({ onSave, showEnd }: Pick<BotConfigurationProps, 'onSave'> & { showEnd: () => void }) {
  const { t } = useTranslation('settings');
  const [token, setToken] = useState('');
  // The result is cached under its token and dropped when the field changes, so it never applies to another token.
  const check = api.user.partner.telegram.bots.useValidateAccessTokenQuery(token, {
    query: { queryKey: [token], enabled: false, gcTime: 0 },
  });
  const response = check.isFetching || check.isError ? undefined : check.data;
  const refusal = check.isError && !check.isFetching ? 'error' : response && REFUSALS[response.isValid];
  const isValid = response?.isValid === 'valid';
  const link = isValid ? response.botShareLink : undefined;

  const { keyboardHeight } = useKeyboard();
  useEffect(() => {
    if (!link && !refusal && !keyboardHeight) return;
    const timer = setTimeout(showEnd, SETTLING_MS);
    return () => clearTimeout(timer);
  }, [link, refusal, keyboardHeight, showEnd]);

  return (
    <Box gap="s8" paddingTop="s8">
      <Text variant="secondary14-400">{t('telegramBot.botEnterTokenTitle')}</Text>
      <Box flexDirection="row" alignItems="flex-start" gap="s8">
        <InputLock when={check.isFetching}>
          <Input
            asBottomSheet
            containerProps={{ flex: 1 }}
            placeholder={t('enterBotToken')}
            autoCorrect={false}
            autoComplete="off"
            value={token}
            errorText={refusal && { message: t(`telegramBot.tokenCheckErrors.${refusal}`) }}
            onChangeText={setToken}
          />
        </InputLock>
        <Button
          variant="primary"
          size="md"
          height={45}
          paddingHorizontal="s20"
          disabled={!token}
          loading={check.isFetching}
          onPress={() => check.refetch()}
        >
          {t('telegramBot.check')}
        </Button>
      </Box>
      {isValid ? (
        <Text variant="secondary14-400" color="summerDark">
          {t('telegramBot.tokenValidMessage')}
        </Text>
      ) : null}
      {link ? <BotLink link={link} /> : null}
      <Button variant="primary" size="lg" marginTop="sz22" disabled={!link} onPress={() => onSave(token)}>
        {t('common:save')}
      </Button>
    </Box>
  );
}
