/*
 * Shows the resources that growing a hero takes, and adds the conversion item if the given hero
 * can be converted.
 */
import { observer } from 'mobx-react-lite';
import type { Hero } from '@/hero/hero';
import { HeroRules } from '@/hero/hero-rules';
import { AssetType } from '@/proto-enums';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import { ResourceBar } from '@/rules/ui/resource-bar';

const ASCENSION_BADGE: AssetEntry = { type: AssetType.item, cfgId: 10_005 };
const CONVERSION_ESSENCE: AssetEntry = { type: AssetType.item, cfgId: 10_020 };
const GROWTH = [AssetType.gold, AssetType.heroExp, ASCENSION_BADGE];

/**
 * Without a hero, as in the level-up drawer, the bar keeps to the three basic resources.
 */
export const HeroResourceBar = observer(({ hero }: { hero?: Hero }) => (
  <ResourceBar assets={hero && HeroRules.canConvert(hero) ? [...GROWTH, CONVERSION_ESSENCE] : GROWTH} />
));
