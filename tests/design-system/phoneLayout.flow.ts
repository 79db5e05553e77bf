import { comparePhoneLayout } from '../../scripts/phoneLayout';
import { groups, readable } from '../../src/gallery/galleries';
import { expect, test } from '../harness';
import { example } from './hand';

const components = Object.values(groups).flatMap((group) => Object.keys(group));

test('every component has the same size on a phone as in the browser', async ({ page, open }) => {
  await open({ path: '/gallery', as: 'fan@tavio.test' });
  for (const component of components) {
    await page.evaluate((name) => {
      history.pushState(null, '', `?c=${name}`);
      dispatchEvent(new PopStateEvent('popstate'));
    }, component);
    await page.getByRole('heading', { name: readable(component), exact: true }).waitFor();
    expect(await comparePhoneLayout(page), component).toEqual([]);
  }
});

test.for([
  ['Dialog', 'One button', 'dialog'],
  ['Dialog', 'Two buttons, stacked', 'dialog'],
  ['Prompts', 'Save without a permission', 'dialog'],
  ['Sheets', 'Form', 'dialog'],
  ['Tooltip', 'At a button, short', 'tooltip'],
] as const)('%s, %s: so has what it opens', async ([component, title, role], { page, open }) => {
  await open({ path: '/gallery', c: component });
  await example(page, title).getByRole('button').first().tap();
  await page.getByRole(role).last().waitFor();
  expect(await comparePhoneLayout(page)).toEqual([]);
});
