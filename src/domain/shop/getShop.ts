import { tavioHttpClient } from '@/core/api';
import type { PurchasedVosselDto, PurchaseVosselRequest, RefundRequest } from './records';

const post = <Body>(url: string, data: object) =>
  tavioHttpClient<Body>({
    method: 'POST',
    url: `/bff/v3/purchase/${url}`,
    data,
    headers: { 'Content-Type': 'application/json' },
  });

/** The server's operations on purchases. */
export const getShop = () => ({
  /** Reserves the id of a purchase, before the store is asked for money. */
  shopControllerPrePurchase: (body: { productSkuId: string }) => post<{ id: string }>('pre', body),
  /** Gives out the cards of a pack that has been paid for. */
  shopControllerPurchase: (body: PurchaseVosselRequest) =>
    post<{ vossels: PurchasedVosselDto[] }>('vossel', body),
  shopControllerGoogleRefund: (body: RefundRequest) => post('refund', body),
});

export const getCommon = () => ({
  commonControllerServerTime: () =>
    tavioHttpClient<{ serverTime: string }>({ method: 'GET', url: '/bff/v3/server-time' }),
});
