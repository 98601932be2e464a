import { useEffect, useEffectEvent } from 'react';

import type { WebPageProps } from './webPage';

/** A browser doesn't say whether another site's page has loaded well, only that there is no connection. */
export function WebPage({ address, title, onLoadStart, onLoadEnd, onError }: WebPageProps) {
  const begin = useEffectEvent(() => {
    onLoadStart();
    if (!navigator.onLine) onError(undefined);
  });
  useEffect(() => begin(), [address]);
  return (
    <iframe
      title={title}
      src={address}
      // It may do what a page does, but not replace the app around it.
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox"
      onLoad={onLoadEnd}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
