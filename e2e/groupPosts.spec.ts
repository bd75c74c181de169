import { createHash } from 'node:crypto';

import type { Locator, Page } from '@playwright/test';

import { closeSummary, expect, leaveAndReturn, pressAgain, tapMessage, telemetry, test } from './app';

const posts = (page: Page) => page.getByTestId('groupPost');
const dialog = (page: Page) => page.getByRole('dialog');

async function openFeed(page: Page) {
  await closeSummary(page);
  await page.getByRole('tab', { name: /Grupper/ }).click();
  await page.getByRole('button', { name: 'Stäng' }).click();
  await expect(posts(page).first()).toBeVisible();
}

async function openComments(page: Page) {
  await openFeed(page);
  await posts(page).first().getByRole('button', { name: 'Kommentera' }).click();
  const field = page.getByTestId('commentInput');
  await expect(field).toBeFocused();
  return field;
}

async function choosePicture(page: Page) {
  await page.getByRole('button', { name: 'Välj en bild' }).click();
  const choosing = page.waitForEvent('filechooser');
  await dialog(page).getByRole('button', { name: 'Välj bland dina bilder' }).click();
  await (await choosing).setFiles('server/media/walk.jpg');
}

test('a post with a picture and a mention survives a failure, and its picture is uploaded once', async ({ openAs, server }) => {
  const page = await openAs('group');
  await openFeed(page);
  await page.getByRole('button', { name: 'Lägg till bild' }).click();
  await dialog(page).getByRole('button', { name: 'Ta en bild' }).click(); // the test browser cancels its dialog
  await expect(dialog(page)).toBeHidden();
  await choosePicture(page);
  const picture = page.getByRole('img', { name: 'Bild' });
  await expect(picture).toBeVisible();
  const field = page.getByTestId('inputField');
  await field.pressSequentially('Hej @an');
  await page.getByRole('button', { name: 'Anna' }).click();
  await page.keyboard.type('och Bo');

  await server.rule({ method: 'POST', path: '/web/groups/3/posts', status: 500 });
  const publish = page.getByRole('button', { name: 'Publicera' });
  await publish.click();
  await dialog(page).getByRole('button', { name: 'OK' }).click();
  await expect(field).toHaveValue('Hej Anna och Bo');
  await expect(picture).toBeVisible();
  await pressAgain(publish);

  await expect(posts(page).filter({ hasText: 'Hej Anna och Bo' }).getByRole('button', { name: 'Bild' })).toBeAttached();
  const [upload, ...more] = await server.received('PUT', '/storage/*');
  expect(more).toEqual([]);
  const uploaded = await fetch(`${server.url}${upload?.path}`);
  const checksum = createHash('md5')
    .update(Buffer.from(await uploaded.arrayBuffer()))
    .digest('hex');
  const body = { content: 'Hej @[Anna](12) och Bo', attachment_checksums: [checksum] };
  expect(await server.bodies('POST', '/web/groups/3/posts')).toEqual([body, body]);

  const avatars = '/web/users/avatar';
  await server.rule({ method: 'POST', path: avatars, delay_ms: 2000 });
  await choosePicture(page);
  await choosePicture(page); // of themselves this time: the last one is to stand
  await expect.poll(async () => (await server.received('POST', avatars)).length).toBe(2);
  expect((await server.received('POST', avatars))[0]?.status).toBe(200);
});

test('a comment counts as sent when the comments cannot be read afterwards', async ({ openAs, server }) => {
  const page = await openAs('group');
  const field = await openComments(page);
  await server.rule({ method: 'GET', path: '/web/group/posts/*/replies', status: 500, times: 0 });
  await field.fill('Välkommen!');
  await page.getByRole('button', { name: 'Skicka' }).dblclick();
  await expect(field).toHaveValue('');
  await expect.poll(async () => (await server.received('GET', '/web/group/posts/*/replies')).at(-1)?.status).toBe(500);
  await expect(dialog(page)).toHaveCount(0);
  expect(await server.bodies('POST', '/web/group/posts/*/replies')).toEqual([{ content: 'Välkommen!' }]);
});

test('a post and a comment whose answer is lost stand once, also when the patient comes back later to send again', async ({
  openAs,
  server,
}) => {
  const page = await openAs('group');
  await openFeed(page);
  await page.getByRole('button', { name: 'Skapa inlägg' }).click();
  await page.getByTestId('inputField').fill('Hej på er');
  await server.rule({ method: 'POST', path: '/web/groups/3/posts', status: 504, after: true });
  await page.getByRole('button', { name: 'Publicera' }).click();
  const own = posts(page).filter({ hasText: 'Hej på er' });
  await expect(own).toHaveCount(1);

  const replies = '/web/group/posts/*/replies';
  const comment = own.getByRole('button', { name: 'Kommentera' });
  await comment.click();
  const field = page.getByTestId('commentInput');
  await field.fill('Välkommen!');
  await expect.poll(async () => (await server.received('GET', replies)).length).toBe(1);
  await server.rule({ method: 'POST', path: replies, status: 504, after: true });
  await server.rule({ method: 'GET', path: replies, status: 500 });
  await page.getByRole('button', { name: 'Skicka' }).click();
  await dialog(page).getByRole('button', { name: 'OK' }).click();
  await page.goBack();
  await pressAgain(comment);
  await expect(field).toHaveValue('Välkommen!');
  await pressAgain(page.getByRole('button', { name: 'Skicka' }));
  await expect(field).toHaveValue('');
  await expect(page.getByTestId('groupPostComment')).toHaveCount(1);
  expect([...(await server.bodies('POST', '/web/groups/3/posts')), ...(await server.bodies('POST', replies))]).toHaveLength(2);
});

test('a half-written post is still there after maintenance, although the feed has become empty', async ({ openAs, server }) => {
  const page = await openAs('group');
  await openFeed(page);
  await page.getByRole('button', { name: 'Skapa inlägg' }).click();
  const field = page.getByTestId('inputField');
  await field.fill('Hej på er');

  const feed = '/web/groups/*/feed';
  const asked = async () => (await server.received('GET', feed)).length;
  const before = await asked();
  await server.rule({ method: 'GET', path: feed, status: 200, answer: { items: [] }, delay_ms: 500, times: 0 });
  await server.steer('PATCH', 'settings', { component_status: { app: 'under_maintenance' } });
  await leaveAndReturn(page);
  await expect(page.getByText('Underhåll pågår')).toBeVisible();
  await expect(field).toBeHidden();
  await expect.poll(asked).toBe(before + 1);
  await server.steer('PATCH', 'settings', { component_status: { app: 'operational' } });
  await leaveAndReturn(page);
  await expect(field).toHaveValue('Hej på er');
  await page.getByRole('button', { name: 'Stäng' }).click();
  await expect(page.getByRole('button', { name: 'Skapa inlägg' })).toBeVisible();
  await expect(posts(page)).toHaveCount(0);
});

test('a comment stays with its post when a message leads to another one', async ({ openAs }) => {
  const page = await openAs('group');
  const field = await openComments(page);
  await field.fill('Välkommen, Anna!\n'.repeat(60));
  await page.getByRole('button', { name: 'Gilla' }).last().click({ trial: true }); // the comment does not lie over its post
  const message = { type: 'groups', subtype: 'group_post_reply_created', group_id: '3', group_post_id: '19', group_post_reply_id: '21' };
  await tapMessage(page, message);
  await expect(page.getByText('I dag gick jag i trappan utan att hålla i räcket!').last()).toBeInViewport();
  await expect(field).toHaveValue('');

  await page.setViewportSize({ width: 390, height: 360 }); // what a keyboard leaves
  await field.pressSequentially('@');
  await expect(page.getByRole('button', { name: 'Anna' }).last()).toBeVisible();
  await expect(field).toBeInViewport({ ratio: 1 });
});

test('a half-written post stays open when the group ends, and the question for a rating comes after it', async ({ openAs, server }) => {
  const page = await openAs('group');
  await openFeed(page);
  await page.getByRole('button', { name: 'Skapa inlägg' }).click();
  const field = page.getByTestId('inputField');
  await field.fill('Tack för sällskapet');
  await server.steer('POST', 'groups/3/events', { kind: 'dissolve' });
  await leaveAndReturn(page);
  await expect.poll(async () => (await server.received('GET', '/web/group/memberships/*')).length).toBeGreaterThan(1);
  await page.getByRole('button', { name: 'Publicera' }).click();
  await dialog(page).getByRole('button', { name: 'OK' }).click();
  await expect(field).toHaveValue('Tack för sällskapet');
  await page.getByRole('button', { name: 'Stäng' }).click();
  await expect(page.getByRole('radio', { name: '4/5' })).toBeVisible();
});

test('a comment is changed and deleted where it stands', async ({ page, openAs, server }) => {
  test.slow(); // it opens the editor three times
  await page.clock.install();
  await openAs('group');
  const field = await openComments(page);
  await field.fill('Välkomen!');
  await page.getByRole('button', { name: 'Skicka' }).click();
  const comment = page.getByTestId('groupPostComment').first(); // the newest, also for the keyboard
  const edit = async () => {
    await comment.getByRole('button', { name: 'Redigera' }).click();
    await dialog(page).getByRole('button', { name: 'Redigera' }).click();
  };
  await edit();
  await page.getByTestId('inputField').fill('Hej då!');
  const views = (await telemetry(page)).matchAll(/"call":"screen","name":"(Groups\w+)"/g);
  const heard = [...views].map(([, name]) => name).join(' ');
  expect(heard).toMatch(/^(GroupsLoading )?GroupsMainFeed GroupsTour1 GroupsMainFeed GroupsPostComments GroupsEditPost$/); // each once
  await page.getByRole('button', { name: 'Stäng' }).click();
  await edit();
  await expect(page.getByTestId('inputField')).toHaveValue('Välkomen!'); // what was given up is gone
  await page.getByTestId('inputField').fill('Välkommen!');
  await server.rule({ method: 'PUT', path: '/web/group/posts/*', status: 503 });
  await page.getByRole('button', { name: 'Publicera' }).click();
  await dialog(page).getByRole('button', { name: 'OK' }).click(); // to try again later
  for (let looks = 0; looks < 2; looks += 1) {
    await page.getByRole('button', { name: 'Stäng' }).click();
    await edit();
  }
  await server.rule({ method: 'GET', path: '/web/group/posts/*/replies', status: 500, times: 0 });
  await page.getByRole('button', { name: 'Publicera' }).click();
  await expect(comment).toContainText('Välkommen!'); // although the new list does not come
  await expect(page.getByText('Inlägget är nu uppdaterat.')).toBeVisible();
  await page.clock.fastForward('03:00:00');
  await expect(comment).toContainText('För 3 timmar sedan');

  await comment.getByRole('button', { name: 'Redigera' }).click();
  await dialog(page).getByRole('button', { name: 'Ta bort' }).click();
  await dialog(page).getByRole('button', { name: 'Ta bort' }).click();
  await expect(page.getByText('Välkommen!')).toHaveCount(0);
  expect(await server.received('DELETE', '/web/group/posts/*')).toHaveLength(1);
});

/** Holds the button until the reactions are open, and slides onto the second. */
async function slideToSecond(page: Page, button: Locator) {
  const box = await button.boundingBox();
  if (!box) throw new Error('there is no button');
  const [x, y] = [box.x + 15, box.y + box.height / 2];
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', dx = 0, dy = 0) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x: x + dx, y: y + dy }] });
  await send('touchStart');
  await expect(page.getByTestId('reactionPicker')).toBeVisible();
  for (const part of [0.02, 0.3, 0.6, 1]) await send('touchMove', 100 * part, -60 * part);
  await send('touchEnd');
}

test('a press likes a post and takes it back, a held finger chooses, and what fails is not shown as given', async ({ openAs, server }) => {
  const page = await openAs('group');
  await openFeed(page);
  const post = posts(page).filter({ hasText: 'utan att hålla i räcket' });
  await post.scrollIntoViewIfNeeded();
  const button = post.getByRole('button', { pressed: false, name: 'Gilla' });
  const reactions = '/web/group/posts/*/reactions';
  const scrolled = () => post.evaluate(element => element.getBoundingClientRect().top);

  const before = await scrolled();
  await slideToSecond(page, button);
  const given = post.getByRole('button', { pressed: true, name: 'Fira' }).first();
  await expect(given).toBeVisible();
  await expect.poll(() => server.bodies('POST', reactions)).toEqual([{ reaction_type: 'celebration' }]);
  expect(await scrolled()).toBe(before);
  await given.click();
  await expect(button).toBeVisible();
  await expect.poll(async () => (await server.received('DELETE', reactions)).length).toBe(1);

  await server.rule({ method: 'POST', path: reactions, status: 500 });
  await pressAgain(button);
  await expect.poll(async () => (await server.received('POST', reactions)).at(-1)?.status).toBe(500);
  await expect(button).toBeVisible();
  await expect(dialog(page)).toHaveCount(0);

  await server.rule({ method: 'POST', path: reactions, delay_ms: 1500 });
  await pressAgain(button);
  await pressAgain(post.getByRole('button', { pressed: true, name: 'Gilla' }));
  await expect.poll(async () => (await server.received('DELETE', reactions)).length).toBe(2);
  expect((await server.received('POST', reactions)).at(-1)?.status).toBe(200); // else it would come after it was taken back
});

test('whoever has confirmed to leave the group leaves it, also by going back from the question why', async ({ openAs, server }) => {
  const page = await openAs('group');
  await openFeed(page);
  await page.getByRole('button', { name: 'Lämna gruppen' }).click();
  await dialog(page).getByRole('button', { name: 'Lämna gruppen' }).click();
  await dialog(page).getByRole('button', { name: 'Lämna', exact: true }).click();
  await expect(dialog(page)).toContainText('Varför lämnar du gruppen?');
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Gå med i en grupp' })).toBeVisible();
  expect(await server.received('DELETE', '/web/group/memberships/*')).toHaveLength(1);
});
