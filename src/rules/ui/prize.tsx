import { mergeClassNames } from '@/kit/class-names';
import { QualityStyle } from '@/kit/quality-style';
import { AssetType } from '@/proto-enums';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetHelper } from '../assets/asset-helper';

const DEAR_STAR = 5;

/** Among gains, heroes are what players play for. */
export const isPrize = ({ type, count = 0 }: AssetEntry) => type === AssetType.hero && count > 0;

/** Behind a hero that has been won, in a box of its own; with rays when it has five stars or more. */
export const PrizeLight = ({ asset }: { asset: AssetEntry }) => (
  <span
    aria-hidden
    className={mergeClassNames('contents', QualityStyle.text(AssetHelper.getAssetCfg(asset).quality))}
  >
    <span className="prize-light" />
    {/* The id of a hero ends in its star. */}
    {asset.cfgId! % 100 >= DEAR_STAR && <span className="prize-rays" />}
  </span>
);
