import { useEffect, useState } from 'react';
import type { CodeVerdict, OneTimeCode } from '@/api';
import { useAction, useCountdown } from '@/core/hooks';
import { analyticsLogEvent } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import { Box, Button, OTPField, Text } from '@/ui/kit';
import { MainButton, Subtitle } from '../components/KycPage';

const RESEND_AFTER_SECONDS = 60;

/** Has a code sent. `round` counts the codes: each one gets an empty field and a countdown of its own. */
export function useCodeRequest(
  name: string,
  event: string,
  send: () => Promise<Partial<OneTimeCode> | null>,
) {
  const [code, setCode] = useState<OneTimeCode & { round: number }>();
  const request = useAction({
    name,
    perform: async () => {
      const { id, secret } = (await send()) ?? {};
      if (id == null || !secret) throw new Error('The code has no id or secret to check it with');
      return { id, secret };
    },
    onSuccess: (sent) => {
      analyticsLogEvent('profile_verification', { action: event });
      setCode((last) => ({ ...sent, round: (last?.round ?? 0) + 1 }));
    },
  });
  return { ...request, code };
}

export function SentTo({ text, address }: { text: string; address: string }) {
  return (
    <Text variant="secondary16-400" color="grayTitles">
      {`${text} `}
      <Text variant="secondary16-400" color="greenTextButton">
        {/* The groups of a number keep their order in a text that runs from right to left. */}
        {`\u202A${address}\u202C`}
      </Text>
    </Text>
  );
}

interface CodeEntryProps {
  /** Names the place in error records. */
  name: string;
  code: OneTimeCode;
  length?: number;
  verify: (id: number, secret: string, pin: string) => Promise<CodeVerdict>;
  onResend: () => void;
  /** The code was right, wherever the person is by now. */
  onVerified: () => void;
  onDone: () => void;
}

/** Takes the code that was sent, and checks it with its last digit. */
export function CodeEntry({ name, code, length, verify, onResend, onVerified, onDone }: CodeEntryProps) {
  const { t } = useTranslation('personalDetails');
  const { time, finished, start } = useCountdown(RESEND_AFTER_SECONDS);
  useEffect(start, [start]);
  const [isWrong, setWrong] = useState<boolean>();

  const check = useAction({
    name,
    perform: async (pin: string) => !(await verify(code.id, code.secret, pin))?.data?.message,
    onSuccess: (isRight) => {
      setWrong(!isRight);
      if (!isRight) {
        screenReader.say(t('payments:withdrawal_otp.incorrect_otp'));
        return;
      }
      onVerified();
      onDone();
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
        // Still here, so what follows the code has failed. The code is used up; the rest can be tried again.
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
