import { useGlobalSearchParams, useRouter } from 'expo-router';
import { useEffect } from 'react';

import { deepLinkTarget, type DeepLink } from '@/rules/shell/deepLink';
import { AppsFlyerService } from '@/services/analytics/appsFlyer';

/** Opens what a shared link points to, whether the attribution service tells of it or the app's own address does. */
export function useDeepLinks(): void {
  const router = useRouter();
  const { content_type, content_id } = useGlobalSearchParams();

  useEffect(() => {
    const follow = (link: DeepLink) => {
      const target = deepLinkTarget(link);
      if (target) router.navigate(target);
    };
    AppsFlyerService.getInstance().setDeepLinkHandler(follow);
    if (!content_type) return;
    // In the next step: the router takes no change of an address while it draws the first screens.
    const timer = setTimeout(() => {
      // Back from there, home must not lead there again.
      router.setParams({ content_type: undefined, content_id: undefined });
      follow({ data: { content_type, content_id } });
    });
    return () => clearTimeout(timer);
  }, [router, content_type, content_id]);
}
