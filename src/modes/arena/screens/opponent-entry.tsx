import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { beginFight } from '@/hero-screens/lineup-edit/begin-fight';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { Section, SectionBody, SectionContent } from '@/kit/section';
import { LineupType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { BattleButton } from '@/rules/ui/battle-button';
import { OnlineStatus, PlayerLevel } from '@/social/player/player-badges';
import { PlayerEntry, PlayerRow } from '@/social/player/player-entry';
import { resolve } from '@/core/container';
import { ArenaService } from '../arena-service';
import { type ArenaTarget, arenaStore } from '../arena-store';
import { NpcOpponent } from '../npc-opponent';
import { ArenaConfig } from '../tables/arena-config';
import { OpponentAvatar } from './opponent-avatar';

interface EntryPartsProps {
  /** Beside the name. */
  mark: ReactNode;
  /** After the rest. */
  children: ReactNode;
}

/** Enemies that look like a player. */
function NpcEntry({ mobId, mark, children }: EntryPartsProps & { mobId: number }) {
  const { t } = useTranslation();
  const view = NpcOpponent.getPlayerOrMob(t, '', mobId);
  return (
    <PlayerRow
      avatar={<OpponentAvatar mobId={mobId} />}
      name={
        <>
          <span className="inline-flex min-w-0 items-baseline gap-1.5">
            <bdi className="truncate font-semibold">{view.name}</bdi>
            <PlayerLevel level={view.level} />
          </span>
          {mark}
        </>
      }
    >
      <OnlineStatus seen={view} />
      <CombatPowerBadge value={view.combatPower} />
      {children}
    </PlayerRow>
  );
}

/** Once the free challenges of the day are used, each one costs a ticket. */
const ChallengeButton = observer(function ChallengeButton({ index }: { index: number }) {
  const { t } = useTranslation();
  const { freeTimesLeft } = arenaStore;
  const price = new AssetList(resolve(ArenaConfig).cfg.challengeCost);
  return (
    <BattleButton
      bounce={false}
      cost={freeTimesLeft ? [] : price.cost}
      disabled={!freeTimesLeft && !price.enough}
      data-testid="arena-challenge"
      onClick={() => beginFight(LineupType.attack, (skip) => ArenaService.challenge(index, skip))}
    >
      {t.ui.word.challenge}
    </BattleButton>
  );
});

/** Somebody whom the player can challenge. */
export function ArenaOpponentEntry({ opponent }: { opponent: ArenaTarget }) {
  const { t } = useTranslation();
  const { index, playerId, mobId, score } = opponent;
  const parts = {
    mark: (
      <span className="ms-auto shrink-0 text-xs text-muted-foreground">
        {t.ui.arena.score} <b className="text-sm text-foreground tabular-nums">{score}</b>
      </span>
    ),
    children: (
      <span className="ms-auto">
        <ChallengeButton index={index} />
      </span>
    ),
  };
  return (
    <Section data-testid="arena-opponent">
      <SectionBody>
        <SectionContent className="flex py-3">
          {playerId ? <PlayerEntry playerId={playerId} {...parts} /> : <NpcEntry mobId={mobId} {...parts} />}
        </SectionContent>
      </SectionBody>
    </Section>
  );
}
