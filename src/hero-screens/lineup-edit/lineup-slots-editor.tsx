import {
  DndContext,
  type DragEndEvent,
  PointerSensor,
  useDraggable,
  useDroppable,
  useSensor,
  useSensors,
} from '@dnd-kit/core';
import { observer } from 'mobx-react-lite';
import { heroStore } from '@/hero/hero-store';
import { HeroRules } from '@/hero/hero-rules';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupRules } from '@/hero/lineup/lineup-rules';
import { isCharacterHeroId } from '@/hero/lineup/occupant';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { CharacterAvatarIcon } from '@/hero/ui/character-avatar-icon';
import { ClassMark } from '@/hero/ui/hero-labels';
import { useTranslation } from '@/i18n-shared';
import { HeroIconTile } from '@/kit/icon-tiles';
import { playerStore } from '@/player/player-store';
import type { LineupPos } from '@/proto-enums';
import { LineupFormation } from './lineup-formation';
import { LineupSlotFrame } from './lineup-slot-frame';

/** A shorter way is a tap. */
const DRAG_FROM_PX = 8;

interface LineupSlotProps {
  lineup: Lineup;
  pos: LineupPos;
  store: HeroSelectionStore;
  /** The character stays whatever is tapped. */
  lockCharacter?: boolean;
}

/** A place whose member can be moved to another, or sent away by a tap. */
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
  const occupied = isCharacter || !!hero;
  const drop = useDroppable({ id: `drop-slot-${pos}`, data: { pos } });
  const drag = useDraggable({ id: `drag-slot-${pos}`, data: { pos }, disabled: !occupied });
  const { transform } = drag;

  function leave() {
    if (hero) store.deselect(hero);
    else if (!lockCharacter) LineupRules.toggleCharacter(lineup, store);
  }
  return (
    <LineupSlotFrame
      occupied={occupied}
      isOver={drop.isOver}
      dragging={drag.isDragging}
      dropRef={drop.setNodeRef}
      dragRef={drag.setNodeRef}
      dragStyle={transform ? { translate: `${transform.x}px ${transform.y}px` } : undefined}
      listeners={drag.listeners}
      attributes={drag.attributes}
      onClick={leave}
      label={hero ? HeroRules.getName(t, hero.cfg.baseId) : playerStore.name}
      footer={hero && <ClassMark cfg={hero.cfg} />}
    >
      {hero ? <HeroIconTile cfg={hero.cfg} label={hero.level} /> : <CharacterAvatarIcon />}
    </LineupSlotFrame>
  );
});

/** The library speaks English to screen readers, and the places have names. */
const SILENT = {
  screenReaderInstructions: { draggable: '' },
  announcements: {
    onDragStart: () => undefined,
    onDragOver: () => undefined,
    onDragEnd: () => undefined,
    onDragCancel: () => undefined,
  },
};

const posOf = (part: { data: { current?: Record<string, unknown> } } | null) =>
  part?.data.current?.pos as LineupPos | undefined;

/** The places of a lineup, to be rearranged. */
export function LineupSlotsEditor({ lineup, store }: Omit<LineupSlotProps, 'pos'>) {
  const sensors = useSensors(useSensor(PointerSensor, { activationConstraint: { distance: DRAG_FROM_PX } }));
  function move({ active, over }: DragEndEvent) {
    const [from, to] = [posOf(active), posOf(over)];
    if (from !== undefined && to !== undefined) lineup.swap(from, to);
  }
  return (
    <DndContext sensors={sensors} accessibility={SILENT} onDragEnd={move}>
      <LineupFormation render={(pos) => <LineupSlot lineup={lineup} pos={pos} store={store} />} />
    </DndContext>
  );
}
