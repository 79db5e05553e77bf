import { TavioErrorDetailDtoCode } from '@/constants/serverErrors';
import { retryNetworkErrorFunction } from '../retryNetworkErrorFunction';

const { CONCURRENT_REQUEST_LOCKED } = TavioErrorDetailDtoCode;
/** The server works on an earlier copy of the request, which may take it a while. */
const MOST_REPEATS = 10;

/** When a request of the spin is sent again; its expected refusals end it without a report. */
export const retrySpin = (expected: readonly TavioErrorDetailDtoCode[], waitsForLock = false) =>
  retryNetworkErrorFunction(({ code }, repeats) => {
    if (waitsForLock && code === CONCURRENT_REQUEST_LOCKED) return repeats < MOST_REPEATS;
    return expected.includes(code) ? false : undefined;
  });
