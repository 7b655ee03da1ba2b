import { useEffect } from 'react';
import { ROUTES, isGamePath } from '@/core/routes';
import { updateManager } from './update-manager';

const isOutsideGameShell = (path: string) => path !== ROUTES.ROOT && !isGamePath(path);

/** Checks the version before users sign in. In the game, each new connection checks it. */
export function useOutsideGameVersionCheck(path: string) {
  useEffect(() => {
    if (isOutsideGameShell(path) && path !== ROUTES.PAGE_AUTH_CALLBACK)
      void updateManager.fetchData({ navigate: false });
  }, [path]);
}
