import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useParams } from '@/core/hooks';
import type { MainStackParams } from '@/core/navigation/params';
import { MainStackScreens } from '@/core/navigation/routes';
import { ConfirmPin } from './ConfirmPin';
import { NewPin } from './NewPin';

/**
 * Asks for the PIN and then, unless `confirmOnly` is set, for a new one. The profile settings receive the outcome as
 * a route parameter.
 */
export function ConfirmOrNewPinScreen() {
  const params = useParams('ConfirmOrNewPin');
  const { popTo } = useNavigation<NativeStackNavigationProp<MainStackParams>>();
  const [isConfirmed, setIsConfirmed] = useState(false);

  if (isConfirmed) {
    return (
      <NewPin onChanged={() => popTo(MainStackScreens.ProfileSettings, { isReturnFromPinChange: true })} />
    );
  }
  return (
    <ConfirmPin
      onConfirmed={() => {
        if (params.confirmOnly) popTo(MainStackScreens.ProfileSettings, { isReturnFromPinConfirm: true });
        else setIsConfirmed(true);
      }}
    />
  );
}
