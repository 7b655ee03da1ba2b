/*
 * Renders the gear, trinket and gem slots of a hero. A slot shows its item if this client has data
 * for the id, and otherwise falls back to an empty slot. An empty gear or trinket slot opens a
 * selection, while an empty gem slot sends a request that creates the gem. `readonly` disables the
 * empty slots, but filled ones still open their details and pass the flag on.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { GearConfig } from '@/inventory/gear/tables/gear-config';
import { openGearDetail } from '@/inventory/gear/ui/gear-detail';
import { openGearSlotSelect } from '@/inventory/gear/ui/gear-slot-select';
import { GemConfig } from '@/inventory/gem/gem-table';
import { TrinketConfigService } from '@/inventory/trinket/tables/trinket-config';
import { openTrinketActionsDialog } from '@/inventory/trinket/ui/trinket-detail';
import { openHeroTrinketSelect } from '@/inventory/trinket/ui/trinket-select';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { useAsyncAction } from '@/kit/use-async-action';
import { AssetType, GearType } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { AssetIcon } from '@/rules/ui/asset-icon';
import type { Hero } from '../hero';
import { HeroRules } from '../hero-rules';
import { HeroService } from '../hero-service';
import { HeroBagConfig } from '../tables/hero-bag-config';
import { openGemDialog } from './gem-dialog';
import { GemIcon } from './gem-icon';

interface SlotProps {
  hero: Hero;
  readonly?: boolean;
}

interface EmptySlotProps {
  icon: string;
  label: string;
  onClick?: () => unknown;
  children?: ReactNode;
}

/**
 * Without `onClick`, the button is disabled, so callers pass `undefined` to block a slot. The
 * button is positioned `relative` because children such as the lock are placed over the icon with
 * absolute positions.
 */
export const EmptySlot = ({ icon, label, onClick, children }: EmptySlotProps) => (
  <button
    type="button"
    disabled={!onClick}
    className="relative block aspect-square w-full rounded-md border border-panel-border bg-black/40 p-2"
    onClick={onClick}
  >
    <ScreenReaderText>{label}</ScreenReaderText>
    <Icon icon={icon} className="opacity-40" />
    {children}
  </button>
);

const EquippedAsset = observer(
  ({ type, cfgId, onClick }: { type: AssetType; cfgId: number; onClick: () => void }) => {
    const { t } = useTranslation();
    return <AssetIcon view={AssetHelper.getAssetView(t, { type, cfgId })} onClick={onClick} />;
  },
);

export const HeroGearSlot = observer(function HeroGearSlot({
  hero,
  slot,
  readonly = false,
}: SlotProps & { slot: GearType }) {
  const { t } = useTranslation();
  const cfgId = hero.getGear(slot);
  // An id of 0 means that nothing is equipped. The check for a known id also protects the config
  // lookup in the tap handler, which needs an existing row.
  if (cfgId && AssetHelper.isKnown({ type: AssetType.gear, cfgId }))
    return (
      <EquippedAsset
        type={AssetType.gear}
        cfgId={cfgId}
        onClick={() => openGearDetail({ cfg: resolve(GearConfig).cfg(cfgId), hero }, readonly)}
      />
    );
  // `GearType[slot]` turns the enum value into its member name, which is part of the icon name.
  // Renaming a member therefore also requires a renamed icon.
  return (
    <EmptySlot
      icon={`slot-${GearType[slot]}`}
      label={t.enum.gearType[slot]}
      onClick={readonly ? undefined : () => openGearSlotSelect(hero, slot)}
    />
  );
});

export const HeroTrinketSlot = observer(function HeroTrinketSlot({ hero, readonly = false }: SlotProps) {
  const { t } = useTranslation();
  const { trinket } = hero;
  // Works like the gear slot: an unknown trinket looks like an empty slot, and a tap then opens
  // the selection.
  if (trinket && AssetHelper.isKnown({ type: AssetType.trinket, cfgId: trinket }))
    return (
      <EquippedAsset
        type={AssetType.trinket}
        cfgId={trinket}
        onClick={() =>
          openTrinketActionsDialog({ cfg: resolve(TrinketConfigService).cfg(trinket), hero }, readonly)
        }
      />
    );
  return (
    <EmptySlot
      icon="slot-trinket"
      label={AssetHelper.getName(t, AssetType.trinket)}
      onClick={readonly ? undefined : () => openHeroTrinketSelect(hero)}
    />
  );
});

/** The slot unlocks at a certain hero level. The first tap creates the gem. */
export const HeroGemSlot = observer(function HeroGemSlot({ hero, readonly = false }: SlotProps) {
  const { t } = useTranslation();
  // `useAsyncAction` ignores a second tap during the request. That tap would pay for an upgrade of the new gem.
  const [, createGem] = useAsyncAction(() => HeroService.gemUpgrade(hero));
  // `tryCfg` finds no row for 0 (no gem) or for an unknown gem. Both cases continue to the empty
  // slot below, where `canCreate` tells them apart.
  const cfg = resolve(GemConfig).tryCfg(hero.gem);
  if (cfg)
    return (
      <GemIcon
        cfg={cfg}
        refine={hero.gemRefine}
        name={HeroRules.gemName(t, cfg.id)}
        onClick={() => openGemDialog(hero, readonly)}
      />
    );
  const { gemUnlockLevel } = resolve(HeroBagConfig).cfg;
  // The unlock level itself already counts. Below it, the slot shows a gray lock and the required
  // level.
  const unlocked = hero.level >= gemUnlockLevel;
  // The hero can have a gem that only a newer client knows. A tap would pay for its upgrade.
  const canCreate = unlocked && !hero.gem && !readonly;
  // The tap and the attention dot depend on the same condition, so the dot appears only when a tap
  // creates a gem. In all other cases, the missing handler disables the button.
  return (
    <EmptySlot icon="slot-gem" label={t.ui.word.upgrade} onClick={canCreate ? createGem : undefined}>
      <span className="absolute inset-0 flex items-center justify-center">
        <Icon icon="icon-slot-lock" className={mergeClassNames('w-1/2', !unlocked && 'grayscale')} />
      </span>
      {!unlocked && (
        <span className="absolute inset-x-0 bottom-0.5 text-center text-xs text-white text-outline">
          Lv.{gemUnlockLevel}
        </span>
      )}
      <AttentionDot value={canCreate} />
    </EmptySlot>
  );
});
