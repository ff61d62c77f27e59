/*
 * Swipes away the first of two seeded notices with the mouse and checks that the second takes over
 * its vertical position. After a reload and a new PIN entry, the second notice must be back and
 * the first must not.
 */
import { noticesOf } from '../../preview/backend/areas/users';
import { journey } from '../journey';
import { enterPin, signIn } from '../signIn';
import { eventually } from '../steps';

const notice = (id: number, title: string) => ({
  id,
  type: 'warning' as const,
  notificationTitle: { translations: { en: title } },
  notificationText: { translations: { en: 'Details follow by mail.' } },
});

journey(
  'a notice that was swiped away does not return, and the next one moves up',
  {
    given: (world) => {
      noticesOf(world).push(notice(1, 'Markets close early'), notice(2, 'New fees'));
    },
  },
  async ({ page }) => {
    await signIn(page);
    const [first, second] = [page.getByText('Markets close early'), page.getByText('New fees')];
    await first.waitFor();
    // The home screen is complete once it shows the balance. From then on the notice does not move.
    await page.getByText('14,571.05').waitFor();
    await first.hover();
    // Measured before the swipe, because this box is the starting point of the drag and the
    // reference for where the second notice must end up.
    const place = await first.boundingBox();
    if (!place) throw new Error('The notice is not on the screen');

    await page.mouse.move(place.x + 10, place.y + 10);
    await page.mouse.down();
    // Ten intermediate moves spread the 190 pixels over a gradual drag instead of one jump.
    await page.mouse.move(place.x + 200, place.y + 10, { steps: 10 });
    await page.mouse.up();
    await first.waitFor({ state: 'detached' });
    await eventually(async () => (await second.boundingBox())?.y).toEqual(expect.closeTo(place.y, 0));

    await page.reload();
    await enterPin(page);
    await second.waitFor();
    // The count does not wait, so it is meaningful only after the second notice has appeared.
    expect(await first.count()).toBe(0);
  },
);
