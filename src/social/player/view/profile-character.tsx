/*
 * Draws the character of a viewed player: equipment slots around a portrait, then the skills and
 * the attributes. All data comes from the `PublicProfile` and the character passed in, except for
 * the guild, which is read from a cache by its id. Each kind of slot shows an icon that opens a
 * detail dialog, or a labelled placeholder if there is nothing to show. The attributes are
 * calculated once per render and used for both the combat power and the grid, so the two can't
 * disagree.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { openMountDialog } from '@/hero-screens/character/mount-dialogs';
import { ATTRS_ALL } from '@/hero/attributes/attribute-table';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { HeroRules } from '@/hero/hero-rules';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { AttrGrid } from '@/hero/ui/attr-grid';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { EmptySlot } from '@/hero/ui/equipment-slots';
import { HeroEquipmentLayout } from '@/hero/ui/hero-equipment-panel';
import { GlowingPortrait } from '@/hero/ui/hero-portrait-card';
import { useTranslation } from '@/i18n-shared';
import { openIdentifiedGearDetail } from '@/inventory/identified-gear/ui/identified-gear-detail';
import { IdentifiedGearIcon } from '@/inventory/identified-gear/ui/identified-gear-views';
import { TrinketConfigService } from '@/inventory/trinket/tables/trinket-config';
import { openTrinketActionsDialog } from '@/inventory/trinket/ui/trinket-detail';
import { Icon } from '@/kit/icon';
import { CharacterRules } from '@/player/character/character-rules';
import type { CharacterPb } from '@/player/character/messages';
import { AssetType, Attribute, GearType } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { MountAssetIcon, TrinketAssetIcon } from '@/rules/ui/asset-icon';
import { SkillStripButton } from '@/skills/ui/skill-strip';
import { guildFacadeCache } from '../../facades/guild-facade-cache';
import { PlayerLevel } from '../player-badges';
import { isRealId } from '../player-id';
import type { PublicProfile } from './public-profile';

interface ProfileProps {
  profile: PublicProfile;
}

/**
 * Looks up the gear through the profile, which returns null for an unused slot and also for a gear
 * that couldn't be converted. Both cases show the placeholder, whose icon is named after the enum
 * member of the slot.
 */
function GearSlot({ profile, slot }: ProfileProps & { slot: GearType }) {
  const { t } = useTranslation();
  const gear = profile.gearOfSlot(slot);
  return gear ? (
    <IdentifiedGearIcon
      cfg={gear.cfg}
      quality={gear.quality}
      onClick={() => openIdentifiedGearDetail(gear, true)}
    />
  ) : (
    <EmptySlot icon={`slot-${GearType[slot]}`} label={t.enum.gearType[slot]} />
  );
}

/**
 * The character refers to its trinket by config id alone, so the dialog is given the config and a
 * count of 1 instead of an inventory record.
 */
function TrinketSlot({ cfgId }: { cfgId?: number | null }) {
  const { t } = useTranslation();
  // A missing id and an id without a config both lead to the empty slot, so an unknown trinket
  // doesn't break the page.
  const cfg = resolve(TrinketConfigService).tryCfg(cfgId);
  return cfg ? (
    <TrinketAssetIcon
      cfg={cfg}
      onClick={() => openTrinketActionsDialog({ cfg, count: 1, character: true }, true)}
    />
  ) : (
    <EmptySlot icon="slot-trinket" label={AssetHelper.getName(t, AssetType.trinket)} />
  );
}

/**
 * The profile keeps only the config of the mount, not its record. That is why the dialog gets an
 * empty id and everything it can show about the mount has to come from `cfg`.
 */
function MountSlot({ profile: { mountCfg } }: ProfileProps) {
  const { t } = useTranslation();
  return mountCfg ? (
    <MountAssetIcon cfg={mountCfg} onClick={() => openMountDialog({ id: '', cfg: mountCfg }, true)} />
  ) : (
    <EmptySlot icon="slot-mount" label={t.ui.mount.mount} />
  );
}

/**
 * This is an observer of its own because it reads from the guild cache, while `ProfileCharacter`
 * isn't one. When an observable guild changes, this line can render again without recalculating
 * the attributes.
 */
const GuildLine = observer(function GuildLine({ guildId }: { guildId: string }) {
  // Returns before the cache is asked, so a player without a guild causes no lookup and leaves no
  // gap in the layout.
  if (!isRealId(guildId)) return null;
  const { badge, name } = guildFacadeCache.getGuild(guildId);
  return (
    <span className="flex max-w-full items-center gap-1.5 text-sm text-outline">
      <Icon icon={`guild-badge-${badge}`} className="w-5 shrink-0" />
      <bdi className="truncate">{name}</bdi>
    </span>
  );
});

/**
 * The character is a separate prop although the profile has it too. There it can be null, so the
 * caller checks it first and this component needs no further checks.
 */
export function ProfileCharacter({ profile, character }: ProfileProps & { character: CharacterPb }) {
  const { avatarId, guildId, name, level } = profile.player;
  // Includes the gears, the guild buffs and the mount, because the profile adds them to the values
  // of the character.
  const attrs = profile.calcCharacterAttrs(character);
  // The result is a list of config ids, which are wrapped in objects below for the skill strip. A
  // character without skills gives an empty list.
  const skills = CharacterRules.getDisplaySkills(character.skills ?? []);
  return (
    <div className="flex flex-col gap-4" data-testid="shown-character">
      <HeroEquipmentLayout
        renderSlot={(slot) => <GearSlot profile={profile} slot={slot} />}
        special={
          <>
            <div>
              <TrinketSlot cfgId={character.trinket} />
            </div>
            <div>
              <MountSlot profile={profile} />
            </div>
          </>
        }
      >
        <div className="flex w-full flex-col items-center gap-2">
          <GlowingPortrait
            icon={HeroRules.icon(avatarId)}
            quality={resolve(HeroConfigService).tryCfg(avatarId)?.quality}
            className="w-36"
          >
            <CombatPowerBadge
              value={calcCombatPower(attrs)}
              className="pointer-events-none absolute start-1 top-1 rounded-full bg-black/60 px-2 text-sm"
            />
          </GlowingPortrait>
          <bdi className="max-w-full truncate font-display text-lg text-outline">{name}</bdi>
          <PlayerLevel level={level} />
          <GuildLine guildId={guildId} />
        </div>
      </HeroEquipmentLayout>
      <SkillStripButton skills={skills.map((cfgId) => ({ cfgId }))} />
      <AttrGrid hasDarkBackground attrs={attrs} list={[...ATTRS_ALL, Attribute.moveSpeed]} />
    </div>
  );
}
