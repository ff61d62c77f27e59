import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { api } from '@/api';
import { useAction } from '@/core/hooks';
import { invalidate } from '@/core/http/queryClient';
import { resetToMainBottomTabs } from '@/core/navigation/routes';
import { getUser } from '@/core/stores/userInfo';
import { analyticsLogEvent } from '@/core/utils';
import { Box } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { KycPage } from '../components/KycPage';
import { EnterPersonalDetailsStep, useNameForm } from './EnterPersonalDetailsStep';
import { VerifyEmailStep } from './VerifyEmailStep';
import { VerifyPhoneStep } from './VerifyPhoneStep';

/** Each step has the name of the flag in the user record that marks it as confirmed. */
const STEPS = ['profile', 'phone', 'email'] as const;

type Step = (typeof STEPS)[number];

const isLeft = (step: Step) => !getUser()?.confirmation?.[step];

/** Lets the user confirm their name, phone number and email address. Steps that are already confirmed are skipped. */
export function PersonalDetailsScreen() {
  const navigation = useNavigation();
  const nameForm = useNameForm();
  // The state holds the step itself and not its index among the unconfirmed steps, because their number can decrease
  // at any time.
  const [step, setStep] = useState(() => STEPS.find(isLeft));
  const index = step ? STEPS.indexOf(step) : 0;

  const finish = useAction({
    name: 'VerifyEmailStep',
    key: 'profile',
    perform: async () => {
      await api.user.confirmation.profile.confirm();
      analyticsLogEvent('profile_verification', { action: 'complete' });
      // The next screen needs only the user, so the wizard does not wait for the profile.
      invalidate(api.user.confirmation.profile.getSingleUrl);
      await invalidate(api.def.user.user.getCurrentUserInfoUrl);
    },
    onward: () => resetToMainBottomTabs(navigation),
  });

  const standing = useRef(step);
  standing.current = step;
  /**
   * Also called when a response arrives after the user has left the wizard. If the user has gone back to an earlier
   * step, the call is ignored, because that step must be completed first.
   */
  const onDone = () => {
    if (standing.current !== step) return;
    const next = STEPS.slice(index + 1).find(isLeft);
    if (next) setStep(next);
    else finish.run();
  };

  const page = {
    title: <StepsIndicator index={index} />,
    isBusy: finish.isBusy,
    onBackPress: () => {
      const previous = STEPS.slice(0, index).findLast(isLeft);
      if (previous) setStep(previous);
      else navigation.goBack();
    },
  };

  if (step === 'profile') return <EnterPersonalDetailsStep page={page} form={nameForm} onDone={onDone} />;
  if (step === 'phone') return <VerifyPhoneStep page={page} onDone={onDone} />;
  if (step === 'email') return <VerifyEmailStep page={page} onDone={onDone} />;
  return <KycPage {...page} />;
}

function StepsIndicator({ index }: { index: number }) {
  return (
    <Box
      accessible
      role="progressbar"
      aria-label={`${index + 1}/${STEPS.length}`}
      flexDirection="row"
      gap="s6"
    >
      {STEPS.map((step, at) => (
        <Box
          key={step}
          width={RV(34)}
          height={RV(3)}
          borderRadius={RV(3)}
          backgroundColor={at === index ? 'activeStepsBackground' : 'inactiveStepsBackground'}
        />
      ))}
    </Box>
  );
}
