import { Clapperboard, Plus } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { SkipBattleToggle } from '@/battle/skip-battle/skip-battle-toggle';
import type { SkipBattleSide } from '@/battle/skip-battle/skip-battle-option';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { CircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { CountdownChip } from '@/kit/countdown-chip';
import { Icon } from '@/kit/icon';
import { Spoken } from '@/kit/spoken';
import { AssetType, FeatureType, ShopType } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { FeatureLinkButton, StoreLinkButton } from '@/rules/ui/feature-links';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { metClass } from '@/rules/ui/met-class';
import { Calendar } from '@/core/calendar';
import { ARENA_TICKET } from '../../../arena-terms';
import type { SeasonArena } from '../season-arena';
import { openArenaRankRewardsDialog, openArenaTicketBuyDialog } from './season-dialogs';

const TICKET = { type: AssetType.item, cfgId: ARENA_TICKET };

/** The tickets held, and the way to more. */
const TicketButton = observer(function TicketButton({ arena }: { arena: SeasonArena }) {
  const { t } = useTranslation();
  return (
    <AsyncButton
      variant="outline"
      data-testid="arena-tickets"
      onClick={() => openArenaTicketBuyDialog(arena)}
    >
      <Icon icon={AssetHelper.getAssetCfg(TICKET).icon} className="size-6" />
      <span className="tabular-nums">{AssetHelper.getHoldCount(TICKET)}</span>
      <Spoken>{arena.texts(t).buyTickets}</Spoken>
      <Plus aria-hidden className="size-4" />
    </AsyncButton>
  );
});

/** On low screens the rows flow into one another. */
const ROW_CLASS = 'flex flex-wrap items-center gap-x-3 gap-y-2 low:contents';

const Value = ({ label, children }: { label: string; children: ReactNode }) => (
  <span className="flex items-baseline gap-1.5 text-sm text-outline">
    <span className="text-foreground/80">{label}</span>
    <span className="font-semibold tabular-nums">{children}</span>
  </span>
);

interface ArenaHeaderProps {
  arena: SeasonArena;
  skipId: string;
  skipSide: SkipBattleSide;
  /** Before the rest. */
  children?: ReactNode;
  /** Beside the tickets. */
  action?: ReactNode;
  /** For those who fight in the season: there is something to refresh and to look back on. */
  openReplays?: () => void;
}

/** Where the player stands in the season, and what the arena has to offer besides fights. */
export const ArenaHeader = observer(function ArenaHeader({
  arena,
  skipId,
  skipSide,
  children,
  action,
  openReplays,
}: ArenaHeaderProps) {
  const { t } = useTranslation();
  const { season, word } = t.ui;
  const texts = arena.texts(t);
  const [seasonEnd] = useState(() => Calendar.endOfWeek(Date.now()));
  const { rank, score, freeTimesLeft, dailyFreeTimes } = arena.store;
  return (
    <div
      data-testid="season-panel"
      className="flex flex-col gap-2 px-3 low:w-96 low:flex-row low:flex-wrap low:items-center low:justify-end low:gap-x-3"
    >
      {children}
      <div className={ROW_CLASS}>
        <CountdownChip endAt={seasonEnd} label={season.seasonTime} />
        <SkipBattleToggle id={skipId} label={texts.skipBattle} side={skipSide} className="ms-auto low:ms-0" />
      </div>
      <div className={ROW_CLASS}>
        <span className="flex gap-4">
          <Value label={word.rank}>{rank || '-'}</Value>
          <Value label={texts.score}>{score}</Value>
        </span>
        <span className="ms-auto flex gap-2 low:ms-0">
          <RewardsIconButton size="sm" onClick={() => openArenaRankRewardsDialog(arena)} />
          <FeatureLinkButton type={FeatureType.leaderBoard} tab={arena.leaderboard} size="sm" />
          <StoreLinkButton type={ShopType.arena} size="sm" />
        </span>
      </div>
      <div className={mergeClassNames(ROW_CLASS, 'justify-end')}>
        <Value label={texts.freeTimes}>
          <span data-testid="arena-free-times" className={metClass(freeTimesLeft > 0)}>
            {t.tpl.fraction(freeTimesLeft, dailyFreeTimes)}
          </span>
        </Value>
        <TicketButton arena={arena} />
        {action}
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
      </div>
    </div>
  );
});
