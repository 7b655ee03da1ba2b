/*
 * Supplies the summon page with its tab definitions, the currencies for each tab, and the contents
 * of the normal and seer tabs. The tab names tie these together: the page compares them with its
 * panels, and the currencies are looked up by them. Each content tab is a list of `SummonEntry`
 * elements, which receive the summon types they offer.
 */
import { ownEntry } from '@/core/own-entry';
import { QualityStyle } from '@/kit/quality-style';
import type { TabDef } from '@/page';
import { AssetType, Quality, SummonType } from '@/proto-enums';
import type { AssetEntry } from '@/rules/assets/asset-entry';
import { ResourceBar } from '@/rules/ui/resource-bar';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { themedSummonStore } from '../../themed-summon/themed-summon-store';
import { summonStore } from '../summon-store';
import {
  BASIC_TOKEN,
  PREMIUM_SCROLL,
  REPLACEMENT_ESSENCE,
  SEER_RELIC,
  SEER_SIGIL,
} from '../tables/summon-items';
import { SummonEntry } from './summon-entry';

/**
 * A new tab also needs a panel in `SummonPage` and, if it has currencies, an entry in
 * `CURRENCIES`.
 */
export const SUMMON_PAGE_TABS: readonly TabDef[] = [
  {
    tab: 'normal',
    render: (t) => t.ui.summon.normal,
    // A function, so that the store is read on each call and not once when the module loads.
    attention: () => summonStore.attention,
    guidedAttention: () => onboardingGuide.guidedSummonNormalTabAttention,
  },
  { tab: 'seer', render: (t) => t.ui.summon.seer },
  { tab: 'themed', render: (t) => t.ui.summon.themed, attention: () => themedSummonStore.attention },
];

/**
 * Names an item without an amount.
 */
const item = (cfgId: number): AssetEntry => ({ type: AssetType.item, cfgId });
const CURRENCIES: Readonly<Record<string, readonly (AssetEntry | AssetType)[]>> = {
  normal: [AssetType.diamond, item(BASIC_TOKEN), item(PREMIUM_SCROLL), AssetType.summonShard],
  seer: [item(SEER_SIGIL), item(REPLACEMENT_ESSENCE), item(SEER_RELIC)],
  themed: [AssetType.diamond],
};

interface SummonTabCurrenciesProps {
  tab: string;
  helpTips: readonly string[];
}

/**
 * A tab without an entry gets an empty list of assets but keeps its help tips.
 */
export const SummonTabCurrencies = ({ tab, helpTips }: SummonTabCurrenciesProps) => (
  <ResourceBar assets={ownEntry(CURRENCIES, tab) ?? []} helpTips={helpTips} />
);

const { basic, basic10, premium, premium10, point } = SummonType;

export const SummonBasicTab = () => (
  <>
    <SummonEntry types={[basic, basic10]} titleClass={QualityStyle.text(Quality.rare)} />
    <SummonEntry types={[premium, premium10]} titleClass={QualityStyle.text(Quality.epic)} />
    <SummonEntry types={[point]} titleClass={QualityStyle.text(Quality.legendary)} />
  </>
);

/**
 * The icon number must be unique, because it is also the React key of the row.
 */
const SEERS: readonly [factionIcon: number, once: SummonType, tenTimes: SummonType][] = [
  [1000, SummonType.seerUndead, SummonType.seerUndead10],
  [1001, SummonType.seerArcane, SummonType.seerArcane10],
  [1002, SummonType.seerDemon, SummonType.seerDemon10],
  [1003, SummonType.seerNature, SummonType.seerNature10],
  [1103, SummonType.seerLightAndShadow, SummonType.seerLightAndShadow10],
];

/**
 * The rest pattern collects the single and the tenfold type into `types`. The first row gives the
 * icon `faction-1000` and the two undead types.
 */
export const SummonSeerTab = () =>
  SEERS.map(([factionIcon, ...types]) => (
    <SummonEntry
      key={factionIcon}
      icon={`faction-${factionIcon}`}
      types={types}
      titleClass={QualityStyle.text(Quality.artifact)}
    />
  ));
