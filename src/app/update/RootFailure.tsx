import { translate } from '@/i18n';
import { FailureView } from '@/ui/kit/ErrorBoundary';
import { useInstallUpdate } from './useInstallUpdate';
import { useUpdatePolicy } from './useUpdatePolicy';

/** The update screen without the theme and the kit, because these may be what cannot be rendered. */
function RequiredUpdate() {
  const { percentage, failure, handleUpdate } = useInstallUpdate();
  const isLoading = percentage !== null;
  return (
    <FailureView
      title={translate('common:updateScreen.title')}
      text={
        isLoading
          ? `${translate('common:updateScreen.downloading')} ${percentage}%`
          : translate(failure ?? 'common:updateScreen.description')
      }
      button={translate('common:updateScreen.button')}
      onPress={isLoading ? undefined : handleUpdate}
    />
  );
}

/**
 * Replaces the whole app when it cannot be rendered. The splash screen may be out of reach then, so the search for a
 * version that works again happens here.
 */
export function RootFailure({ onRetry }: { onRetry: () => void }) {
  const phase = useUpdatePolicy((update) => update.phase, true);
  return phase === 'update-required' ? <RequiredUpdate /> : <FailureView onPress={onRetry} />;
}
