import { useEffect, useState } from 'react';

import { useAccount } from '@/hooks/account/useAccount';
import type { Announcement } from '@/rules/launch/announcement';
import type { AccountScope } from '@/services/account/accountScope';
import { getAnnouncementToShow } from '@/services/launch/announcements';
import { selectAppLaunchInfo } from '@/state/selectors';
import { useAppSelector } from '@/state/store';

/** For whom the choice has been made at this launch. */
const asked = new Set<string>();

/** The announcement of this launch, if there is one. It leaves with the account to which it was shown. */
export function useLaunchAnnouncement() {
  const account = useAccount();
  const launchCount = useAppSelector(selectAppLaunchInfo)?.launchCount ?? 0;
  const [shown, setShown] = useState<{ account: AccountScope; announcement: Announcement } | null>(null);
  const [isHidden, setHidden] = useState(false);

  useEffect(() => {
    if (!account || !launchCount) return;
    const key = `${account.userId} ${launchCount}`;
    if (asked.has(key)) return;
    asked.add(key);
    void getAnnouncementToShow(launchCount).then((announcement) => {
      if (!announcement || !account.isCurrent()) return;
      setShown({ account, announcement });
      setHidden(false);
    });
  }, [account, launchCount]);

  const announcement = account && shown?.account === account ? shown.announcement : null;
  return {
    announcement,
    showAnnouncement: announcement !== null && !isHidden,
    hideAnnouncement: () => setHidden(true),
  };
}
