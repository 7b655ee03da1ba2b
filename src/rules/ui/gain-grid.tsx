import { Growth } from '@/kit/growth';
import { mergeClassNames } from '@/kit/class-names';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetGrid, AssetGridCell } from './asset-grid';
import { PrizeLight, isPrize } from './prize';

/** Beyond these the heroes stand in line with everything else. */
const MAX_PRIZES = 4;
const MAX_CELLS = 25;
const COLUMNS = 5;

/** Heroes take the place of four other gains, and stay where they are among them. */
const PrizedGains = ({ gain, prizes }: { gain: readonly AssetEntry[]; prizes: number }) => {
  const columns = Math.min(COLUMNS, 2 * prizes + Math.ceil((gain.length - prizes) / 2));
  return (
    <div
      className="grid justify-center gap-2 py-1"
      style={{ gridTemplateColumns: `repeat(${columns}, minmax(0, 4.5rem))` }}
    >
      {gain.map((asset, index) => (
        <div
          key={index}
          className={mergeClassNames(
            'min-w-0',
            isPrize(asset) && 'prize-among relative isolate col-span-2 row-span-2',
          )}
        >
          {isPrize(asset) && <PrizeLight asset={asset} />}
          <AssetGridCell asset={asset} large={isPrize(asset)} />
        </div>
      ))}
    </div>
  );
};

/** What has been won, with counts that run up. */
export function GainGrid({ gain }: { gain: readonly AssetEntry[] }) {
  const prizes = gain.filter(isPrize).length;
  return (
    <Growth of="gain" won>
      {prizes > 0 && prizes <= MAX_PRIZES && gain.length <= MAX_CELLS ? (
        <PrizedGains gain={gain} prizes={prizes} />
      ) : (
        <AssetGrid assets={gain} autoResize />
      )}
    </Growth>
  );
}
