import { useState } from 'react';
import { api, type CtAccessUpdate, type CtManagerStrategyDetails } from '@/api';
import { useAction } from '@/core/hooks';
import { queryClient } from '@/core/http/queryClient';
import { useTranslation } from '@/i18n';
import { InputLock, Spinner } from '@/ui/kit';
import { SwitchOption } from '@/ui/sheets';
import { InputButton } from './InputButton';
import { Passwords } from './Passwords';

const accessOf = ({ access, passwordDescription }: CtManagerStrategyDetails): CtAccessUpdate => ({
  access: access === 'protected' ? 'protected' : 'public',
  passwordDescription: passwordDescription ?? '',
});

/**
 * Controls who may connect. Shows the values that the backend has, or the sent ones while an update is in progress.
 */
export function PasswordProtected({ strategy }: { strategy: CtManagerStrategyDetails }) {
  const { t } = useTranslation('copyTrading');
  const { manager } = api.user.ct;
  const saved = accessOf(strategy);
  const [sent, setSent] = useState(saved);

  const update = useAction({
    name: 'UpdateStrategyAccess',
    key: strategy.id,
    perform: async (change: Partial<CtAccessUpdate>) => {
      setSent({ ...saved, ...change });
      // The request replaces both values, and the other one may have been changed on the web.
      await manager.update(strategy.id, { ...accessOf(await manager.getSingle(strategy.id)), ...change });
    },
    invalidates: [manager.getSingleUrl],
    // Writes the change into the cache. Otherwise the switch would flip back until the record has been refetched, or
    // for good if the refetch fails.
    onSuccess: (_, change) =>
      queryClient.setQueriesData<CtManagerStrategyDetails>({ queryKey: [manager.getSingleUrl] }, (held) =>
        held?.id === strategy.id ? { ...held, ...change } : held,
      ),
  });
  const shown = update.isBusy ? sent : saved;
  const descriptionLabel = t('forMoneyManager.passwordProtectedInputs.passwordDescription');

  return (
    <>
      <InputLock when={update.isBusy}>
        <SwitchOption
          label={t('forMoneyManager.passwordProtected')}
          value={shown.access === 'protected'}
          onChangeValue={(isOn) => update.run({ access: isOn ? 'protected' : 'public' })}
        />
      </InputLock>
      {update.isBusy ? <Spinner /> : null}
      {saved.access === 'protected' ? <Passwords ctManagerId={strategy.id} isHidden={update.isBusy} /> : null}
      <InputButton
        label={descriptionLabel}
        value={shown.passwordDescription}
        disabled={update.isBusy}
        field={{
          multiline: true,
          placeholder: descriptionLabel,
          autoCapitalize: 'sentences',
          style: { height: 88 },
        }}
        onSubmit={(passwordDescription) => update.run({ passwordDescription })}
      />
    </>
  );
}
