import { act, render, screen } from '@testing-library/react-native';
import { Directory, Paths } from 'expo-file-system';
import { Text } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';
import { PdfPage } from '.';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'own-name' }));
jest.mock('@react-native-documents/picker', () => ({}));
jest.mock('react-native-pdf-renderer', () => () => null);

const copies = () => new Directory(Paths.cache, 'picked').list();

it.each([
  ['a document is rendered', '%PDF-1.7 trailer << /Root 1 0 R >>', 1],
  ['a document with a password never reaches the renderer', '%PDF-1.7 trailer << /Encrypt 9 0 R >>', 0],
])('%s, and the temporary copy is deleted on unmount', async (_, content, drawn) => {
  const uri = `data:application/pdf;base64,${btoa(content)}`;
  render(<PdfPage uri={uri} width={80} height={50} fallback={<Text>PDF</Text>} />);
  await act(async () => {});
  expect(screen.UNSAFE_queryAllByType(PdfRendererView)).toHaveLength(drawn);
  expect(copies()).toHaveLength(1);

  screen.unmount();
  expect(copies()).toEqual([]);
});
