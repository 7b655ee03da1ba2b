/*
 * Shows one opponent of the solo arena with a button that starts the fight. Players and mob groups
 * both become a `PlayerView`, so most of the layout doesn't need to tell them apart. A click
 * passes `beginFight` the attack lineup type, the challenge request and a check that closes the
 * lineup editor if the opponent is no longer available. The challenge sends only the index, so
 * without this check the player could fight somebody else at the same place.
 */
import { observer } from 'mobx-react-lite';
import { beginFight } from '@/hero-screens/lineup-edit/begin-fight';
import { CombatPowerBadge } from '@/hero/ui/attr-list';
import { useTranslation } from '@/i18n-shared';
import { Section, SectionBody, SectionContent } from '@/kit/section';
import { LineupType } from '@/proto-enums';
import { OnlineStatus, PlayerLevel } from '@/social/player/player-badges';
import { PlayerNameLevel, AvatarRow } from '@/social/player/player-entry';
import { ArenaService } from '../arena-service';
import { type ArenaTarget, arenaStore } from '../arena-store';
import { NpcOpponent } from '../npc-opponent';
import { SeasonChallengeButton } from '../season/screens/season-challenge-button';
import { OpponentAvatar } from './opponent-avatar';

/** Shows only the dot of the online status if there is no space for the text. */
const SHRINK_TO_DOT = 'h-4 min-w-2 shrink flex-wrap overflow-hidden *:first:my-1';

/** Without a `playerId`, the opponent is an NPC that looks like a player. */
export const ArenaOpponentEntry = observer(function ArenaOpponentEntry({
  opponent: { index, playerId, mobId, score },
}: {
  /**
   * Its fields are copied when the entry renders, so `isUnavailable` compares the opponent that
   * the player clicked with the current content of the store.
   */
  opponent: ArenaTarget;
}) {
  const { t } = useTranslation();
  // The name of a mob group comes from the language's own word lists, so it changes with the
  // language but not between renders.
  const view = NpcOpponent.getPlayerOrMob(t, playerId, mobId);
  /** The season can end, and a reload can replace the opponents while the player edits the lineup. */
  const isUnavailable = () =>
    !arenaStore.seasonId ||
    !arenaStore.roles.some(
      (role) => role.index === index && role.playerId === playerId && role.mobId === mobId,
    );
  // A value of 0 hides its badge, e.g. while a player is still loading. An unknown mob group has a
  // combat power of 0 but still shows an online status, because its connection time is invented
  // too.
  return (
    <Section data-testid="arena-opponent">
      <SectionBody>
        <SectionContent className="flex py-3">
          <AvatarRow
            avatar={<OpponentAvatar playerId={playerId} avatarId={view.avatarId} />}
            name={
              <>
                {playerId ? (
                  <PlayerNameLevel id={playerId} />
                ) : (
                  <span className="inline-flex min-w-0 items-baseline gap-1.5">
                    <bdi className="truncate font-semibold">{view.name}</bdi>
                    <PlayerLevel level={view.level} />
                  </span>
                )}
                <span className="ms-auto shrink-0 text-xs text-muted-foreground">
                  {t.ui.arena.score} <b className="text-sm text-foreground tabular-nums">{score}</b>
                </span>
              </>
            }
          >
            <span className="flex w-full items-center gap-2">
              {view.combatPower > 0 && <CombatPowerBadge value={view.combatPower} />}
              {view.connectedAt > 0 && <OnlineStatus player={view} className={SHRINK_TO_DOT} />}
              <span className="ms-auto">
                <SeasonChallengeButton
                  store={arenaStore}
                  opponent={view.name}
                  data-testid="arena-challenge"
                  onClick={() =>
                    beginFight(
                      LineupType.attack,
                      (skip) => ArenaService.challenge(index, skip),
                      isUnavailable,
                    )
                  }
                />
              </span>
            </span>
          </AvatarRow>
        </SectionContent>
      </SectionBody>
    </Section>
  );
});
