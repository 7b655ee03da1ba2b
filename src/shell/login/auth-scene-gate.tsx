import { Suspense, lazy } from 'react';
import { useLocation } from 'react-router-dom';
import { isGamePath } from '../routes';

const AuthScene = lazy(async () => ({ default: (await import('./auth-scene')).AuthScene }));

/** One scene for all pages outside the game, so that it moves on while they change. */
export function AuthSceneGate() {
  const { pathname } = useLocation();
  if (isGamePath(pathname)) return null;
  return (
    <Suspense>
      <AuthScene />
    </Suspense>
  );
}
