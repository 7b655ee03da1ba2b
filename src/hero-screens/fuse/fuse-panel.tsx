/*
 * Shows the selected fusion and lets the player carry it out. The store supplies the fusion and
 * its `RecipeMaterials`, from which the panel builds one cell per requirement and a beam from each
 * cell to the new hero. The fuse button becomes available once the materials are complete. It then
 * opens a confirmation, and the request starts from there.
 */
import { observer } from 'mobx-react-lite';
import { useMemo, useRef } from 'react';
import { resolve } from '@/core/container';
import { heroRefund } from '@/hero/hero-refund';
import { HeroService } from '@/hero/hero-service';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { openHeroPreview } from '@/hero/ui/hero-preview';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import { AnimatedBeamLinks, beamEndProps } from '@/kit/animated-beam';
import { AsyncButton } from '@/kit/async-button';
import { AssetList } from '@/rules/assets/asset-list';
import { sumCmds } from '@/rules/commands';
import { AssetGrid } from '@/rules/ui/asset-grid';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { MaterialCell } from '../materials/material-cell';
import type { RecipeMaterials } from '../materials/recipe-materials';
import type { HeroFuseCandidates } from './fuse-candidates';

/** Opens a confirmation that lists the refund for the consumed heroes. */
function fuse(cfgId: number, { selected }: RecipeMaterials) {
  const { sys, hero } = currentTranslation.t.ui;
  // The first selected hero is kept, so only the others count for the refund. With four selected
  // heroes, three are refunded, but `ids` contains all four. The button is disabled until the
  // materials are enough, which is why `kept` is taken as present.
  const [kept, ...consumed] = selected;
  const refund = new AssetList(sumCmds(consumed.flatMap(heroRefund))).gain;
  const ids = selected.map(({ id }) => id);
  // The request sits in a callback, so opening the dialog doesn't send it. With an empty refund,
  // `text` is undefined and no empty asset grid appears.
  return openConfirmDialog(() => HeroService.fuse(kept!, cfgId, ids), {
    text: refund.length ? (
      <div className="flex flex-col gap-3">
        {sys.confirmTip}
        <b>{hero.fuse.refundLabel}</b>
        <AssetGrid compact assets={refund} />
      </div>
    ) : undefined,
  });
}

/** Shows the required heroes on both sides of the new hero. */
export const HeroFusePanel = observer(function HeroFusePanel({ store }: { store: HeroFuseCandidates }) {
  const { t } = useTranslation();
  const box = useRef<HTMLDivElement>(null);
  const { fuseCfg, materials } = store;
  // The hooks must run before the early return below, so a missing fusion counts as zero places
  // and gives no links.
  const { length = 0 } = materials?.materials ?? {};
  // The names must match those passed to `beamEndProps`, or a beam has no end to attach to. With
  // four places, the beams of 2 and 3 are reversed because they start on the right side.
  const links = useMemo(
    () =>
      Array.from({ length }, (_, place) => ({
        from: `place-${place}`,
        to: 'target',
        reverse: place >= length / 2,
      })),
    [length],
  );
  if (!fuseCfg || !materials) return null;
  const target = resolve(HeroConfigService).cfg(fuseCfg.id);
  // The new hero is shown with the level of the first hero in the first requirement. Until that
  // place is filled, the level is undefined.
  const kept = materials.materials[0]?.heroes[0];
  const cells = materials.materials.map((requirement, place) => (
    <div key={place} {...beamEndProps(`place-${place}`)}>
      <MaterialCell recipe={materials} requirement={requirement} showName />
    </div>
  ));
  // With four requirements this is 2, so cells 0 and 1 stand on the left and cells 2 and 3 on the
  // right.
  const half = Math.floor(length / 2);
  return (
    <div
      ref={box}
      className="relative mx-auto flex w-full max-w-sm items-center justify-between"
      data-testid="hero-fuse"
    >
      <AnimatedBeamLinks container={box} links={links} />
      <div className="relative flex flex-col gap-2">{cells.slice(0, half)}</div>
      <div className="relative flex flex-col items-center gap-3">
        <div className="w-20" {...beamEndProps('target')}>
          <HeroIconEntry
            hero={{ cfg: target, level: kept?.level }}
            onClick={() => openHeroPreview(target.id)}
          />
        </div>
        <AsyncButton disabled={!materials.enough} onClick={() => fuse(fuseCfg.id, materials)}>
          {t.ui.hero.fuse.label}
        </AsyncButton>
      </div>
      <div className="relative flex flex-col gap-2">{cells.slice(half)}</div>
    </div>
  );
});
