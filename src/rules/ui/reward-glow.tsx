import { mergeClassNames } from '@/kit/class-names';
import { QualityStyle } from '@/kit/quality-style';
import { AssetType } from '@/proto-enums';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetHelper } from '../assets/asset-helper';

const MIN_STAR_WITH_RAYS = 5;

export const isGainedHero = ({ type, count = 0 }: AssetEntry) => type === AssetType.hero && count > 0;

/** A glow behind a gained hero. Heroes with 5 or more stars also have rays. The parent needs `relative isolate`. */
export const RewardGlow = ({ asset }: { asset: AssetEntry }) => (
  <span
    aria-hidden
    className={mergeClassNames('contents', QualityStyle.text(AssetHelper.getAssetCfg(asset).quality))}
  >
    <span className="reward-glow" />
    {/* The last two digits of the id are the hero's star. */}
    {asset.cfgId! % 100 >= MIN_STAR_WITH_RAYS && <span className="reward-rays" />}
  </span>
);
