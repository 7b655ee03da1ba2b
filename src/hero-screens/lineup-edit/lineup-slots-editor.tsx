/*
 * Joins the lineup being edited to the drag and drop slots. Each slot looks up the id at its
 * position, resolves it to an owned hero, a puppet or the player's character, and hands the
 * matching tile to the frame. A drop swaps two positions of the lineup, while a tap removes the
 * member through the selection store or `LineupRules`.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { HeroRules } from '@/hero/hero-rules';
import { heroStore } from '@/hero/hero-store';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupRules } from '@/hero/lineup/lineup-rules';
import { isCharacterHeroId, isPuppetId, puppetCfgIdOf } from '@/hero/lineup/occupant';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { CharacterAvatarIcon } from '@/hero/ui/character-avatar-icon';
import { ClassIcon } from '@/hero/ui/hero-labels';
import { useTranslation } from '@/i18n-shared';
import { HeroIconTile } from '@/kit/icon-tiles';
import { playerStore } from '@/player/player-store';
import type { LineupPos } from '@/proto-enums';
import { DraggableSlots, useDraggableSlot } from './draggable-slots';
import { LineupFormation } from './lineup-formation';
import { LineupSlotFrame } from './lineup-slot-frame';

interface LineupSlotProps {
  lineup: Lineup;
  pos: LineupPos;
  store: HeroSelectionStore;
  /** The player can move their own character, but not remove it. */
  lockCharacter?: boolean;
}

/** The player can drag the member of this slot to another slot, or remove it with a tap. */
export const LineupSlot = observer(function LineupSlot({
  lineup,
  pos,
  store,
  lockCharacter = false,
}: LineupSlotProps) {
  const { t } = useTranslation();
  const id = lineup.getHeroId(pos);
  const isCharacter = isCharacterHeroId(id);
  const hero = heroStore.findById(id);
  const puppet = isPuppetId(id) ? resolve(HeroConfigService).cfg(puppetCfgIdOf(id!)) : null;
  // An owned hero comes before a puppet. The character has no `cfg`, so the next line must ask for
  // it separately. An id that matches none of the three is passed on as an empty slot.
  const cfg = hero?.cfg ?? puppet;
  const place = useDraggableSlot(pos, isCharacter || !!cfg);

  // The kind of member decides the way out: heroes leave through the selection store, puppets and
  // the character through `LineupRules`. With `lockCharacter`, a tap on the character does
  // nothing.
  function leave() {
    if (hero) store.deselect(hero);
    else if (puppet) LineupRules.togglePuppet(lineup, puppet.id, store);
    else if (!lockCharacter) LineupRules.toggleCharacter(lineup, store);
  }
  return (
    <LineupSlotFrame
      {...place}
      onClick={leave}
      label={cfg ? HeroRules.getName(t, cfg.baseId) : playerStore.name}
      footer={hero && <ClassIcon cfg={hero.cfg} />}
    >
      {cfg ? <HeroIconTile cfg={cfg} label={hero?.level ?? 1} /> : <CharacterAvatarIcon />}
    </LineupSlotFrame>
  );
});

/**
 * The formation decides where each position appears, and this component only supplies the slot for
 * it.
 */
export const LineupSlotsEditor = ({ lineup, store }: Omit<LineupSlotProps, 'pos'>) => (
  <DraggableSlots onMove={(from, to) => lineup.swap(from, to)}>
    <LineupFormation render={(pos) => <LineupSlot lineup={lineup} pos={pos} store={store} />} />
  </DraggableSlots>
);
