import type { AttendanceControllerGetAttendanceActivePurchaseProductAttendanceMissionType as MissionType } from '@/constants/serverEnumerations';
import { getAttendance } from '@/domain/attendance';
import { attachIapToShopProducts, getShopProductsAdapter, type ProductDto } from '@/domain/shop';
import { useArtistSuspenseQuery } from '../artistQueries';
import { QUERY_KEYS } from '../constants/queryKeys';
import { useGetIAPProducts } from './useGetIAPProducts';

const toProducts = (product: ProductDto) => getShopProductsAdapter([product]);

/** What the last mission of the selected artist's Start challenge has the fan buy. */
export function useGetAttendancePurchaseProduct({ type }: { type: MissionType }) {
  const { iapProducts } = useGetIAPProducts();
  const { data: products } = useArtistSuspenseQuery({
    queryKey: QUERY_KEYS.attendance.purchaseProduct,
    queryFnController: getAttendance().attendanceControllerGetAttendanceActivePurchaseProduct,
    params: { attendanceMissionType: type },
    select: toProducts,
    staleTime: 0,
    gcTime: 0,
  });
  return { attendanceProduct: attachIapToShopProducts(products, iapProducts)[0]! };
}
