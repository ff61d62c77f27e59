import { render } from '@testing-library/react';
import { createRef } from 'react';
import type { FlatList } from 'react-native';
import { inApp } from '@/ui/inApp';
import { type TabItem, Tabs } from './Tabs';

it('scrolls to a tab that was requested before the row was measured', () => {
  jest.useFakeTimers();
  const row = createRef<FlatList<TabItem>>();
  const tabs = ['One', 'Two', 'Three'].map((title) => ({ id: title, title }));
  render(inApp(<Tabs tabs={tabs} activeTab={2} onChangeTab={() => {}} tabRef={row} />));
  if (!row.current) throw new Error('The row gave no handle');
  row.current.scrollToIndex({ index: 2 });
  const again = jest.spyOn(row.current, 'scrollToIndex').mockImplementation();
  jest.advanceTimersByTime(500);
  expect(again.mock.calls).toEqual([[expect.objectContaining({ index: 2 })]]);
});
