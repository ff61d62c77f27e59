import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { resetToMainBottomTabs } from '@/core/navigation/resetToMainBottomTabs';

/** Lets everybody in until the PIN gate is there. */
export function PinNotYet() {
  const navigation = useNavigation();
  useEffect(() => resetToMainBottomTabs(navigation), [navigation]);
  return null;
}
