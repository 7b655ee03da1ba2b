/*
 * Shows the decorative battle and ties its loop to the life of the campaign page. The loop writes
 * the fighters into `decorativeBattle`, and the observer component draws them from there, so the
 * two never call each other directly.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { resolve } from '@/core/container';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { usePageVisible } from '@/page';
import { onAppActiveChange } from '@/platform/app-state';
import { sortRolesByPos } from '../formation';
import type { BattleRole } from '../model/battle-role';
import { BattleRoleCard } from '../ui/battle-role-card';
import { decorativeBattle } from './decorative-battle';
import { IdleBattleLoop } from './idle-battle-loop';

function useIdleBattleLoop() {
  const visible = usePageVisible();
  const [active, setActive] = useState(() => document.visibilityState === 'visible');
  // The initializer runs once per mount, so leaving and returning to the page continues with the
  // same fighters instead of building a new scene.
  const [loop] = useState(
    () => new IdleBattleLoop(resolve(HeroConfigService).cfgs.filter(({ codex }) => codex)),
  );
  useEffect(() => onAppActiveChange(setActive), []);
  useEffect(() => {
    // The cleanup of the previous run has already stopped the loop here, so nothing is left to do.
    if (!visible || !active) return;
    loop.start();
    return () => loop.stop();
  }, [visible, active, loop]);
}

const PartyCard = ({ role }: { role: BattleRole }) => (
  <div className="battle-idle-card">
    <BattleRoleCard
      role={role}
      bars="health"
      interactive={false}
      showCharacterBadge={false}
      showStars={false}
    />
  </div>
);

interface CampaignBattlePartyProps {
  left: readonly BattleRole[];
  enemy: BattleRole;
}

/**
 * Cards are keyed by role id. A replaced hero keeps its role object and therefore its card, while
 * a new enemy has a new id and gets a new card.
 */
export const CampaignBattleParty = ({ left, enemy }: CampaignBattlePartyProps) => (
  <div className="battle-idle-party" data-testid="campaign-battle-party">
    <div className="flex" data-testid="campaign-battle-party-left">
      {left.map((role) => (
        <PartyCard key={role.id} role={role} />
      ))}
    </div>
    <div data-testid="campaign-battle-party-right">
      <PartyCard key={enemy.id} role={enemy} />
    </div>
  </div>
);

/** An endless battle on the campaign page, only as decoration. */
export const CampaignIdleBattleScene = observer(function CampaignIdleBattleScene() {
  useIdleBattleLoop();
  const { roles, active, paused } = decorativeBattle;
  const enemy = roles.find(({ top }) => top);
  const party = sortRolesByPos(roles.filter(({ top }) => !top));
  // While paused, the cards leave the page altogether. The hook above must stay before this
  // return, so that it runs on every render.
  if (!active || paused || !enemy || !party.length) return null;
  return (
    <div className="w-full" data-testid="campaign-battle-scene">
      <CampaignBattleParty left={party} enemy={enemy} />
    </div>
  );
});
