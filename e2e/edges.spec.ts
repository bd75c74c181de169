import type { Locator, Page } from '@playwright/test';

import { closeSummary, expect, press, test } from './app';

const display = { width: 393, height: 852 };
/** An iPhone's notch, and Android's bar of three buttons. The app draws below both. */
const insets = { top: 59, bottom: 48 };

interface Screen {
  patient: string;
  open: (page: Page) => Promise<unknown>;
  /** What one of the two could hide, or push out of place. */
  shows: (page: Page) => Locator;
  /** Where it stands, in points from the display's upper edge. */
  from?: number;
  to?: number;
}

const screens: Record<string, Screen> = {
  'the button under an offer': {
    patient: 'offer',
    open: page => page.getByText('Du är redo för nästa steg').click(),
    shows: page => page.getByRole('button', { name: 'Fortsätt' }),
  },
  'a web page': {
    patient: 'today',
    async open(page) {
      await page.getByRole('tab', { name: 'Min sida' }).click();
      await page.getByTestId('settingsButton').click();
      await press(page, 'Support');
    },
    shows: page => page.getByTestId('webViewScreen').locator('iframe'),
  },
  'the picture that thanks for a report': {
    patient: 'knee',
    async open(page) {
      await press(page, /Veckorapport/);
      await page.getByRole('radio', { name: '3', exact: true }).click();
      await press(page, 'Spara');
      await expect(page.getByText('Tack')).toBeVisible();
    },
    shows: page => page.locator('img').last(),
  },
  "the bar at an upright film's foot": {
    patient: 'today',
    async open(page) {
      await press(page, /^Övning ?Stå på ett ben/);
      await press(page, 'Spela upp videon');
      await page.getByTestId('videoControlsToggle').click({ position: { x: 20, y: 20 } });
    },
    shows: page => page.getByTestId('videoProgressBar'),
    from: 240,
    to: 280,
  },
  'the first question below a header': {
    patient: 'clinic',
    open: page => press(page, /^Patientavgift/),
    shows: page => page.getByText('Har du frikort?'),
    to: 200,
  },
  'a later step in a sheet': {
    patient: 'selfcare',
    async open(page) {
      await page.getByRole('tab', { name: /Meddelanden/ }).click();
      await press(page, 'Boka vårdsamtal');
      await page.getByTestId('chooseGuidedCare').click();
      await press(page, 'Fortsätt');
    },
    shows: page => page.getByRole('heading', { name: 'Välj din prenumeration' }),
    to: 250,
  },
};

for (const [name, { patient, open, shows, from = insets.top, to = display.height - insets.bottom }] of Object.entries(screens)) {
  test(`${name} has its place between notch and bar`, async ({ openAs, page }) => {
    await page.setViewportSize(display);
    const browser = await page.context().newCDPSession(page);
    await browser.send('Emulation.setSafeAreaInsetsOverride', { insets });
    await openAs(patient);
    await closeSummary(page);
    await open(page);

    const { y, height } = (await shows(page).boundingBox())!;
    expect(y).toBeGreaterThanOrEqual(from);
    expect(y + height).toBeLessThanOrEqual(to);
  });
}
