import { useMutation } from '@tanstack/react-query';
import { getShop } from '@/domain/shop';

/** Reserves a purchase of a product's option, or of a membership plan, and gives its id. */
export function usePostPrePurchase() {
  const { mutateAsync: postPrePurchase } = useMutation({
    mutationFn: async (productSkuId: string) =>
      (await getShop().shopControllerPrePurchase({ productSkuId })).data.id,
  });
  return { postPrePurchase };
}
