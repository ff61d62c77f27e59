import dayjs from 'dayjs';
import type { DateDialog } from './types';

const STYLE = {
  dialog:
    'border:0;border-radius:16px;padding:20px;font:15px system-ui;color:#111315;box-shadow:0 8px 40px #0006',
  title: 'display:block;font-size:17px;font-weight:600',
  day: 'display:block;width:100%;box-sizing:border-box;font:17px system-ui;padding:10px;margin:12px 0',
  buttons: 'display:flex;justify-content:flex-end;gap:8px',
  button: 'border:0;background:none;padding:10px 12px;font:600 15px system-ui;cursor:pointer;color:#0b7a5c',
};

const asText = (date?: Date) => (date ? dayjs(date).format('YYYY-MM-DD') : '');

const latestOf = (maximum?: Date) => (maximum && maximum < new Date() ? maximum : new Date());

/** A dialog around the browser's own date field, whose form validation accepts only the offered days. */
export const dateDialog: DateDialog = {
  pick: ({ title, value, minimumDate, maximumDate }) =>
    new Promise((resolve) => {
      const dialog = document.createElement('dialog');
      dialog.style.cssText = STYLE.dialog;
      dialog.innerHTML = `<form method="dialog">
        <label style="${STYLE.title}"><span></span>
          <input type="date" required style="${STYLE.day}">
        </label>
        <div style="${STYLE.buttons}">
          <button value="" formnovalidate style="${STYLE.button}">Cancel</button>
          <button value="set" style="${STYLE.button}">OK</button>
        </div>
      </form>`;
      const day = dialog.querySelector('input') as HTMLInputElement;
      (dialog.querySelector('span') as HTMLElement).textContent = title;
      day.min = asText(minimumDate);
      day.max = asText(maximumDate);
      day.value = asText(value ?? latestOf(maximumDate));
      dialog.onclose = () => {
        dialog.remove();
        resolve(dialog.returnValue ? dayjs(day.value).toDate() : undefined);
      };
      document.body.append(dialog);
      dialog.showModal();
    }),
};
