import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { useWindowDimensions } from 'react-native';
import { useStore } from 'zustand';
import { useAction } from '@/core/hooks';
import { warn } from '@/core/utils';
import { useTranslation } from '@/i18n';
import type { Call } from '@/platform/calls';
import { Box, Disc, Icon, type IconName, Pressable, Text, triggerHapticFeedback } from '@/ui/kit';
import { COLORS, type ColorToken } from '@/ui/theme';
import { SpeakerMgr } from './SpeakerMgr';

/**
 * video-react-native-sdk 1.31 forgets the user's choice when a headset is connected or disconnected, and when another
 * app has used the audio. So the choice is applied again at this interval.
 */
const REAPPLY_MS = 3000;

interface CallControlsProps {
  call: Call;
  onDecline: () => void;
  onHangUp: () => void;
}

/** A failure needs no message, because the button keeps showing the previous state. */
const attempt = (change: Promise<void>) => change.catch((error) => warn('[Calls] A control failed:', error));

export function CallControlsWithSpeaker({ call, onDecline, onHangUp }: CallControlsProps) {
  const { t } = useTranslation('common');
  const { phase, isOwn, isCameraOn, isMicrophoneOn } = useStore(call.state);
  const accept = useAction({
    name: 'RingingCallHandler.accept',
    key: call.id,
    takesItsTime: true,
    perform: () => call.join(),
  });
  const isRinging = phase === 'ringing';

  if (isRinging && !isOwn) {
    return (
      <Row>
        <Control
          large
          icon="PhoneOff"
          background="dangerTextColor"
          label={t('calls.decline')}
          onPress={onDecline}
        />
        <Control
          large
          icon="Phone"
          background="green"
          label={t('calls.accept')}
          onPress={() => accept.run()}
        />
      </Row>
    );
  }
  return (
    <Row>
      {!isRinging && (
        <Control
          icon="Video"
          label={t('calls.camera')}
          isOn={isCameraOn}
          onPress={() => attempt(call.setCamera(!isCameraOn))}
        />
      )}
      <Control
        icon="Microphone"
        label={t('calls.microphone')}
        isOn={isMicrophoneOn}
        onPress={() => attempt(call.setMicrophone(!isMicrophoneOn))}
      />
      <SpeakerToggleButton />
      {!isRinging && (
        <Control
          icon="SwitchCamera"
          label={t('calls.flipCamera')}
          disabled={!isCameraOn}
          onPress={() => attempt(call.flipCamera())}
        />
      )}
      <Control icon="PhoneOff" background="dangerTextColor" label={t('calls.hangUp')} onPress={onHangUp} />
    </Row>
  );
}

function SpeakerToggleButton() {
  const { t } = useTranslation('common');
  const isOn = useSyncExternalStore(SpeakerMgr.subscribe, SpeakerMgr.getSpeakerState);
  useEffect(() => {
    const timer = setInterval(
      () => SpeakerMgr.requestSpeakerChange(SpeakerMgr.getSpeakerState()),
      REAPPLY_MS,
    );
    return () => clearInterval(timer);
  }, []);

  const toggle = () => {
    triggerHapticFeedback('impactMedium');
    SpeakerMgr.requestSpeakerChange(!SpeakerMgr.getSpeakerState());
  };

  return (
    <Control
      icon="AudioSpeaker"
      label={t('calls.speaker')}
      isOn={isOn}
      background={isOn ? undefined : 'dangerTextColor'}
      onPress={toggle}
    />
  );
}

/** Five labels fit into a row of 350 with letters of the usual size. Larger ones need a second row. */
const LABEL_WIDTH = 70;
const LARGEST_LETTERS = 1.7;

const Row = ({ children }: { children: ReactNode }) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    justifyContent="center"
    rowGap="s16"
    paddingTop="s16"
    paddingBottom="s32"
  >
    {children}
  </Box>
);

interface ControlProps {
  icon: IconName;
  label: string;
  background?: ColorToken;
  /** Makes the control a switch. The icon is struck through while the switch is off. */
  isOn?: boolean;
  large?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

function Control({ icon, label, background, isOn, large, disabled, onPress }: ControlProps) {
  const iconSize = large ? 30 : 24;
  const { fontScale } = useWindowDimensions();
  return (
    <Pressable
      accessibilityRole={isOn === undefined ? 'button' : 'switch'}
      accessibilityLabel={label}
      aria-checked={isOn}
      disabled={disabled}
      opacity={disabled ? 0.4 : 1}
      flex={1}
      minWidth={LABEL_WIDTH * Math.min(fontScale, LARGEST_LETTERS)}
      // Alone in a row, "Hang up" would otherwise take presses in all of it.
      maxWidth="50%"
      alignItems="center"
      gap="s8"
      onPress={onPress}
    >
      <Disc size={large ? 72 : 54} backgroundColor={background ?? 'defaultAvatarInnerBackground'}>
        <Icon name={icon} color={COLORS.white} width={iconSize} height={iconSize} />
        {isOn === false && (
          <Box
            position="absolute"
            width={32}
            height={2}
            borderRadius={1}
            backgroundColor="mainBackground"
            style={{ transform: [{ rotate: '45deg' }] }}
          />
        )}
      </Disc>
      <Text
        variant="secondary12-400"
        color="mainBackground"
        textAlign="center"
        maxFontSizeMultiplier={LARGEST_LETTERS}
      >
        {label}
      </Text>
    </Pressable>
  );
}
