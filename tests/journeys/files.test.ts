/*
 * Follows one QR code out of the app and back in. It is read from a screenshot, then from the
 * picture handed to the share sheet, and those same bytes are then picked as a photo. A last step
 * picks a file that cannot be read.
 */
import { formatBytes } from '@/core/files/fileContent';
import { journey } from '../journey';
import { readQrCode } from '../readQrCode';
import { eventually } from '../steps';

const LINK = 'https://my.brimora.example/guest/sign-up?ib=K7Q2M9';

journey(
  'a QR code can be scanned from the screen and from its shared picture, which can be picked as a photo',
  {},
  async ({ page, address, device }) => {
    await page.goto(`${address}/gallery#Files`);
    await page.getByRole('button', { name: 'Dark' }).click();
    const withLogo = page.getByRole('img', { name: 'Code with a logo' });
    // `naturalWidth` stays 0 until the picture has loaded, so this waits for the logo before the
    // screenshot is taken.
    await page.waitForFunction(
      () => document.querySelector<HTMLImageElement>('[role=img] img')?.naturalWidth,
    );
    await eventually(async () => readQrCode(await withLogo.screenshot())).toEqual(LINK);

    await page.getByRole('button', { name: 'Share the code' }).click();
    await page.waitForFunction(() => globalThis.device.shared.length);
    const buffer = Buffer.from((await device(({ shared }) => shared[0]?.data)) ?? '', 'base64');
    expect(readQrCode(buffer)).toBe(LINK);

    // The wait must begin before the click, or the event could pass unnoticed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Choose a photo' }).click();
    await (await chooser).setFiles({ name: 'code.png', mimeType: 'image/png', buffer });
    await page.getByText('code.png').waitFor();
    await page.getByText(formatBytes(buffer.length)).waitFor();

    await device(({ pick }) => pick({ name: 'lost.png', type: 'image/png', data: 'AAAA', unreadable: true }));
    await page.getByRole('button', { name: 'Choose a photo' }).click();
    await page.getByText('The file "lost.png" is empty or could not be read.').waitFor();
  },
);
