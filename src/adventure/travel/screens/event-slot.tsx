import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { calcCombatPower } from '@/hero/attributes/combat-power';
import { calcCfgAttrs } from '@/hero/hero-attrs';
import { HeroRules } from '@/hero/hero-rules';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { HeroIconEntry } from '@/hero/ui/hero-icon-entry';
import { openHeroPreview } from '@/hero/ui/hero-preview';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { AsyncButton } from '@/kit/async-button';
import { HyphenatedName } from '@/kit/hyphenated-name';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { AvatarTile } from '@/kit/tiles';
import { TypewriterText } from '@/kit/typewriter-text';
import { PlayerConfig } from '@/player/tables/player-config';
import { PlayerAvatarButton, PlayerNameLevel } from '@/social/player/player-entry';
import { isRealId } from '@/social/player/player-id';
import type { TravelBattlePreviewPb, TravelEncounterPb } from '../messages';
import { eventText, revealMsOf } from '../travel-event';
import { TravelService } from '../travel-service';
import { travelStore } from '../travel-store';
import { TravelLootPanel } from './travel-gains';

const endReveal = () => travelStore.setRevealing(false);

/** Highlights the text gradually. The rest is already readable, but dimmer. */
const EventText = observer(function EventText({ text }: { text: string }) {
  const { lastEvent, revealing, revealNonce } = travelStore;
  return (
    <p className="leading-relaxed">
      {revealing ? (
        <TypewriterText
          key={revealNonce}
          text={text}
          durationMs={revealMsOf(lastEvent)}
          onDone={endReveal}
          restClassName="opacity-60"
        />
      ) : (
        text
      )}
    </p>
  );
});

interface PersonRowProps {
  portrait: ReactNode;
  name: ReactNode;
  facts?: ReactNode;
  action: ReactNode;
}

const PersonRow = ({ portrait, name, facts, action }: PersonRowProps) => (
  <div className="flex w-full items-center gap-3 text-start">
    <div className="w-14 shrink-0">{portrait}</div>
    <div className="flex min-w-0 flex-1 flex-col items-start gap-1 text-sm">
      {name}
      {facts}
    </div>
    {action}
  </div>
);

const NameLevel = ({ name, level }: { name?: string | null; level?: number | null }) => {
  const { t } = useTranslation();
  return (
    <span className="flex max-w-full flex-wrap items-baseline gap-x-1.5">
      <b className="max-w-full">
        <HyphenatedName text={name ?? ''} />
      </b>
      <span className="text-xs">{t.tpl.level(level ?? 1)}</span>
    </span>
  );
};

/**
 * Returns a portrait for a traveler who isn't a player. Uses only heroes of version 0, so that the portrait doesn't
 * change when the game gets new heroes.
 */
function travelerIcon(travelerId: string) {
  const heroes = resolve(PlayerConfig)
    .cfg.avatarIds.map((id) => resolve(HeroConfigService).cfg(id))
    .filter(({ version }) => version === 0);
  // The id can be empty, negative or a word.
  return heroes[Math.abs(Number(travelerId) || 0) % heroes.length]!.icon;
}

const EncounterCard = observer(function EncounterCard({ encounter }: { encounter: TravelEncounterPb }) {
  const { t } = useTranslation();
  const { travel } = t.ui;
  const { wavedEncounterIds, wavedBackEncounterIds, rolling, revealing } = travelStore;
  const playerId = encounter.playerId ?? '';
  const encounterId = encounter.encounterId ?? '';
  const waveStatus = wavedBackEncounterIds.has(encounterId)
    ? travel.wavedBack
    : wavedEncounterIds.has(encounterId) && travel.pendingWave;
  return (
    <PersonRow
      portrait={
        isRealId(playerId) ? (
          <PlayerAvatarButton playerId={playerId} className="w-14" />
        ) : (
          <AvatarTile icon={travelerIcon(playerId)} className="w-14" />
        )
      }
      name={
        isRealId(playerId) ? (
          <PlayerNameLevel id={playerId} />
        ) : (
          <NameLevel name={encounter.name} level={encounter.level} />
        )
      }
      facts={
        <span className="flex flex-wrap gap-x-3 text-xs">
          {!!encounter.combatPower && <CombatPowerBadge value={encounter.combatPower} />}
          {encounter.step != null && `${travel.step}: ${formatNumber(t, encounter.step)}`}
        </span>
      }
      action={
        waveStatus ? (
          <span className="text-sm opacity-70">{waveStatus}</span>
        ) : (
          <AsyncButton
            size="sm"
            disabled={rolling || revealing}
            onClick={() => TravelService.wave(encounterId)}
          >
            {travel.encounterWave}
          </AsyncButton>
        )
      }
    />
  );
});

const EnemyCard = observer(function EnemyCard({ enemy }: { enemy: TravelBattlePreviewPb }) {
  const { t } = useTranslation();
  const cfg = resolve(HeroConfigService).tryCfg(enemy.heroId);
  if (!cfg) return null;
  const level = enemy.level ?? 1;
  return (
    <PersonRow
      portrait={<HeroIconEntry hero={{ cfg }} showName={false} onClick={() => openHeroPreview(cfg.id)} />}
      name={<NameLevel name={HeroRules.getName(t, cfg.baseId)} level={level} />}
      facts={<CombatPowerBadge value={calcCombatPower(calcCfgAttrs(cfg, level, enemy.star ?? cfg.star))} />}
      action={
        <AsyncButton
          size="sm"
          disabled={travelStore.rolling || travelStore.revealing}
          onClick={() => TravelService.battle()}
        >
          {t.ui.word.challenge}
        </AsyncButton>
      }
    />
  );
});

export const EventSlot = observer(function EventSlot() {
  const { t } = useTranslation();
  const { lastEvent, lastEncounter, lastBattle, lastLootResults, rolling, revealing } = travelStore;
  const text = eventText(t, lastEvent);
  const loot = travelStore.hasLoot && lastLootResults;
  if (!text && !lastEncounter && !loot && !lastBattle) return null;
  return (
    <section
      data-testid="travel-event"
      className={`${PANEL_CLASS} flex w-full max-w-sm flex-col items-center gap-3 p-3 text-center`}
    >
      {text && <EventText text={text} />}
      {lastEncounter && <EncounterCard encounter={lastEncounter} />}
      {loot && (
        <TravelLootPanel gains={loot} disabled={rolling || revealing} onConfirm={TravelService.claimLoot} />
      )}
      {lastBattle && <EnemyCard enemy={lastBattle} />}
    </section>
  );
});
