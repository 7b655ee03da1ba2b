import { useLocation } from 'react-router-dom';
import { PageSource } from '../router/page-source';
import { usePageCode } from '../router/use-page-code';
import { isGamePath } from '../routes';

export const authScene = new PageSource(async () => (await import('./auth-scene')).AuthScene);

/** One scene for all pages outside the game, so that it moves on while they change. */
export function AuthSceneGate() {
  const outside = !isGamePath(useLocation().pathname);
  const { Page: Scene } = usePageCode(authScene, outside);
  return outside && Scene ? <Scene /> : null;
}
