import { useEffect, useState } from 'react';
import { api, type CodeVerdict } from '@/api';
import { type SentCode, useAction, useCountdown, waitAfter } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import { Box, Button, OTPField, Text } from '@/ui/kit';
import { MainButton, Subtitle } from '../components/KycPage';

export function SentTo({ text, address }: { text: string; address: string }) {
  return (
    <Text variant="secondary16-400" color="grayTitles">
      {`${text} `}
      <Text variant="secondary16-400" color="greenTextButton">
        {/* The control characters keep the digit groups of a phone number in order within right-to-left text. */}
        {`\u202A${address}\u202C`}
      </Text>
    </Text>
  );
}

type Channel = 'phone' | 'email';

const isConfirmed = (channel: Channel) =>
  api.def.user.user.getCurrentUserInfo().then(
    ({ confirmation }) => confirmation?.[channel] === true,
    () => false,
  );

interface CodeEntryProps {
  /** The name of the step in error records. */
  name: string;
  /** The code that was sent. Each code needs a `CodeEntry` with its own `key`, so that the field starts empty. */
  code: SentCode;
  /** What the code confirms. */
  channel: Channel;
  length?: number;
  verify: (id: number, secret: string, pin: string) => Promise<CodeVerdict>;
  onResend: () => void;
  /** Called when the code was correct, even if the user has left the screen. */
  onVerified?: () => void;
  onDone: () => void;
}

/** Lets the user enter the code that was sent. The last digit starts the verification of the code. */
export function CodeEntry({
  name,
  code,
  channel,
  length,
  verify,
  onResend,
  onVerified,
  onDone,
}: CodeEntryProps) {
  const { t } = useTranslation('personalDetails');
  const [wait] = useState(() => waitAfter(code));
  const { time, finished, start } = useCountdown(wait);
  useEffect(start, [start]);
  const [isWrong, setWrong] = useState<boolean>();

  const check = useAction({
    name,
    key: `code ${code.id}`,
    // A code can be used only once. If the response to an earlier attempt was lost, the backend refuses the code
    // although it has confirmed the address.
    perform: (pin: string) =>
      verify(code.id, code.secret, pin).then(
        (verdict) => !verdict?.data?.message || isConfirmed(channel),
        async (failure: unknown) => {
          if (await isConfirmed(channel)) return true;
          throw failure;
        },
      ),
    // If that read is lost too, the next one lets the step go on.
    invalidates: [api.def.user.user.getCurrentUserInfoUrl, api.user.profile.getCurrentUserProfileUrl],
    onSuccess: (isRight) => {
      setWrong(!isRight);
      if (!isRight) {
        screenReader.say(t('payments:withdrawal_otp.incorrect_otp'));
        return;
      }
      onVerified?.();
      onDone();
    },
    onward: (isRight) => {
      setWrong(!isRight);
      if (isRight) onDone();
    },
  });

  const isRight = isWrong === false;
  return (
    <>
      <OTPField
        length={length}
        invalid={isWrong}
        disabled={check.isBusy || isRight}
        onChange={(pin, status) => {
          setWrong(undefined);
          if (status === 'completed') check.run(pin);
        }}
      />
      {isRight ? (
        // If this button is visible, the action after the verification has failed. The code cannot be used again, but
        // the button repeats that action.
        <MainButton onPress={onDone}>{t('next')}</MainButton>
      ) : (
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="center" gap="s8">
          <Subtitle>{t('didntReceiveCode')}</Subtitle>
          {finished ? (
            <Button variant="link" textVariant="secondary16-500" hitSlop={10} onPress={onResend}>
              {t('resend')}
            </Button>
          ) : (
            <Text variant="secondary16-500">{time}</Text>
          )}
        </Box>
      )}
    </>
  );
}
