/*
 * Turns a resolved share into the name, quality and body of a detail dialog. `ShareAssetView`
 * picks a builder from `VIEWS` by the share type, and each builder reads its own field of the
 * response. A builder returns null if that field is missing, and those for heroes, mounts and
 * trinkets also do so if the client has no config for the id. The dialog then shows the reason why
 * the asset is unavailable instead of a body.
 */
import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { withSource } from '@/hero/attributes/attr-delta';
import { AttributeRules } from '@/hero/attributes/attribute-rules';
import { AttributeSet } from '@/hero/attributes/attribute-set';
import { Hero } from '@/hero/hero';
import { HeroRules } from '@/hero/hero-rules';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { HeroDetailView } from '@/hero/ui/hero-equipment-panel';
import { type Translator, useTranslation } from '@/i18n-shared';
import { GearHelper } from '@/inventory/gear/gear-helper';
import { IdentifiedGear } from '@/inventory/identified-gear/identified-gear';
import { IdentifiedGearSummary } from '@/inventory/identified-gear/ui/identified-gear-views';
import { AssetDetailBody } from '@/inventory/ui/asset-detail-dialog';
import { EmptyState } from '@/kit/empty-state';
import { ScrollArea } from '@/kit/scroll-area';
import { AssetType, AttrSource, type Quality, ShareType } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { DialogItemHeader } from '@/rules/ui/item-detail';
import type { ShareResolveResponse } from './messages';
import { shareUnavailableText } from './share-card-facts';

interface AssetView {
  name: ReactNode;
  quality?: Quality | null;
  body: ReactNode;
}

function gearView(t: Translator, { gear }: ShareResolveResponse): AssetView | null {
  const identified = gear && IdentifiedGear.fromPb(gear);
  return identified
    ? {
        name: GearHelper.getName(t, identified.cfgId),
        quality: identified.quality,
        body: <IdentifiedGearSummary gear={identified} hideName />,
      }
    : null;
}

function heroView(t: Translator, { hero: record, heroAttrs }: ShareResolveResponse): AssetView | null {
  // The config is looked up before the hero is built, because `hero.cfg` is read below without a
  // null check. A hero whose id the tables lack therefore counts as unavailable.
  if (!record || !resolve(HeroConfigService).tryCfg(record.cfgId)) return null;
  const hero = Hero.fromPb(record);
  // Without `heroAttrs` in the response, the detail view gets `undefined` for `attrs`.
  const attrs =
    heroAttrs && new AttributeSet(withSource(AttrSource.base, AttributeRules.toAttrDeltas(heroAttrs.attrs)));
  return {
    name: HeroRules.getName(t, hero.cfg.baseId),
    quality: hero.cfg.quality,
    body: <HeroDetailView hero={hero} attrs={attrs ?? undefined} />,
  };
}

function assetView(
  t: Translator,
  type: AssetType.mount | AssetType.trinket,
  record?: { cfgId?: number | null; count?: number | null } | null,
): AssetView | null {
  // A `cfgId` of 0, null or undefined skips the lookup and ends in null, just like an unknown id.
  // This is also why the `record.cfgId!` assertions below hold.
  const cfg = record?.cfgId ? AssetHelper.tryAssetCfg({ type, cfgId: record.cfgId }) : null;
  if (!record || !cfg) return null;
  const { count } = record;
  return {
    name: AssetHelper.getAssetName(t, { type, cfgId: record.cfgId! }),
    quality: cfg.quality,
    body: <AssetDetailBody type={type} cfgId={record.cfgId!} count={count ?? undefined} hideName />,
  };
}

/**
 * A type without an entry, such as `guildInvite`, gives undefined at the lookup, which
 * `ShareAssetView` treats like null.
 */
const VIEWS: {
  readonly [type in ShareType]?: (t: Translator, result: ShareResolveResponse) => AssetView | null;
} = {
  [ShareType.identifiedGear]: gearView,
  [ShareType.hero]: heroView,
  [ShareType.mount]: (t, { mount }) => assetView(t, AssetType.mount, mount),
  [ShareType.trinket]: (t, { trinket }) => assetView(t, AssetType.trinket, trinket),
};

/** Content of a dialog that shows another player's asset. */
export function ShareAssetView({ result }: { result: ShareResolveResponse }) {
  const { t } = useTranslation();
  const { available, reason, type } = result;
  // `type` can be missing despite the assertion, and the optional call covers that. For example,
  // `{ available: true, type: hero }` without a `hero` reaches `heroView`, which returns null, so
  // the title falls back to the generic share label.
  const view = available ? VIEWS[type!]?.(t, result) : null;
  return (
    <>
      <DialogItemHeader name={view?.name ?? t.ui.share.label} quality={view?.quality} />
      {view ? <ScrollArea>{view.body}</ScrollArea> : <EmptyState message={shareUnavailableText(t, reason)} />}
    </>
  );
}
