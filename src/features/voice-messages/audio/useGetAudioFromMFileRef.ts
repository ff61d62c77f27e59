import { useMemo } from 'react';
import { api } from '@/api';
import { useAction } from '@/core/hooks';
import { audioFolder } from '@/core/stores/cacheClear';
import { UnreadableFileError } from '@/core/utils';
import { files } from '@/platform/files';

/** Received messages and a partner's own messages can have the same ids, so each series has its own folder. */
const SERIES = {
  inbox: { name: 'NotificationItem', getFile: (id: number) => api.user.voice.inbox.getFile(id) },
  own: { name: 'VoiceMessageCard', getFile: (id: number) => api.user.voice.getFile(id) },
};

/**
 * The sound file of a message. `download` fetches it when the user asks for it, and it is played from the device from
 * then on.
 */
export function useGetAudioFromMFileRef(series: keyof typeof SERIES, id: number) {
  const folder = files.at(audioFolder(), series);
  const fileName = `audio-${id}.m4a`;
  const path = files.at(folder, fileName);

  const { run: download, isBusy: loading } = useAction({
    name: SERIES[series].name,
    key: path,
    takesItsTime: true,
    perform: async () => {
      const file = await SERIES[series].getFile(id);
      if (!file?.data) throw new UnreadableFileError(fileName);
      // An existing file counts as complete, so the file gets its final name only after it has been written.
      const unfinished = files.at(folder, `${fileName}.part`);
      files.makeFolder(folder);
      try {
        files.write(unfinished, file.data, true);
        files.rename(unfinished, fileName);
      } finally {
        files.remove(unfinished);
      }
    },
  });

  const cachedPath = useMemo(() => (!loading && files.exists(path) ? path : undefined), [loading, path]);
  return { cachedPath, loading, download };
}

export type CachedAudio = ReturnType<typeof useGetAudioFromMFileRef>;
