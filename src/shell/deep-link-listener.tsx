import { useIonRouter } from '@ionic/react';
import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import { authState } from '@/net/auth-state';
import { launchUrl, onUrlOpen } from '@/platform/app';
import { isNative } from '@/platform/native';
import { createDeepLinkHandler } from './deep-link-handler';
import { deepLinkNavOptions } from './deep-links';
import { PendingDeepLink } from './pending-deep-link';
import { pushUrl } from './router/app-router';

export function DeepLinkListener() {
  const router = useIonRouter();
  const latest = useRef(router);
  useEffect(() => {
    latest.current = router;
  });
  useEffect(() => {
    if (!isNative) return;
    const links = createDeepLinkHandler((route) => pushUrl(latest.current, route, deepLinkNavOptions(route)));
    void launchUrl().then((link) => link && links.launched(link));
    const removers = [
      onUrlOpen(links.opened),
      reaction(
        () => authState.isPlayer,
        (isPlayer) => isPlayer && links.schedule(PendingDeepLink.consume()),
      ),
      links.dispose,
    ];
    return () => removers.forEach((remove) => remove());
  }, []);
  return null;
}
