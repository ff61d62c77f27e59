import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { List } from '@/ui/kit/List';

const listOf = (...names: string[]) => (
  <List data={names} keyExtractor={(name) => name} renderItem={({ item }) => <Text>{item}</Text>} />
);

function rowOf(name: string) {
  let view = screen.getByText(name).parent;
  while (view && !view.props.onLayout) view = view.parent;
  return view?.props;
}

test('a row may report its size after the list has become shorter', () => {
  render(listOf('first', 'second', 'third'));
  const { onLayout } = rowOf('third') ?? {};
  screen.rerender(listOf('first'));
  onLayout({ nativeEvent: { layout: { width: 360, height: 160 } } });

  screen.rerender(listOf('first', 'third'));
  expect(rowOf('third')?.style.top).toBe(80); // The height of all rows in `nativeSide.ts`.
});
