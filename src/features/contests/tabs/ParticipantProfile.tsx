import { useRef, useState } from 'react';
import { ContestPersonalDataStatusOptions, contestApi, type UserContest } from '@/api';
import { type Action, useAction, useCreateLinkWithToken, useDiscardOnLeave } from '@/core/hooks';
import { toFileRef } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { pickers } from '@/platform/pickers';
import type { PickedFile } from '@/platform/pickers/types';
import {
  BottomSheetCustom,
  BottomSheetInput,
  Box,
  Button,
  ButtonIcon,
  InputLock,
  SheetContent,
  Text,
  useSheet,
} from '@/ui/kit';
import { RV } from '@/ui/theme';
import { AvatarImage, ContestBadge } from '../components';
import { CARD_BUTTON } from './userCard';

const { participant, getUserContestsRangeUrl } = contestApi.user.contest;

interface Draft {
  nickname: string;
  avatar: 'kept' | 'removed' | PickedFile;
}

/** The action is shared by all cards of the same contest. */
function useSaveProfile({ contestId, participantId, info }: UserContest) {
  // If the update fails after the deletion, the record may still contain the id of the deleted avatar, which must not
  // be deleted again.
  const deletedFileId = useRef<number>(undefined);
  return useAction({
    name: 'updateMyContestInfo',
    key: contestId,
    invalidates: [getUserContestsRangeUrl],
    perform: async ({ nickname, avatar }: Draft) => {
      // Read before the deletion, so that an unreadable picture does not cost the user the old one.
      const file = typeof avatar === 'object' ? await toFileRef(avatar) : undefined;
      if (avatar !== 'kept' && info?.fileId && info.fileId !== deletedFileId.current) {
        await participant.deleteImage(participantId);
        deletedFileId.current = info.fileId;
      }
      const image = file && { data: file.data, fileName: file.fileName };
      await participant.updateInfo(participantId, { nickname, image });
    },
  });
}

/** The avatar and the nickname that the user has in one contest. */
export function ParticipantProfile({ item }: { item: UserContest }) {
  const { t } = useTranslation('common');
  const sheet = useSheet();
  const save = useSaveProfile(item);
  const { fileId, nickname } = item.info ?? {};
  // The version gives a new avatar a new address. Otherwise the cache would return the old picture.
  const link = useCreateLinkWithToken({
    baseUrl: `${participant.getImageUrl}/${item.participantId}`,
    queryParams: { version: fileId ?? 0 },
  });
  const avatarLink = fileId ? link : null;

  return (
    <Box flexDirection="row" alignItems="center" gap="s12">
      <AvatarImage uri={avatarLink} />
      <Text variant="secondary16-500" flex={1} numberOfLines={1}>
        {nickname}
      </Text>
      <ButtonIcon
        {...CARD_BUTTON}
        iconName="EditUser"
        accessibilityLabel={t('edit')}
        disabled={save.isBusy}
        onPress={() => sheet.current?.present()}
      />
      <BottomSheetCustom ref={sheet} header={t('edit')} enableHandlePanningGesture={false}>
        <EditParticipantModal
          item={item}
          avatarLink={avatarLink}
          save={save}
          close={() => sheet.current?.dismiss()}
        />
      </BottomSheetCustom>
    </Box>
  );
}

interface EditParticipantModalProps {
  item: UserContest;
  avatarLink: string | null;
  save: Action<[Draft]>;
  close: () => void;
}

function EditParticipantModal({ item, avatarLink, save, close }: EditParticipantModalProps) {
  const { t } = useTranslation('contests');
  const { info, allowEditParticipantInfo: mayEdit } = item;
  const stored: Draft = { nickname: info?.nickname ?? '', avatar: 'kept' };
  const [{ nickname, avatar }, setDraft] = useState(stored);
  const change = (part: Partial<Draft>) => setDraft((draft) => ({ ...draft, ...part }));

  const keep = useDiscardOnLeave();
  const pick = useAction({
    name: 'EditParticipantModal',
    perComponent: true,
    takesItsTime: true,
    perform: async () => keep(await pickers.photo()),
    onSuccess: (picked) => picked && change({ avatar: picked }),
  });

  const submit = async () => {
    const keepsAvatar = avatar === 'kept' || (avatar === 'removed' && !info?.fileId);
    if ((keepsAvatar && nickname === stored.nickname) || (await save.run({ nickname, avatar }))) close();
  };

  const status = info?.personalDataStatus;
  const shown =
    typeof avatar === 'object'
      ? avatar
      : avatar === 'kept' && avatarLink && { uri: avatarLink, name: 'avatar.jpg' };

  return (
    <SheetContent gap="s20">
      <InputLock when={save.isBusy}>
        {status && status in ContestPersonalDataStatusOptions && (
          <Box flexDirection="row" alignItems="center" justifyContent="space-between">
            <Text variant="secondary14-400">{t('common:status')}</Text>
            <ContestBadge text={t(`contestPersonalDataStatus.${status}`)} backgroundColor="stroke" />
          </Box>
        )}
        <BottomSheetInput
          label={t('nickname')}
          value={nickname}
          readOnly={!mayEdit}
          autoCorrect={false}
          onChangeText={(text) => change({ nickname: text })}
        />
        {shown ? (
          <Box
            flexDirection="row"
            alignItems="center"
            gap="s12"
            padding="s12"
            borderWidth={1}
            borderColor="editParticipantBorder"
            borderRadius={RV(12)}
          >
            <AvatarImage uri={shown.uri} />
            <Text variant="secondary15-400" flex={1} numberOfLines={1}>
              {shown.name}
            </Text>
            {mayEdit && (
              <ButtonIcon
                iconName="DeleteParticipantAvatar"
                iconColor="fireDark"
                iconSize={RV(18)}
                padding="s10"
                borderRadius={RV(20)}
                backgroundColor="fireSoft"
                accessibilityLabel={t('common:delete')}
                onPress={() => change({ avatar: 'removed' })}
              />
            )}
          </Box>
        ) : (
          mayEdit && (
            <Button
              variant="link"
              alignSelf="flex-start"
              hitSlop={10}
              textProps={{ color: 'greenTextButton' }}
              loading={pick.isBusy}
              onPress={pick.run}
            >
              {`+ ${t('addImage')}`}
            </Button>
          )
        )}
      </InputLock>
      <Box flexDirection="row" gap="s12">
        <Button flex={1} variant="greyButton" size="md" disabled={save.isBusy} onPress={close}>
          {t('common:alerts.cancel')}
        </Button>
        {mayEdit && (
          <Button flex={1} variant="primary" size="md" loading={save.isBusy || pick.isBusy} onPress={submit}>
            {t('common:save')}
          </Button>
        )}
      </Box>
    </SheetContent>
  );
}
