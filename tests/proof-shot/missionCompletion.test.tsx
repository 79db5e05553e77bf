/*
 * Checks where a fan lands when a mission's report to the server succeeds, fails or is not sent.
 * finishMission begins the missions in the sandbox, runs the hook's report and reads two traces of
 * it: the navigation state handed to reset and the toast's text. Faults on the attendance path
 * choose the server's answer, so they are set before the report. The tests share the reset mock,
 * the focus flag and the toast store, which are put back after each one.
 */
import { control, endFaults, fault, logged } from '../harness/sandbox';
import { NavigationContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { useCompleteAttendanceMission } from '@/container/missionCompletion';
import { getQueryClient } from '@/data';
import { useToastStore } from '@/stores';
import { beginMissions } from '../harness/missions';
import { signIn } from '../wallet/signIn';

const PATH = '/bff/v3/attendances';
const reset = vi.fn();
/**
 * The navigation object reads this at the time of the call, so a test can change it before it
 * finishes its mission.
 */
let isFocused = true;
const navigation = { reset, isFocused: () => isFocused } as never;

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={getQueryClient()}>
    <NavigationContext value={navigation}>{children}</NavigationContext>
  </QueryClientProvider>
);

/** Does a mission, and gives the tab of Home that opens, with the toast's text. */
async function finishMission() {
  const challengeId = await beginMissions({ control });
  const mission = { challengeId, stageName: 'Photo', rewardMember: 'Ilvane' };
  const { result } = renderHook(() => useCompleteAttendanceMission(mission), { wrapper });
  await act(() => result.current.completeAttendanceMission());
  expect(result.current.isCompleteLoading).toBe(false);
  // Without a reset there is no last call, and the whole chain gives undefined: [undefined, '']
  // means that the fan stays and is told nothing.
  const opened = reset.mock.lastCall?.[0].routes[0].params.params;
  return [opened?.screen, useToastStore.getState().message] as const;
}

beforeAll(() => signIn('fan@tavio.test'));
afterEach(async () => {
  await endFaults();
  reset.mockClear();
  act(() => useToastStore.getState().resetToast());
  isFocused = true;
});

test('a finished mission leads to its reward, also when its first report’s answer got lost', async () => {
  // The server takes the report but its answer is lost once, so the hook has to report again, and
  // a mission already done must still count as a success.
  await fault({ path: PATH, lose: true, times: 1 });
  expect(await finishMission()).toEqual(['Start', '']);
  expect(reset).toHaveBeenCalledWith({
    index: 0,
    routes: [
      {
        name: 'BottomTabNavigator',
        params: {
          screen: 'Home',
          params: { screen: 'Start', params: { rewardAnimationStageName: 'Photo' } },
        },
      },
    ],
  });
});

test('a challenge that has ended leads to Home’s news', async () => {
  await fault({ path: PATH, status: 400 });
  expect(await finishMission()).toEqual(['Main', 'ATTENDANCE_GRID_ONBOARDING_EXPIRED_ERROR']);
  await vi.waitFor(async () =>
    expect(await logged()).toContainEqual(
      expect.objectContaining({
        event: 'TOAST_START_TIMEOUT',
        member: 'Ilvane',
        path: 'mission_compeleted',
      }),
    ),
  );
});

test('a report that the server doesn’t take keeps the fan where they are, and tells them', async () => {
  await fault({ path: PATH, status: 404 });
  expect(await finishMission()).toEqual([undefined, 'SNACKBAR_FAIL']);
});

test('a fan who has gone on to another page stays there', async () => {
  isFocused = false;
  expect(await finishMission()).toEqual([undefined, '']);
});

test('outside a mission nothing is reported', async () => {
  // A report would be answered with 400 and put up the toast for an ended challenge, so an empty
  // message shows that none went out.
  await fault({ path: PATH, status: 400 });
  const { result } = renderHook(() => useCompleteAttendanceMission({ challengeId: 7 }), {
    wrapper,
  });
  await act(() => result.current.completeAttendanceMission());
  expect(useToastStore.getState().message).toBe('');
});
