import type { Page } from '@playwright/test';

import { closeSummary, expect, followLink, leaveAndReturn, press, signIn, tapMessage, test, type Server } from './app';
import { answerAll } from './intake';

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name }).click();
const field = (page: Page) => page.getByRole('textbox');

/** The first look at the group, which a guide covers. */
async function seeGroup(page: Page) {
  await closeSummary(page);
  await tab(page, /Grupper/);
  await press(page, 'Stäng');
}

interface Form {
  patient: string;
  prepare?: (server: Server) => Promise<unknown>;
  /** Once, before the form is opened for the first time. */
  begin?: (page: Page, server: Server) => Promise<unknown>;
  open: (page: Page) => Promise<unknown>;
  enter: (page: Page) => Promise<unknown>;
  /** What the patient finds when the form is open again. */
  stands: (page: Page) => Promise<unknown>;
}

const forms = {
  'the weekly report': {
    patient: 'knee',
    begin: closeSummary,
    open: page => press(page, /Veckorapport/),
    async enter(page) {
      await page.getByRole('radio', { name: '4', exact: true }).click();
      await field(page).click();
      await page.keyboard.type('Trappor gör ont');
    },
    async stands(page) {
      await expect(page.getByRole('radio', { name: '4', exact: true })).toBeChecked();
      await expect(field(page)).toHaveValue('Trappor gör ont');
    },
  },
  'a post with its picture': {
    patient: 'group',
    begin: seeGroup,
    async open(page) {
      await tab(page, /Grupper/);
      await press(page, 'Skapa inlägg');
    },
    async enter(page) {
      await field(page).fill('Hej alla');
      await press(page, 'Välj en bild');
      const choosing = page.waitForEvent('filechooser');
      await press(page, 'Välj bland dina bilder');
      await (await choosing).setFiles('server/media/walk.jpg');
      await expect(page.getByRole('img', { name: 'Bild' })).toBeVisible();
    },
    async stands(page) {
      await expect(field(page)).toHaveValue('Hej alla');
      await expect(page.getByRole('img', { name: 'Bild' })).toBeVisible();
    },
  },
  'the questions about another joint': {
    patient: 'switch',
    prepare: server => server.steer('PATCH', 'patients/128', { week: { week_number: 5, day: 2 } }),
    begin: closeSummary,
    async open(page) {
      await tab(page, 'Min sida');
      await press(page, /^Byt/);
      await press(page, 'Fortsätt');
    },
    enter: async page => {
      await answerAll(page, [
        ['Vad vill du ha hjälp med?', 'Axel'],
        ['Vilken axel gör mest ont?', 'Höger axel'],
        ['undersökt din högra axel', 'Ja'],
        ['Hur ofta har du ont i axeln?', 'Varje dag'],
      ]);
      await page.getByRole('checkbox', { name: 'När jag vilar' }).click();
    },
    async stands(page) {
      await expect(page.getByRole('checkbox', { name: 'När jag vilar' })).toBeChecked();
      await page.goBack();
      const daily = page.getByRole('radio', { name: 'Varje dag' });
      await expect(daily).toBeChecked();
      await daily.click();
      await expect(page.getByRole('checkbox', { name: 'När jag vilar' })).toBeChecked();
    },
  },
  'the reasons to end a plan': {
    patient: 'selfcare',
    async open(page) {
      await page.goto('/#/app/settings');
      await press(page, 'Prenumeration');
      await press(page, 'Avsluta prenumerationen');
      await press(page, 'Ja, avsluta');
      await press(page, 'Nej tack');
    },
    async enter(page) {
      await page.getByRole('checkbox', { name: 'Det är för dyrt' }).click();
      await field(page).fill('Jag flyttar');
    },
    async stands(page) {
      await expect(page.getByRole('checkbox', { name: 'Det är för dyrt' })).toBeChecked();
      await expect(field(page)).toHaveValue('Jag flyttar');
    },
  },
  'the words on an exercise': {
    patient: 'today',
    begin: closeSummary,
    async open(page) {
      await press(page, /^Övning ?Res dig från en stol 2/);
      await press(page, 'Fortsätt');
    },
    async enter(page) {
      await page.getByRole('radio', { name: 'Tuff' }).click();
      await page.getByRole('radio', { name: /^Nej/ }).click();
      await field(page).fill('Knäet värker');
    },
    async stands(page) {
      await expect(page.getByRole('radio', { name: 'Tuff' })).toBeChecked();
      await expect(field(page)).toHaveValue('Knäet värker');
    },
  },
  'a comment on a post': {
    patient: 'group',
    begin: seeGroup,
    async open(page) {
      await tab(page, /Grupper/);
      await tab(page, /Grupper/); // closes the comments
      await page.getByTestId('groupPost').first().getByRole('button', { name: 'Kommentera' }).click();
    },
    enter: page => page.getByTestId('commentInput').fill('Välkommen!'),
    stands: page => expect(page.getByTestId('commentInput')).toHaveValue('Välkommen!'),
  },
  'a chat message': {
    patient: 'chat',
    begin: closeSummary,
    open: page => tab(page, /Meddelanden/),
    enter: page => field(page).fill('Hej Maria'),
    stands: page => expect(field(page)).toHaveValue('Hej Maria'),
  },
  'a goal': {
    patient: 'selfcare',
    begin: closeSummary,
    async open(page) {
      await tab(page, 'Min sida');
      await press(page, 'Ändra målet');
    },
    async enter(page) {
      await page.getByRole('radio', { name: '0', exact: true }).click();
      await field(page).first().fill('Dansa hela natten');
    },
    async stands(page) {
      await expect(page.getByRole('radio', { name: '0', exact: true })).toBeChecked();
      await expect(field(page).first()).toHaveValue('Dansa hela natten');
    },
  },
  'an exemption card': {
    patient: 'clinic',
    begin: closeSummary,
    async open(page) {
      await press(page, /^Patientavgift/);
      await page.getByRole('radio', { name: 'Ja' }).click();
    },
    enter: page => page.getByLabel('Frikortsnummer').fill('12345'),
    stands: page => expect(page.getByLabel('Frikortsnummer')).toHaveValue('12345'),
  },
  'the rating of a group': {
    patient: 'group',
    async begin(page, server) {
      await seeGroup(page);
      await server.steer('POST', 'groups/3/events', { kind: 'dissolve' });
      await leaveAndReturn(page);
    },
    open: page => tab(page, /Grupper/),
    async enter(page) {
      await page.getByRole('radio', { name: '4/5' }).click();
      await field(page).fill('Fint sällskap');
    },
    async stands(page) {
      await expect(page.getByRole('radio', { name: '4/5' })).toBeChecked();
      await expect(field(page)).toHaveValue('Fint sällskap');
    },
  },
  'the rating of the first call': {
    patient: 'intro',
    prepare: server => server.steer('PATCH', 'patients/112', { drop_in: { state: 'claimed' } }),
    async begin(page, server) {
      await expect(page.getByText('Ditt startsamtal')).toBeVisible();
      await server.steer('PATCH', 'patients/112', { drop_in: { state: null } });
      await leaveAndReturn(page);
    },
    open: page => expect(page.getByRole('heading', { name: 'Hur var samtalet?' })).toBeVisible(), // by itself
    async enter(page) {
      await page.getByRole('radio', { name: '4/5' }).click();
      await field(page).fill('Tydliga råd');
    },
    async stands(page) {
      await expect(page.getByRole('radio', { name: '4/5' })).toBeChecked();
      await expect(field(page)).toHaveValue('Tydliga råd');
    },
  },
  'the account': {
    patient: 'knee',
    begin: closeSummary,
    async open(page) {
      await page.goto('/#/app/settings');
      await page.getByText('Bengt Berg').click();
    },
    enter: page => page.getByLabel('Vad vill du bli kallad?').fill('Benke'),
    stands: page => expect(page.getByLabel('Vad vill du bli kallad?')).toHaveValue('Benke'),
  },
} satisfies Record<string, Form>;

for (const [name, { patient, prepare, begin, open, enter, stands }] of Object.entries<Form>(forms)) {
  test(`${name}: whatever leads elsewhere, all that was entered stands there again`, async ({ openAs, server }) => {
    await prepare?.(server);
    const page = await openAs(patient);
    await begin?.(page, server);
    await open(page);
    await enter(page);
    for (const leave of [tapMessage, followLink]) {
      await leave(page);
      await expect(page.getByRole('tab', { name: /Meddelanden/, selected: true })).toBeVisible();
      await tab(page, /I dag/);
      await open(page);
      await stands(page);
    }
    for (const app of ['under_maintenance', 'operational']) {
      await server.steer('PATCH', 'settings', { component_status: { app } });
      await leaveAndReturn(page);
      await expect(page.getByText('Underhåll pågår')).toBeVisible({ visible: app !== 'operational' });
    }
    await stands(page);
  });
}

test('the report of another week begins empty', async ({ openAs, server }) => {
  const { open, enter } = forms['the weekly report'];
  const page = await openAs('knee');
  await closeSummary(page);
  await open(page);
  await enter(page);
  await tapMessage(page);
  await server.steer('PATCH', 'patients/102', { week: { week_number: 5, day: 7 } });
  await server.steer('POST', 'patients/102/activities', { type: 'weekly_health_report' });
  await tab(page, /I dag/);
  await leaveAndReturn(page);
  await expect(page.getByText('Vecka 5')).toBeVisible();
  await open(page);
  await expect(page.getByRole('radio')).toHaveCount(11);
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
});

test('what is being published when a message is tapped, and what another patient wrote, is not in the form', async ({ openAs, server }) => {
  const { begin, open, enter } = forms['a post with its picture'];
  const page = await openAs('group');
  await begin(page);
  await open(page);
  await enter(page);
  await server.rule({ method: 'POST', path: '/web/groups/3/posts', delay_ms: 1500 });
  await press(page, 'Publicera');
  await expect(field(page)).not.toBeEditable();
  await tapMessage(page);
  await expect(page.getByRole('tab', { name: /Meddelanden/, selected: true })).toBeVisible();
  await open(page);
  await expect(field(page)).toHaveValue('');
  await expect(page.getByRole('img', { name: 'Bild' })).toHaveCount(0);

  await tapMessage(page);
  await field(page).fill('Hej Maria');
  await page.goto('/#/app/settings');
  await press(page, 'Logga ut');
  await signIn(page, 'chat', server.password);
  await closeSummary(page);
  await tab(page, /Meddelanden/);
  await expect(field(page)).toHaveValue('');
});
