/*
 * Shows the player's standing in a season and the actions around it, for any arena that implements
 * `SeasonArena`. The numbers come from `arena.store` and the wording from `arena.texts`, so
 * nothing here depends on a certain arena. The dialogs for tickets and rank rewards get the same
 * `arena` object. The page decides through `openReplays` whether the player sees the actions that
 * need a joined season.
 */
import { Clapperboard, Plus } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { SkipBattleTeam } from '@/battle/skip-battle/skip-battle-option';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { AsyncButton } from '@/kit/async-button';
import { CircleButton } from '@/kit/circle-button';
import { Icon } from '@/kit/icon';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { AssetType, FeatureType, ShopType } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { FeatureLinkButton, StoreLinkButton } from '@/rules/ui/feature-links';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { metClass } from '@/rules/ui/met-class';
import { LabeledValue, ModeFooter } from '../../../mode-footer';
import { ARENA_TICKET } from '../../../shared-arena-settings';
import type { SeasonArena } from '../season-arena';
import { openArenaRankRewardsDialog, openArenaTicketBuyDialog } from './season-dialogs';

/**
 * The same key serves to look up both the icon and the number of tickets held.
 */
const TICKET = { type: AssetType.item, cfgId: ARENA_TICKET };

/**
 * The whole button opens the purchase dialog, not just the plus. The icon and the number don't say
 * what it does, so screen readers get the text for buying tickets.
 */
const TicketButton = observer(function TicketButton({ arena }: { arena: SeasonArena }) {
  const { t } = useTranslation();
  return (
    <AsyncButton
      variant="outline"
      data-testid="arena-tickets"
      onClick={() => openArenaTicketBuyDialog(arena)}
    >
      <Icon icon={AssetHelper.getAssetCfg(TICKET).icon} className="size-6" />
      <span className="tabular-nums">{formatNumber(t, AssetHelper.getHoldCount(TICKET))}</span>
      <ScreenReaderText>{arena.texts(t).buyTickets}</ScreenReaderText>
      <Plus aria-hidden className="size-4" />
    </AsyncButton>
  );
});

interface ArenaHeaderProps {
  arena: SeasonArena;
  /**
   * Differs between arenas if each should remember its own choice; the solo arena passes
   * 'arena-skip-battle'.
   */
  skipToggleId: string;
  skipToggleTeam: SkipBattleTeam;
  /** The main button, displayed last. */
  action?: ReactNode;
  /** Opens the list of recorded fights. Omit it if the player can't fight yet: this also hides the refresh button. */
  openReplays?: () => void;
}

export const ArenaHeader = observer(function ArenaHeader({
  arena,
  skipToggleId,
  skipToggleTeam,
  action,
  openReplays,
}: ArenaHeaderProps) {
  // Labels that are the same everywhere, such as the rank, come from `t.ui`. Those that an arena
  // can word differently, such as the score, come from `texts`.
  const { t } = useTranslation();
  const { season, word } = t.ui;
  const texts = arena.texts(t);
  // Reading the store during the render lets MobX render the header again when one of these values
  // changes.
  const { rank, score, freeTimesLeft, dailyFreeTimes } = arena.store;
  // A rank of 0 means no rank and appears as '-', while a score of 0 stays visible. With one of
  // two free fights left, the fraction gets 1 and 2, and `metClass` gets true until none is left.
  // The refresh button calls `forceSyncData`, because the regular check skips data that is only a
  // few minutes old.
  return (
    <ModeFooter
      data-testid="season-panel"
      endLabel={season.seasonTime}
      skip={{ id: skipToggleId, label: texts.skipBattle, team: skipToggleTeam }}
      status={
        <>
          <LabeledValue label={word.rank}>{rank || '-'}</LabeledValue>
          <LabeledValue label={texts.score}>{score}</LabeledValue>
        </>
      }
      links={
        <>
          <RewardsIconButton size="sm" onClick={() => openArenaRankRewardsDialog(arena)} />
          <FeatureLinkButton type={FeatureType.leaderBoard} tab={arena.leaderboard} size="sm" />
          <StoreLinkButton type={ShopType.arena} size="sm" />
        </>
      }
      actions={
        <>
          <LabeledValue label={texts.freeTimes}>
            <span data-testid="arena-free-times" className={metClass(freeTimesLeft > 0)}>
              {t.tpl.fraction(freeTimesLeft, dailyFreeTimes)}
            </span>
          </LabeledValue>
          <TicketButton arena={arena} />
          {openReplays && (
            <>
              <AsyncButton
                variant="outline"
                data-testid="arena-refresh"
                onClick={() => arena.store.forceSyncData()}
              >
                {word.refresh}
              </AsyncButton>
              <CircleButton
                size="sm"
                vectorIcon={Clapperboard}
                aria-label={texts.replays}
                data-testid="arena-replays-button"
                onClick={openReplays}
              />
            </>
          )}
          {action}
        </>
      }
    />
  );
});
