import { mergeClassNames } from '@/kit/class-names';
import { AnimateRisingValues } from '@/kit/rising-values';
import { useUiAnimation } from '@/kit/use-ui-animation';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetGrid, AssetGridCell } from './asset-grid';
import { RewardGlow, isGainedHero } from './reward-glow';

/** Longer lists aren't animated. They use a scrollable grid. */
const MAX_ANIMATED_GAINS = 25;
/** Heroes are shown twice as wide and high as other gains, unless there are more than this. */
const MAX_LARGE_HEROES = 4;
const COLUMNS = 5;
const CELL_DELAY_MS = 60;

interface GainGridProps {
  gain: readonly AssetEntry[];
}

function AnimatedGains({ gain }: GainGridProps) {
  const animated = useUiAnimation();
  const heroCount = gain.filter(isGainedHero).length;
  const isLarge = (asset: AssetEntry) => heroCount <= MAX_LARGE_HEROES && isGainedHero(asset);
  const width =
    heroCount && heroCount <= MAX_LARGE_HEROES
      ? 2 * heroCount + Math.ceil((gain.length - heroCount) / 2)
      : gain.length;
  return (
    <div
      className="grid justify-center gap-2 py-1 md:gap-3"
      style={{ gridTemplateColumns: `repeat(${Math.min(COLUMNS, width)}, minmax(0, 4.5rem))` }}
    >
      {gain.map((asset, index) => (
        <div
          key={index}
          className={mergeClassNames(
            'min-w-0',
            animated && 'reward-appear',
            isLarge(asset) && 'small-reward-glow relative isolate col-span-2 row-span-2',
          )}
          style={animated ? { animationDelay: `${index * CELL_DELAY_MS}ms` } : undefined}
        >
          {isLarge(asset) && <RewardGlow asset={asset} />}
          <AssetGridCell asset={asset} large={isLarge(asset)} />
        </div>
      ))}
    </div>
  );
}

/** Shows gains with numbers that count up. If there are only a few gains, they appear one after another. */
export const GainGrid = ({ gain }: GainGridProps) => (
  <AnimateRisingValues subject="gain" fromZero>
    {gain.length <= MAX_ANIMATED_GAINS ? (
      <AnimatedGains gain={gain} />
    ) : (
      <AssetGrid assets={gain} autoResize />
    )}
  </AnimateRisingValues>
);
