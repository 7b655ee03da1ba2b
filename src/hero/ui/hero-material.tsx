import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { type Translator, toPlainText, useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { HeroIconTile } from '@/kit/icon-tiles';
import { NamedCell } from '@/kit/named-cell';
import { openDialog } from '@/kit/open-dialog';
import { Separator } from '@/kit/separator';
import type { FactionType, Quality } from '@/proto-enums';
import { ALL_FACTIONS, expandFactions } from '../factions';
import { HeroRules } from '../hero-rules';
import { HeroBaseRules } from '../tables/hero-base';
import { HeroConfigService } from '../tables/hero-config';
import type { HeroMaterialSpec } from '../tables/hero-materials';
import { FactionLabel } from './hero-labels';
import { openHeroPreview } from './hero-preview';

const HIGHEST_SHARD = 5;

export function shardIconView({ id, faction, star = 1 }: HeroMaterialSpec) {
  const cfg = id === undefined ? null : resolve(HeroConfigService).cfg(id);
  const stars = cfg?.star ?? star;
  const quality: Quality = Math.min(stars - 1, HIGHEST_SHARD);
  return {
    faction: cfg?.faction ?? (faction as FactionType),
    icon: cfg?.icon ?? `shard-${Math.min(stars, HIGHEST_SHARD)}`,
    quality,
    star: stars,
  };
}

const materialName = (t: Translator, { id, star, faction }: HeroMaterialSpec) =>
  id === undefined
    ? toPlainText(t.ui.hero.hero.generic(star, faction))
    : HeroRules.getName(t, resolve(HeroConfigService).cfg(id).baseId);

interface HeroMaterialIconProps {
  spec: HeroMaterialSpec;
  clickable?: boolean;
  label?: ReactNode;
  className?: string;
}

/** A hero that a fusion or star upgrade requires. */
export const HeroMaterialIcon = ({ spec, clickable = true, label, className }: HeroMaterialIconProps) => {
  const { t } = useTranslation();
  return (
    <HeroIconTile
      cfg={shardIconView(spec)}
      label={label}
      className={mergeClassNames('w-14', !clickable && 'cursor-default', className)}
      onClick={clickable ? () => openShardDetail(spec) : undefined}
      name={clickable ? materialName(t, spec) : undefined}
    />
  );
};

interface GenericHeroCellProps {
  star: number;
  faction: FactionType;
  worth: number;
  onClick: () => void;
  className?: string;
}

/** Represents any hero with this faction, worth and number of stars. */
export function GenericHeroCell({ star, faction, worth, ...props }: GenericHeroCellProps) {
  const { t } = useTranslation();
  const quality = HeroBaseRules.worthToQuality(worth);
  const view = shardIconView({ star, faction, count: 1, keptBase: false });
  return (
    <NamedCell name={toPlainText(t.ui.hero.hero.generic(star, faction))} quality={quality} {...props}>
      <HeroIconTile cfg={{ ...view, quality }} />
    </NamedCell>
  );
}

export function GenericHeroDialog({ spec }: { spec: HeroMaterialSpec }) {
  const { t } = useTranslation();
  const factions = expandFactions(spec.faction!).filter((faction) => ALL_FACTIONS.includes(faction));
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.hero.hero.generic(spec.star, spec.faction)}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <HeroMaterialIcon spec={spec} clickable={false} className="mx-auto w-20" />
        <Separator>{t.ui.hero.material.factions}</Separator>
        <div className="flex flex-wrap justify-center gap-x-6 gap-y-3">
          {factions.map((faction) => (
            <FactionLabel key={faction} faction={faction} truncate={false} />
          ))}
        </div>
      </DialogContent>
    </Dialog>
  );
}

export const openGenericHeroDialog = (spec: HeroMaterialSpec) =>
  openDialog(() => <GenericHeroDialog spec={spec} />);

export const openShardDetail = (spec: HeroMaterialSpec) =>
  spec.id === undefined ? openGenericHeroDialog(spec) : openHeroPreview(spec.id);
