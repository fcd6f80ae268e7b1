import type { Page } from '@playwright/test';
import { expect } from './app';

interface Alert {
  text: string;
  isOpen: boolean;
  onclick?: () => void;
  onclose?: () => void;
}

/** A browser without a window shows no notifications: this keeps them for a look, and for a press. */
export async function allowAlerts(page: Page) {
  await page.context().grantPermissions(['notifications']);
  await page.addInitScript(() => {
    const alerts: Alert[] = [];
    Object.assign(window, {
      alerts,
      Notification: function Notification(this: Alert & { close: () => void }, title: string, { body = '' }) {
        Object.assign(this, { text: `${title}: ${body}`, isOpen: true });
        this.close = () => {
          this.isOpen = false;
          this.onclose?.();
        };
        alerts.push(this);
      },
    });
  });
  await page.reload();
  // From now on there is news.
  await expect(page.getByTestId('unread-activity')).toBeVisible();
}

export const alertsIn = (page: Page) =>
  page.evaluate(() =>
    (window as unknown as { alerts: Alert[] }).alerts.filter(({ isOpen }) => isOpen).map(({ text }) => text),
  );

export const pressAlert = (page: Page) =>
  page.evaluate(() => (window as unknown as { alerts: Alert[] }).alerts.at(-1)?.onclick?.());
