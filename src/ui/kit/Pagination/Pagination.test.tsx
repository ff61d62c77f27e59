import { fireEvent, render, screen } from '@testing-library/react';
import { inApp } from '@/ui/inApp';
import { Pagination } from './Pagination';

it.each([
  ['the first page', 0, [1]],
  ['the last page', 2, [1]],
  ['a page that no longer exists', 5, [4]],
])('with three pages, goes one page back or forward from %s', (_, currentPage, asked) => {
  const onChangePage = jest.fn();
  render(inApp(<Pagination pages={3} currentPage={currentPage} onChangePage={onChangePage} />));
  for (const step of screen.getAllByRole('button', { name: /page/ })) fireEvent.click(step);
  expect(onChangePage.mock.calls.flat()).toEqual(asked);
});
