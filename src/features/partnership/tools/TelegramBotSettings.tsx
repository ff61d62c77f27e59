import { Fragment, type RefObject, useState } from 'react';
import { api, type TelegramBot } from '@/api';
import { useAction } from '@/core/hooks';
import { showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, Button, ConfirmSheet, QueryView, Separator, Spinner, useSheet } from '@/ui/kit';
import { ScrollingSheet } from '../parts';
import { BotConfiguration } from './BotConfiguration';
import { CopyInput, PartnershipMenuItemWrapper } from './toolCard';

const { bots } = api.user.partner.telegram;
/** The limit for bots is one of the user's rights. */
const INVALIDATED = [bots.getAllUrl, api.user.rights.getUrl];

/** The bots through which clients register into the partner's network. */
export function TelegramBotSettings({ botsLimit }: { botsLimit: number }) {
  const { t } = useTranslation('settings');
  const list = bots.useGetAllQuery();
  const configuration = useSheet();
  const deactivation = useSheet();
  const [selected, setSelected] = useState<TelegramBot>();
  const open = (sheet: RefObject<BottomSheetRef | null>, bot?: TelegramBot) => {
    setSelected(bot);
    sheet.current?.present();
  };

  const save = useAction({
    name: 'saveTbBot',
    key: 'new',
    perform: (token: string) => bots.create(token),
    invalidates: INVALIDATED,
    onSuccess: () => showToastMessage({ type: 'success', title: t('telegramBot.botCreated') }),
  });
  const deactivate = useAction({
    name: 'deactivateTbBot',
    key: selected?.id,
    perform: async () => selected && bots.delete_(selected.id),
    invalidates: INVALIDATED,
    onSuccess: () => showToastMessage({ type: 'success', title: t('telegramBot.botDeactivated') }),
  });

  return (
    <PartnershipMenuItemWrapper
      iconName="TelegramBot"
      title={t('telegramBot.title')}
      subTitle={t('telegramBot.subtitle')}
      howItWorksText={t('telegramBot.settingsHowItWorks')}
    >
      {(list.isFetching && !list.isError) || save.isBusy || deactivate.isBusy ? (
        <Spinner />
      ) : (
        <QueryView query={list}>
          {(all) => (
            <>
              {all.length < botsLimit ? (
                <Button variant="primary" size="md" onPress={() => open(configuration)}>
                  {t('telegramBot.buttonTitle')}
                </Button>
              ) : null}
              {all.map((bot, index) => (
                <Fragment key={bot.id}>
                  {index > 0 || all.length < botsLimit ? <Separator backgroundColor="gray300" /> : null}
                  <CopyInput
                    title={t('telegramBot.settingButtonTitle')}
                    value={bot.shareLinkUrl}
                    numberOfLines={1}
                    onDelete={() => open(deactivation, bot)}
                  />
                  <Button variant="primary" size="md" onPress={() => open(configuration, bot)}>
                    {t('telegramBot.botSettingsTitle')}
                  </Button>
                </Fragment>
              ))}
            </>
          )}
        </QueryView>
      )}

      <ScrollingSheet ref={configuration} header={t('telegramBot.botSettingsTitle')}>
        <BotConfiguration
          bot={selected}
          onSave={(token) => {
            configuration.current?.dismiss();
            save.run(token);
          }}
        />
      </ScrollingSheet>
      <ConfirmSheet
        ref={deactivation}
        title={t('telegramBot.deactivateBotModal.title')}
        action={deactivate}
        confirmText={t('telegramBot.deactivateBotModal.buttonTitle')}
        confirmVariant="red"
        cancelText={null}
      >
        {t('telegramBot.deactivateBotModal.subtitle')}
      </ConfirmSheet>
    </PartnershipMenuItemWrapper>
  );
}
