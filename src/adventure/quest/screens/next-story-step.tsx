import { observer } from 'mobx-react-lite';
import { navigateTo } from '@/core/navigation';
import { NpcRules } from '@/hero/npc-rules';
import { type Translator, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { characterStore } from '@/player/character/character-store';
import { ClaimStatus, MenuType } from '@/proto-enums';
import { FeatureGate } from '@/rules/features/feature-gate';
import { adventureMapStore } from '../../map/adventure-map-store';
import { AdventureService } from '../../map/adventure-service';
import { MapIds } from '../../map/map-ids';
import { npcsOnTile } from '../../map/npcs-on-tile';
import { NpcStatusIcon } from '../../npc/screens/npc-status';
import { openNpc } from '../../npc/screens/open-npc';
import { openPinnedTileDrawer } from '../../pinned-tiles/screens/pinned-tile-drawer';
import { type StoryStep, nextSteps } from '../next-steps';
import { getQuestName } from '../story-quest-texts';

const findNpcHere = ({ npcCfgId }: StoryStep) =>
  npcsOnTile(characterStore.tileId).find(({ id }) => id === npcCfgId);

/** Returns, for example, "Elder · Elder's Cabin", or the name of the feature that the step leads to. */
function describePlace(t: Translator, { npcCfgId, tileId, route }: StoryStep) {
  if (npcCfgId && tileId) return `${NpcRules.getNpcName(t, npcCfgId)} · ${MapIds.getTileName(t, tileId)}`;
  const feature = route ? FeatureGate.findFeatureTypeByRoute(route) : null;
  return feature === null ? t.ui.adventure.dawnBox.label : FeatureGate.getName(t, feature);
}

async function goToStep({ npcCfgId, tileId, route }: StoryStep) {
  if (route) return navigateTo(route);
  if (!npcCfgId) return openPinnedTileDrawer();
  // Some NPCs only appear when the player is on their tile, so walk to the tile and not to the NPC.
  if (tileId && AdventureService.canWalkTo(tileId)) await AdventureService.walkTo(tileId);
  else await AdventureService.goToNpc(npcCfgId);
}

/** Shows the next step of the story, with a button that leads there. */
export const NextStoryStep = observer(function NextStoryStep() {
  const { t } = useTranslation();
  const [step] = nextSteps();
  if (!step) return null;
  const npcHere = findNpcHere(step);
  const canAttack =
    step.status === ClaimStatus.active && npcHere?.menus.some(({ type }) => type === MenuType.attack);
  // The player is already there and waits for the NPC, for example because someone else has just defeated it.
  const isWaiting = !npcHere && step.tileId === characterStore.tileId;
  const meetLabel = t.enum.menuType[canAttack ? MenuType.attack : MenuType.talk];
  return (
    <div data-testid="signpost" className="map-next-step">
      <span className="map-next-step-sign">
        <NpcStatusIcon status={step.status} className="size-5" />
      </span>
      <span className="min-w-0 flex-1 leading-tight">
        <span className="block font-medium">{getQuestName(t, step.questId)}</span>
        <span className="block text-xs opacity-80">{describePlace(t, step)}</span>
      </span>
      <AsyncButton
        variant="bounce"
        size="sm"
        disabled={adventureMapStore.moving || isWaiting}
        onClick={() => (npcHere ? openNpc(npcHere) : goToStep(step))}
      >
        {npcHere ? meetLabel : t.ui.word.goto}
      </AsyncButton>
    </div>
  );
});
