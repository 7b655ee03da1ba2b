/*
 * Flashes white over a portrait whenever the role's health drops, without rendering the component
 * again.
 */
import { reaction } from 'mobx';
import { useEffect, useRef } from 'react';
import { prefersLessMotion } from '@/core/device-class';
import type { BattleRole } from '../model/battle-role';

const FLASH_MS = 220;

export function HitFlash({ role }: { role: BattleRole }) {
  const light = useRef<HTMLSpanElement>(null);
  useEffect(
    () =>
      reaction(
        () => role.health,
        (health, before) => {
          // A reaction skips the initial value, so mounting doesn't flash, and neither does
          // healing. Afterwards the class hides the light again.
          if (health < before && !prefersLessMotion())
            light.current?.animate([{ opacity: 0.8 }, { opacity: 0 }], FLASH_MS);
        },
      ),
    [role],
  );
  return <span ref={light} className="absolute inset-0 bg-white opacity-0" />;
}
