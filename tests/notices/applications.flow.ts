/*
 * Checks the form for taking part in an event and the confirmation by the staff. Both run against
 * lost, slow or refused answers, and the requests that sent picks out by method show how often
 * something really went out. fillIn takes the form to the point where it can be sent, checking on
 * the way that it cannot be sent sooner.
 */
import type { Page } from 'playwright-core';
import { expect, test, type TestSandbox } from '../harness';
import { hear } from '../harness/hear';

const FORM_EVENTS = '/bff/v3/form-events';
const asFan = { as: 'fan@tavio.test', link: 'tavio://vellora/offline-event-list' };

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const sent = async (sandbox: TestSandbox, method: string) =>
  (await sandbox.requests(FORM_EVENTS)).filter((request) => request.method === method);

/**
 * The order counts: fillIn pairs these values with its placeholders by position. The last is a
 * single space, which is enough to fill the field and is expected to arrive unchanged.
 */
const applicant = {
  name: '한물결',
  birthDate: '20030418',
  phoneNumber: '010-0000-0418',
  fanclubMembershipNumber: ' ',
};

async function fillIn(page: Page) {
  const placeholders = ['이름 입력', 'YYYYMMDD', '연락처 입력', '팬클럽 번호 입력'];
  for (const [at, text] of Object.values(applicant).entries()) {
    expect(await button(page, '신청하기').isEnabled()).toBe(false);
    await page.getByPlaceholder(placeholders[at]!).fill(text);
  }
  // All four fields are filled by now, but the button stays disabled until the box is ticked too.
  await button(page, '개인정보 수집·이용 안내').click();
  await page.getByText('Vellora 방송 및 이벤트 참여').waitFor();
  expect(await button(page, '신청하기').isEnabled()).toBe(false);
  await page.getByRole('checkbox').click();
}

test('an application is sent once however often it is pressed, and again only after a failure', async ({
  page,
  open,
  sandbox,
}) => {
  await open(asFan);
  await page.getByText('‘스테이지 아워’ 사전녹화').click();
  await fillIn(page);

  // A browser itself may send a request again whose answer was lost.
  await sandbox.fault({ path: FORM_EVENTS, method: 'POST', lose: true });
  await button(page, '신청하기').click();
  await page.getByText('신청 중 오류가 발생했습니다.').waitFor();
  await sandbox.endFaults();
  // Counted instead of taken for 1, because the browser may have repeated the request. The later
  // checks start from this number.
  const lost = (await sent(sandbox, 'POST')).length;

  // For 1.5 seconds the application is on its way. Going back, pressing again and Escape all fall
  // into that time, and none may leave the page or send another.
  await sandbox.fault({ path: FORM_EVENTS, method: 'POST', delayMs: 1500 });
  await button(page, '신청하기').click();
  await expect.poll(() => sent(sandbox, 'POST')).toHaveLength(lost + 1);
  // force skips Playwright's checks of whether the button can be clicked, which could otherwise
  // hold the press up until the answer is there.
  await button(page, 'Go back').click({ force: true });
  // Later than a button itself takes two presses for one.
  await button(page, '신청하기').click();
  await page.keyboard.press('Escape');
  await page.getByText('신청이 완료되었어요!').waitFor();
  // Escape does not close the message of success; its button is still there to be clicked.
  await page.keyboard.press('Escape');
  await button(page, '확인').click();
  await page.getByText('방송 참여 안내').waitFor();

  const applications = (await sent(sandbox, 'POST')).slice(lost);
  // One entry is expected, so the second press has sent nothing.
  expect(applications).toMatchObject([{ status: 200, encrypted: true, body: applicant }]);
});

test('the staff confirm a participant after a warning', async ({ page, open, sandbox }) => {
  await open(asFan);
  await page.getByText('‘다섯의 식탁’ 방청').click();
  await page.getByText('27번').waitFor();
  const dialog = page.getByRole('dialog');

  await button(page, '관리자 확인').click();
  await dialog.getByRole('button', { name: '취소' }).click();
  await dialog.waitFor({ state: 'detached' });
  // Cancelling the warning must send nothing.
  expect(await sent(sandbox, 'PUT')).toEqual([]);

  await sandbox.fault({ path: FORM_EVENTS, method: 'PUT', status: 500, times: 1 });
  await button(page, '관리자 확인').click();
  // The button in the dialog has the same name as the one on the page, so it is looked for inside
  // the dialog.
  await dialog.getByRole('button', { name: '관리자 확인' }).click();
  await hear(page, '관리자 확인 중 오류가 발생했습니다.');

  await button(page, '관리자 확인').click();
  await dialog.getByRole('button', { name: '관리자 확인' }).click();
  await page.getByText('관리자 확인이 완료되었습니다.').waitFor();
  await button(page, '관리자 확인 완료').waitFor();
  expect(await button(page, '관리자 확인 완료').isEnabled()).toBe(false);
  // The page's button was pressed three times, but the cancelled round leaves no entry. The failed
  // one does.
  await expect
    .poll(() => sandbox.logged('CLICK_BROADCAST_ATTENDANCE_CTA'))
    .toMatchObject([
      { broadcast_id: 73, type: 'admin' },
      { broadcast_id: 73, type: 'admin' },
    ]);
});

test('a confirmation whose answer is lost counts', async ({ page, open, sandbox }) => {
  await open(asFan);
  await page.getByText('‘다섯의 식탁’ 방청').click();
  await sandbox.fault({ path: FORM_EVENTS, method: 'PUT', lose: true });
  await button(page, '관리자 확인').click();
  await page.getByRole('dialog').getByRole('button', { name: '관리자 확인' }).click();
  // The server has taken the confirmation, so the page must show it as done although no answer
  // came.
  await button(page, '관리자 확인 완료').waitFor();
});
