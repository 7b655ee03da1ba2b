/*
 * Renders the top of the character tab: the gear, trinket and mount slots around the portrait,
 * with the combat power, name, level and experience. The player's data comes from `playerStore`
 * and the combat power from `CharacterRules`, so `readonly` is the only prop. That flag is passed
 * to the slots, and here it removes the portrait's click handler and label, disables the name
 * button and hides the pencils.
 */
import { Pencil } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { HeroRules } from '@/hero/hero-rules';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { HeroEquipmentLayout } from '@/hero/ui/hero-equipment-panel';
import { GlowingPortrait } from '@/hero/ui/hero-portrait-card';
import { useTranslation } from '@/i18n-shared';
import { Flare } from '@/kit/flare';
import { GrowingNumber } from '@/kit/growing-number';
import { CharacterRules } from '@/player/character/character-rules';
import { PlayerService } from '@/player/player-service';
import { playerStore } from '@/player/player-store';
import { openAvatarPickerDialog } from '@/player/ui/avatar-picker';
import { openNameChangeDrawer } from '@/player/ui/name-change-dialog';
import { PlayerExpBar } from '@/player/ui/player-exp-bar';
import { CharacterGearSlot, CharacterMountSlot, CharacterTrinketSlot } from './character-slots';

/**
 * The picker hands over the chosen id. `void` drops the result of `changeAvatar`, so the picker
 * gets nothing to wait for.
 */
const chooseAvatar = () => openAvatarPickerDialog((id) => void PlayerService.changeAvatar(id));

export const CharacterHeader = observer(function CharacterHeader({
  readonly = false,
}: {
  /**
   * Left out, it means that the header can be edited.
   */
  readonly?: boolean;
}) {
  const { t } = useTranslation();
  // Read these while rendering, not later in a callback: the observer tracks the reads, so that a
  // new name, avatar or level redraws the header.
  const { avatarId, name, level } = playerStore;
  // Used for the badge and, added to the level, for `Flare`. Level 20 with a power of 1500 gives
  // 1520, so a rise in either one alone changes the value.
  const combatPower = CharacterRules.calcCombatPower();
  // If the avatar has no row in the hero config, `quality` is undefined. The badge and the pencil
  // on the portrait ignore pointer events, so that a tap on them reaches the portrait below. `bdi`
  // keeps a right-to-left name from reordering the text around it.
  return (
    <HeroEquipmentLayout
      renderSlot={(slot) => <CharacterGearSlot slot={slot} readonly={readonly} />}
      special={
        <>
          <div>
            <CharacterTrinketSlot readonly={readonly} />
          </div>
          <div>
            <CharacterMountSlot readonly={readonly} />
          </div>
        </>
      }
    >
      <div className="flex w-full flex-col items-center gap-2" data-testid="character-portrait">
        <GlowingPortrait
          icon={HeroRules.icon(avatarId)}
          quality={resolve(HeroConfigService).tryCfg(avatarId)?.quality}
          className="w-40"
          label={readonly ? undefined : t.ui.player.avatar.ariaLabel}
          onClick={readonly ? undefined : chooseAvatar}
        >
          <Flare value={level + combatPower} />
          <CombatPowerBadge
            value={combatPower}
            className="pointer-events-none absolute start-1 top-1 rounded-full bg-black/60 px-2 text-sm"
          />
          {!readonly && (
            <span className="pointer-events-none absolute end-1.5 bottom-1.5 rounded-full bg-black/60 p-1.5">
              <Pencil aria-hidden className="size-4" />
            </span>
          )}
        </GlowingPortrait>
        <button
          type="button"
          disabled={readonly}
          className="flex max-w-full items-center gap-1.5 font-display text-lg text-outline max-[380px]:text-sm"
          onClick={openNameChangeDrawer}
        >
          <bdi className="truncate">{name}</bdi>
          {!readonly && <Pencil aria-label={t.ui.player.name.change} className="size-4 shrink-0" />}
        </button>
        <div className="flex w-full max-w-56 items-center gap-2 text-sm">
          <span className="whitespace-nowrap text-outline">
            Lv. <GrowingNumber value={level} format={String} />
          </span>
          <PlayerExpBar className="flex-1" />
        </div>
      </div>
    </HeroEquipmentLayout>
  );
});
