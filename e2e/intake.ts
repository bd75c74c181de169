import type { Page } from '@playwright/test';

import { expect } from './app';

type Reply = string | number | string[];
export type Replies = [question: string, reply: Reply][];

/** Answers a question as the patient reads it: an answer by its name or several, a level of pain, or a text to type. */
export async function answer(page: Page, question: string, reply: Reply) {
  await expect(page.getByRole('heading', { name: question })).toBeVisible();
  if (typeof reply === 'number') await page.getByRole('radio', { name: String(reply), exact: true }).click();
  else if (Array.isArray(reply)) for (const name of reply) await page.getByRole('checkbox', { name, exact: true }).click();
  else if (/^\d/.test(reply)) await page.keyboard.type(reply);
  else return page.getByRole('radio', { name: reply, exact: true }).click();
  return page.getByRole('button', { name: /^(Nästa|Next)$/ }).click();
}

export async function answerAll(page: Page, replies: Replies) {
  for (const [question, reply] of replies) await answer(page, question, reply);
}

/** The way from the welcome page to the first question. */
export const startIntake = (page: Page) => page.getByTestId('continueButtonWelcomeScreen').click();

/** What all joints end with. */
export const aboutTheBody: Replies = [
  ['Vilket kön har du?', 'Man'],
  ['När är du född?', '19600203'],
  ['Hur lång är du?', '180'],
  ['Hur mycket väger du?', '80'],
];

/** A whole intake. */
export const aboutTheKnee: Replies = [
  ['Vad vill du ha hjälp med?', 'Knä'],
  ['Vilket knä gör mest ont?', 'Höger knä'],
  ['Har du fått diagnosen artros i höger knä', 'Ja'],
  ['Gör det ont i höger knä när du rör på dig', 'Ja'],
  ['Känns leden stel på morgonen?', 'Nej'],
  ['ett arbete där du ofta står', 'Nej'],
  ['skadat höger knä', 'Nej'],
  ['Hur ont har du i genomsnitt haft i ditt högra knä', 4],
  ...aboutTheBody,
];
