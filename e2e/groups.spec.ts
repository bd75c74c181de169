import type { Page } from '@playwright/test';

import { closeSummary, expect, leaveAndReturn, loseAnswer, pressAgain, tapMessage, test, type Server } from './app';

const tab = (page: Page) => page.getByRole('tab', { name: /Grupper/ });
const guide = (page: Page) => page.getByRole('heading', { name: 'Välkommen till din grupp' });
const feed = (page: Page) => page.getByRole('heading', { name: 'Din grupp', exact: true });

async function openFeed(page: Page) {
  await closeSummary(page);
  await tab(page).click();
  await page.getByRole('button', { name: 'Stäng' }).click();
  await expect(feed(page)).toBeVisible();
}

/** What the app has written so far and when it read the patient anew, in its order. Lists may load at any moment on a slow device. */
async function writes(server: Server) {
  const requests = (await server.steer('GET', 'requests')) as { method: string; path: string; body: unknown }[];
  return requests.filter(({ method, path }) => method !== 'GET' || path === '/api/me');
}

test('the way into a group, the wait for others, and the guide once the patient comes to see it', async ({ openAs, server }) => {
  const page = await openAs('join');
  await closeSummary(page);
  await expect(tab(page)).toHaveText(/1/);
  await page.getByRole('button', { name: 'Korvanas grupper' }).click();
  await page.getByRole('button', { name: 'Gå med i en grupp' }).click();
  const before = (await writes(server)).length;
  await page.getByRole('button', { name: 'Jag samtycker' }).click();

  await expect(page.getByText('Din grupp är snart redo')).toBeVisible();
  await expect(page.getByText('Hedda')).toBeVisible();
  const [terms, join, record] = (await writes(server)).slice(before);
  expect(terms).toMatchObject({
    method: 'PUT',
    path: '/web/patients/117',
    body: {
      patient_profile: { groups_tac_accepted_at: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d$/) as unknown },
    },
  });
  expect(join).toMatchObject({ method: 'POST', path: '/web/groups/join' });
  expect(record).toMatchObject({ method: 'GET', path: '/api/me' });

  await page.getByRole('tab', { name: 'Meddelanden' }).click();
  await server.steer('POST', 'groups/4/events', { kind: 'start' });
  await leaveAndReturn(page);
  await expect(tab(page)).toHaveText(/1/);
  await expect(page.getByRole('tab', { selected: true })).toHaveText(/Meddelanden/);
  await tab(page).click();
  await expect(guide(page)).toBeVisible();
  await tab(page).click(); // the second tap of a double tap
  for (const step of ['Nästa', 'Nästa', 'Nästa', 'Gå till din grupp']) await pressAgain(page.getByRole('button', { name: step }));
  await expect(feed(page)).toBeVisible();

  await page.reload();
  await tab(page).click();
  await expect(feed(page)).toBeVisible();
  await expect(guide(page)).toBeHidden();
});

test('a join that finds no group can be tried again, and one whose answer was followed by a failure is not sent twice', async ({
  openAs,
  server,
}) => {
  const page = await openAs('join');
  await closeSummary(page);
  await tab(page).click();
  await page.getByRole('button', { name: 'Gå med i en grupp' }).click();
  const agree = page.getByRole('button', { name: 'Jag samtycker' });
  const ok = page.getByRole('dialog').getByRole('button', { name: 'OK' });
  await server.rule({ method: 'POST', path: '/web/groups/join', status: 404 });
  await agree.click();
  await ok.click();
  await server.rule({ method: 'GET', path: '/api/me', status: 500 });
  await pressAgain(agree);
  await ok.click();
  await pressAgain(agree);

  await expect(page.getByText('Din grupp är snart redo')).toBeVisible();
  expect((await server.received('POST', '/web/groups/join')).map(({ status }) => status)).toEqual([404, 200]);
  expect(await server.received('PUT', '/web/patients/117')).toHaveLength(1);
});

test('a join whose answer is lost leads into the group with the next press', async ({ openAs, server }) => {
  const page = await openAs('join');
  await closeSummary(page);
  await tab(page).click();
  await page.getByRole('button', { name: 'Gå med i en grupp' }).click();
  const agree = page.getByRole('button', { name: 'Jag samtycker' });
  await loseAnswer(page, 'POST', '**/groups/join');
  await server.rule({ method: 'GET', path: '/api/me', status: 500 });
  await agree.click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await pressAgain(agree);
  await expect(page.getByText('Din grupp är snart redo')).toBeVisible();

  await server.steer('POST', 'groups/4/events', { kind: 'start' });
  await leaveAndReturn(page);
  await page.getByRole('button', { name: 'Stäng' }).click();
  await expect(feed(page)).toBeVisible();
  await page.getByRole('tab', { name: 'Meddelanden' }).click();
  await expect(tab(page)).not.toHaveText(/1/); // the patient has seen it start
});

/** All texts of the page as a screen reader comes to them. */
async function textsInReadingOrder(page: Page) {
  const browser = await page.context().newCDPSession(page);
  const { nodes } = await browser.send('Accessibility.getFullAXTree');
  const known = new Map(nodes.map(node => [node.nodeId, node]));
  const read = (id: string): string => {
    const node = known.get(id);
    if (node?.role?.value === 'StaticText') return `${String(node.name?.value)}\n`;
    return (node?.childIds ?? []).map(read).join('');
  };
  return read(nodes[0]?.nodeId ?? '');
}

test('what others write waits behind a button, what the patient writes does not, and the group hears what the patient has looked at', async ({
  openAs,
  server,
}) => {
  const page = await openAs('group');
  await openFeed(page);
  const posts = page.getByTestId('groupPost');
  await expect(posts.first()).toContainText('Jag heter Anna');
  await server.steer('POST', 'groups/3/events', { kind: 'post', content: 'Solen skiner!' });
  const showNews = page.getByRole('button', { name: 'Nytt inlägg' });
  await expect(showNews).toBeVisible({ timeout: 15_000 });
  await page.getByRole('button', { name: 'Skapa inlägg' }).click();
  await page.getByTestId('inputField').fill('Här regnar det');
  await page.getByRole('button', { name: 'Publicera' }).click();
  await expect(posts.filter({ hasText: 'Här regnar det' })).toBeVisible();
  const news = posts.filter({ hasText: 'Solen skiner!' });
  await expect(news).toHaveCount(0);
  await showNews.click();
  await expect(news).toBeInViewport({ ratio: 0.9 });
  const readOut = await textsInReadingOrder(page);
  const places = ['Din grupp', 'Här regnar det', 'Solen skiner!', 'Jag heter Anna'].map(text => readOut.indexOf(text));
  expect(places).toEqual(places.toSorted((a, b) => a - b));
  await page.waitForTimeout(1500);
  expect(await server.received('POST', '/web/group/posts/*/views')).toEqual([]);

  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 150);
  await expect.poll(async () => (await server.received('POST', '/web/group/posts/*/views')).length).toBeGreaterThan(0);
});

test('a tapped message about a comment leads to a post that the feed did not hold yet, or to the feed when there is none', async ({
  openAs,
  server,
}) => {
  await server.rule({ method: 'GET', path: '/web/groups/3/feed', answer: [] });
  const page = await openAs('group');
  await openFeed(page);
  const message = { type: 'groups', subtype: 'group_post_reply_created', group_id: '3', group_post_reply_id: '999' };
  const comments = page.getByRole('heading', { name: 'Kommentera' });
  await tapMessage(page, { ...message, group_post_id: '9' });
  await expect(comments).toBeVisible();
  await expect(page.getByText('Sov gott i natt')).toBeVisible();

  await server.rule({ method: 'GET', path: '/web/groups/3/feed', delay_ms: 1000 });
  await tapMessage(page, { ...message, group_post_id: '998' });
  await expect(page.getByText('Sov gott i natt')).toBeHidden();
  await expect(feed(page)).toBeVisible();
  await expect(comments).toBeHidden();
});

test('a tapped message shows its post once the group is there, or its comment among the others', async ({ openAs, server }) => {
  await server.rule({ method: 'GET', path: '/web/group/memberships/*', delay_ms: 1000 });
  const page = await openAs('group');
  await closeSummary(page);
  const message = { type: 'groups', group_id: '3', group_post_id: '9' };
  await tapMessage(page, { ...message, subtype: 'group_post_created' });
  await expect(guide(page)).toBeVisible();
  await page.waitForTimeout(1500); // on slow devices the feed lies ready below the guide by now
  await page.getByRole('button', { name: 'Stäng' }).click();
  await expect(page.getByText('Sov gott i natt')).toBeInViewport();

  const author = { id: 12, first_name: 'Anna', avatars: { small: null, medium: null, large: null } };
  const comments = Array.from({ length: 20 }, (_, index) => ({
    id: index + 1,
    parent_id: 9,
    author,
    content: `Kommentar ${index + 1}.`,
    created_at: `2026-03-01T08:${index + 10}:00Z`,
    post_type: 'comment',
  }));
  await server.rule({ method: 'GET', path: '/web/group/posts/9/replies', status: 200, answer: comments, times: 0 });
  await tapMessage(page, { ...message, subtype: 'group_post_reply_created', group_post_reply_id: '4' });
  await expect(page.getByText('Kommentar 4.')).toBeInViewport();
});

test('the end of a group: a rating whose answer is lost is kept and can be sent again, and the thanks lead on to the next group', async ({
  openAs,
  server,
}) => {
  const page = await openAs('group');
  await openFeed(page);
  await server.steer('POST', 'groups/3/events', { kind: 'dissolve' });
  await leaveAndReturn(page);
  await page.getByRole('radio', { name: '4/5' }).click();
  await page.getByPlaceholder('Ditt meddelande').fill('Fint sällskap');
  await loseAnswer(page, 'PATCH', '**/group/memberships/*');
  await page.getByRole('button', { name: 'Fortsätt' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByPlaceholder('Ditt meddelande')).toHaveValue('Fint sällskap');

  await server.rule({ method: 'GET', path: '/api/me', status: 500 });
  await server.rule({ method: 'PATCH', path: '/web/group/memberships/*', delay_ms: 1000 });
  await pressAgain(page.getByRole('button', { name: 'Fortsätt' }));
  await expect(page.getByPlaceholder('Ditt meddelande')).not.toBeEditable(); // what is added now would be lost
  await expect(page.getByText('Din återkoppling hjälper oss')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: 'Gå med i en grupp' })).toBeVisible();
});
