import { useState } from 'react';
import { useStore } from 'zustand';
import { useNow } from '@/core/hooks';
import { secToTime } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { type Call, type CallState, callService } from '@/platform/calls';
import { Avatar, Box, Text } from '@/ui/kit';
import { pictureOf } from '../service/callClient';
import { CallControlsWithSpeaker } from './CallControls';

interface CallContentProps {
  call: Call;
  onDecline: () => void;
  onHangUp: () => void;
}

function statusOf({ phase, isOwn }: CallState) {
  if (phase === 'ringing') return isOwn ? 'calls.calling' : 'calls.incomingCall';
  return phase === 'joining' || phase === 'reconnecting' ? 'calls.connecting' : undefined;
}

export function CallContent({ call, ...handlers }: CallContentProps) {
  const { t } = useTranslation('common');
  const state = useStore(call.state);
  const { phase, other, startedAt } = state;
  const name = other?.name || other?.id;
  const status = statusOf(state);

  return (
    <>
      <Box flex={1} alignItems="center" justifyContent="center" gap="s12" paddingHorizontal="s24">
        <Avatar
          image={pictureOf(other?.name)}
          fullName={name}
          size={100}
          textProps={{ variant: 'primary32-700', color: 'mainBackground' }}
        />
        <Text
          role="heading"
          variant="primary24-600"
          color="mainBackground"
          textAlign="center"
          numberOfLines={3}
        >
          {name}
        </Text>
        <Text color="darkBgSubtitle" minHeight={24} accessibilityLiveRegion="polite">
          {status && t(status)}
        </Text>
        {phase === 'joined' && (
          <>
            <callService.Video />
            <ActiveCallDurationOverlay startedAt={startedAt} />
          </>
        )}
      </Box>
      <CallControlsWithSpeaker call={call} {...handlers} />
    </>
  );
}

/**
 * Shows the time since `startedAt`. If the call service has not provided it, the time since the first render is
 * shown.
 */
function ActiveCallDurationOverlay({ startedAt }: { startedAt?: number }) {
  const [joinedAt] = useState(Date.now);
  const now = useNow();
  const seconds = Math.max(0, Math.floor((now - (startedAt ?? joinedAt)) / 1000));

  return (
    <Box
      position="absolute"
      top={24}
      paddingHorizontal="s12"
      paddingVertical="s6"
      borderRadius={16}
      backgroundColor="bottomSheetBackgroundColor"
      pointerEvents="none"
    >
      <Text
        role="timer"
        variant="secondary16-500"
        color="mainBackground"
        style={{ fontVariant: ['tabular-nums'] }}
      >
        {secToTime(seconds, { showHours: seconds >= 3600 })}
      </Text>
    </Box>
  );
}
