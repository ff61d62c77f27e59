import { files } from '.';

jest.mock('@react-native-documents/picker', () => ({}));

it.each(['statement [March].pdf', '100 % #1?.pdf', 'a^b`c|{d}.pdf', 'Отчёт (1).pdf', '"A" & <B>\\C.pdf'])(
  'encodes %s as a URI that Java accepts',
  (name) => {
    const uri = files.at(files.cachesFolder, name);
    expect(uri).toMatch(/^file:\/\/\/([\w.!~*'():@&=+$,;/-]|%[\dA-F]{2})+$/);
    expect(decodeURIComponent(uri.slice(files.cachesFolder.length))).toBe(name);
    files.write(uri, 'content');
    expect(files.list(files.cachesFolder)).toEqual([uri]);
    files.remove(uri);
    expect(files.exists(uri)).toBe(false);
  },
);
