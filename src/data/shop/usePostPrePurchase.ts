import { useMutation } from '@tanstack/react-query';
import { getShop } from '@/domain/shop';

interface PrePurchaseOptions {
  /** Has the page show its failure view as well. */
  throwOnError?: boolean;
}

/** Reserves a purchase of a product's option, or of a membership plan, and gives its id. */
export function usePostPrePurchase({ throwOnError }: PrePurchaseOptions = {}) {
  const { mutateAsync: postPrePurchase } = useMutation({
    mutationFn: async (productSkuId: string) =>
      (await getShop().shopControllerPrePurchase({ productSkuId })).data.id,
    throwOnError,
  });
  return { postPrePurchase };
}
