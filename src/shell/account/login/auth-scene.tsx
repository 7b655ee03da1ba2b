import { type CSSProperties, useEffect, useState } from 'react';
import { useLocation } from 'react-router-dom';
import { useConfig } from '@/core/local-config';
import { ROUTES, isGamePath } from '@/core/routes';
import { scheduleImageCheck } from '@/kit/failed-images';
import { useWasIdle } from '@/page/use-was-idle';
import { onAppActiveChange } from '@/platform/app-state';
import './auth-scene.css';

const AUTH_SCENE_ROOT_ID = 'auth-scene-root';

const VARIANTS = ['ember', 'ash', 'spark'] as const;

/** The values aren't random, so that the particles look the same at every start. */
const AUTH_SCENE_PARTICLES = Array.from({ length: 28 }, (_, i) => {
  const duration = 5.5 + (i % 6) * 1.4;
  return {
    variant: VARIANTS[i % 3]!,
    bottom: `${(i % 10) * 2.5}%`,
    left: `${2 + ((i * 3.5) % 96)}%`,
    size: `${2 + (i % 4)}px`,
    duration: `${duration}s`,
    /** A negative delay starts the animation in the middle. */
    delay: `-${(((i * 1.37) % 1) * duration).toFixed(2)}s`,
    drift: `${((i * 13) % 15) - 7}rem`,
  };
});

/** These pages have no long texts, so their background isn't darkened. */
const BRIGHT_PATHS: ReadonlySet<string> = new Set([
  ROUTES.ROOT,
  ROUTES.PAGE_LOGIN,
  ROUTES.PAGE_PLAYER_CREATE,
]);

function Scene({ pathname }: { pathname: string }) {
  const animated = useConfig().config.animation.ui;
  const [active, setActive] = useState(true);
  const browserWasIdle = useWasIdle();
  useEffect(() => onAppActiveChange(setActive), []);
  useEffect(scheduleImageCheck, []);
  const mark = (on: boolean) => (on ? '' : undefined);
  return (
    <div
      id={AUTH_SCENE_ROOT_ID}
      aria-hidden
      className="auth-scene"
      data-animated={mark(animated)}
      data-paused={mark(!active)}
      data-dimmed={mark(!BRIGHT_PATHS.has(pathname))}
    >
      <div className="auth-scene-stage" />
      <div className="auth-scene-shade" />
      {(browserWasIdle ? AUTH_SCENE_PARTICLES : []).map(
        ({ variant, bottom, left, size, duration, delay, drift }, index) => (
          <i
            key={index}
            className="auth-scene-particle"
            data-variant={variant}
            style={
              {
                bottom,
                left,
                width: size,
                height: size,
                animationDuration: duration,
                animationDelay: delay,
                '--drift': drift,
              } as CSSProperties
            }
          />
        ),
      )}
    </div>
  );
}

/** All pages outside the game, such as sign-in, share this background, so that its animation never restarts. */
export function AuthScene() {
  const { pathname } = useLocation();
  return isGamePath(pathname) ? null : <Scene pathname={pathname} />;
}
