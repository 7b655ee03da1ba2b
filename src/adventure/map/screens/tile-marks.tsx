/*
 * Draws the small signs on a place: the monsters that live there, and the status of a next step
 * that leads there.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { NpcRules } from '@/hero/npc-rules';
import { Icon } from '@/kit/icon';
import { NpcType } from '@/proto-enums';
import { NpcConfigService } from '../../npc/npc-table';
import { NpcStatusIcon } from '../../npc/screens/npc-status';
import { nextSteps } from '../../quest/next-steps';
import { MapConfigService } from '../map-config-service';

/** Returns one icon for each kind of monster on a tile, even while the monsters are defeated. */
const monsterIcons = (tileId: number) => {
  // Reads the configured NPCs directly instead of through `npcsOnTile`, which would drop those
  // whose condition isn't met.
  const npcs = resolve(MapConfigService)
    .tileCfg(tileId)
    .npcIds.map((npcId) => resolve(NpcConfigService).cfgById(npcId));
  // The set removes equal icons: three monsters of which two share an icon give two icons. This
  // also keeps the React keys unique.
  return new Set(npcs.filter(({ type }) => type === NpcType.mob).map((npc) => NpcRules.resolveIcon(npc)));
};

export const TileMarks = observer(function TileMarks({ tileId }: { tileId: number }) {
  // If several steps lead to this tile, only the first one is shown.
  const step = nextSteps().find((next) => next.tileId === tileId);
  return (
    <span className="map-tile-marks">
      {[...monsterIcons(tileId)].map((icon) => (
        <Icon key={icon} icon={icon} className="size-6 drop-shadow-[0_2px_2px_#000]" />
      ))}
      {step && (
        <span className="map-tile-sign">
          <NpcStatusIcon status={step.status} className="size-4" />
        </span>
      )}
    </span>
  );
});
