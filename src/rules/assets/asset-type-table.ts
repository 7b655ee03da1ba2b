import { ConfigTable } from '@/core/config-table';
import { AssetType, Quality } from '@/proto-enums';

const { uncommon, rare, epic, legendary } = Quality;

/** The worth is in diamonds; 0 means no price. Types that aren't listed have common quality and no price. */
const ROWS: { readonly [type in AssetType]?: readonly [quality: Quality, worth: number] } = {
  [AssetType.achievementPoint]: [rare, 0],
  [AssetType.bountyPoint]: [rare, 0],
  [AssetType.gold]: [uncommon, 0.001],
  [AssetType.diamond]: [epic, 1],
  [AssetType.exp]: [rare, 0],
  [AssetType.expeditionEnergy]: [rare, 0],
  [AssetType.expeditionHeal]: [rare, 0],
  [AssetType.expeditionRevive]: [rare, 0],
  [AssetType.guildExp]: [rare, 0],
  [AssetType.heroExp]: [rare, 0.002],
  [AssetType.summonShard]: [legendary, 0],
  [AssetType.vipExp]: [epic, 100],
  [AssetType.solitaryCoin]: [rare, 0],
  [AssetType.solitaryEnergy]: [rare, 0],
  [AssetType.solitaryHeal]: [rare, 0],
  [AssetType.solitaryPoison]: [rare, 0],
  [AssetType.crystal]: [legendary, 10],
};

/** `heroExp` becomes "asset-hero-exp". */
export const assetTypeIcon = (type: AssetType) =>
  `asset-${AssetType[type].replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}`;

/** The configuration of all asset types. Items, heroes and others also have their own tables. */
export class AssetTypeConfigService extends ConfigTable<AssetType, AssetTypeRow> {
  protected createKeys() {
    return Object.values(AssetType).filter((type) => typeof type === 'number');
  }

  protected createConfig(type: AssetType): AssetTypeRow {
    const [quality, worth] = ROWS[type] ?? [Quality.common, 0];
    return { type, quality, worth, icon: assetTypeIcon(type) };
  }
}

export interface AssetTypeRow {
  type: AssetType;
  quality: Quality;
  worth: number;
  icon: string;
}
