/*
 * Draws the health bar of a fighter and, in full mode, also the level and the energy bar.
 */
import { mergeClassNames } from '@/kit/class-names';

interface BarProps {
  ratio: number;
  className: string;
}

/**
 * The ratio can be any number: `|| 0` turns the NaN of 0 / 0 into an empty bar, and the clamp
 * limits 1.2 to 1. The fill shrinks horizontally through `scale`.
 */
const Bar = ({ ratio, className }: BarProps) => (
  <div className="battle-bar">
    <div className={className} style={{ scale: `${Math.min(Math.max(ratio || 0, 0), 1)} 1` }} />
  </div>
);

interface HealthEnergyBarsProps {
  level?: number;
  healthRatio: number;
  energyRatio?: number;
  /** "health" only shows a thin health bar. */
  mode?: 'full' | 'health';
  className?: string;
}

export const HealthEnergyBars = ({
  level,
  healthRatio,
  energyRatio = 0,
  mode = 'full',
  className,
}: HealthEnergyBarsProps) => (
  <div className={mergeClassNames('battle-bars', mode === 'health' && 'battle-bars-thin', className)}>
    {mode === 'full' && level !== undefined && <span className="battle-level">{level}</span>}
    <div className="min-w-0 flex-1">
      <Bar ratio={healthRatio} className="battle-bar-health" />
      {mode === 'full' && <Bar ratio={energyRatio} className="battle-bar-energy" />}
    </div>
  </div>
);
