/*
 * Connects links from the system to the router while it is mounted, and renders nothing. The
 * launch link, later links and a link that waited for sign-in all pass through one handler, so
 * they share its timer and the last one wins.
 */
import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import { useNavigate } from 'react-router-dom';
import { authState } from '@/net/auth-state';
import { launchUrl, onUrlOpen } from '@/platform/app';
import { isNative } from '@/platform/native';
import { createDeepLinkHandler } from './deep-link-handler';
import { deepLinkNavOptions } from './deep-links';
import { PendingDeepLink } from './pending-deep-link';
import { openUrl } from './router/app-router';

export function DeepLinkListener() {
  const navigate = useNavigate();
  // Holds the newest `navigate`, so the subscriptions below can be made once and still not use an
  // outdated function.
  const latest = useRef(navigate);
  useEffect(() => {
    latest.current = navigate;
  });
  useEffect(() => {
    if (!isNative) return;
    const links = createDeepLinkHandler((route) => openUrl(latest.current, route, deepLinkNavOptions(route)));
    void launchUrl().then((link) => link && links.handleLaunchLink(link));
    const removers = [
      onUrlOpen(links.handleOpenedLink),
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
