import { File } from 'expo-file-system';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';
import { files } from '../files';
import { newCopy } from '../pickers';
import type { PdfPageProps } from './types';

/**
 * For a document with a password, as many bank statements have, Android throws an exception that
 * react-native-pdf-renderer 2.3 does not catch, and the app crashes.
 */
const isEncrypted = async (uri: string) => (await new File(uri).text()).includes('/Encrypt');

/** The first page of a PDF document. */
export function PdfPage({ uri, width, height, fallback }: PdfPageProps) {
  const [source, setSource] = useState<string>();

  useEffect(() => {
    let isShown = true;
    let copy: string | undefined;
    const prepare = async () => {
      // react-native-pdf-renderer 2.3 only opens files.
      if (uri.startsWith('data:')) {
        copy = newCopy().uri;
        files.write(copy, uri.slice(uri.indexOf(',') + 1), true);
      }
      const file = copy ?? uri;
      if (!(await isEncrypted(file)) && isShown) setSource(file);
    };
    prepare().catch(() => isShown && setSource(undefined));
    return () => {
      isShown = false;
      setSource(undefined);
      if (copy) files.remove(copy);
    };
  }, [uri]);

  if (!source) return fallback;
  return (
    <View pointerEvents="none" style={{ width, height }}>
      <PdfRendererView source={source} singlePage maxZoom={1} onError={() => setSource(undefined)} />
    </View>
  );
}
