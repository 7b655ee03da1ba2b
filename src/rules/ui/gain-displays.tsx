/*
 * Shows the rewards of commands in a dialog, in a popover or in a table by rank. All three turn
 * the commands into asset entries with `AssetList` and draw these as `AssetCell`s. The dialog
 * keeps the entries separate, while the popover and the table merge them. `RewardsIconButton`
 * opens the dialog unless it has its own click handler.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncCircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { PanelPopoverContent, Popover, PopoverTrigger } from '@/kit/popover';
import { ScrollArea } from '@/kit/scroll-area';
import { VirtualGrid } from '@/kit/virtual-grid';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetList } from '../assets/asset-list';
import type { Cmd } from '../commands/cmd';
import { AssetCell } from './asset-cell';

/**
 * A single entry with a chance is enough for the "possible" title. The check is for null and
 * undefined, so a chance of 0 counts as well.
 */
export function useGainTitle(gains: readonly AssetEntry[]) {
  const { t } = useTranslation();
  return gains.some(({ prob }) => prob != null) ? t.ui.item.possibleGain : t.ui.item.gain;
}

function ItemGainDialog({ cmds }: { cmds: readonly Cmd[] }) {
  // Don't merge the gains, because they can be alternatives: "10 or 20 gold" would become "30 gold".
  const { gain } = new AssetList(cmds);
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{useGainTitle(gain)}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          <VirtualGrid
            autoResize
            items={gain}
            renderItem={(asset) => <AssetCell asset={asset} className="mx-auto" />}
          />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

export const openItemGainDialog = (cmds: readonly Cmd[]) => openDialog(() => <ItemGainDialog cmds={cmds} />);

interface RewardsIconButtonProps {
  gain?: readonly Cmd[] | null;
  onClick?: () => unknown;
  size?: 'default' | 'lg' | 'sm';
  className?: string;
}

/**
 * A given `onClick` replaces the dialog, and `gain` is then not used. Without a handler, a missing
 * `gain` makes the click do nothing, but an empty list still opens the dialog, because an empty
 * array is truthy.
 */
export const RewardsIconButton = ({ gain, onClick, ...props }: RewardsIconButtonProps) => (
  <AsyncCircleButton
    packedIcon="icon-rewards"
    aria-label={useTranslation().t.ui.word.rewards}
    onClick={() => (onClick ? onClick() : gain && openItemGainDialog(gain))}
    {...props}
  />
);

/**
 * The popover is only as wide as it needs to be: 3 gains get 3 columns, while 8 gains get 5
 * columns and a second row.
 */
const MAX_COLUMNS = 5;

interface GainPopoverProps {
  cmds: readonly Cmd[];
  /** The element that opens the popover. */
  children: ReactNode;
  side?: 'top' | 'bottom' | 'left' | 'right';
  align?: 'start' | 'center' | 'end';
  className?: string;
}

export function GainPopover({ cmds, children, side = 'top', align, className }: GainPopoverProps) {
  // Merges the gains, unlike `ItemGainDialog`. The commands should therefore be rewards that are
  // given together, not alternatives.
  const { gain } = new AssetList(cmds, true);
  return (
    <Popover>
      <PopoverTrigger asChild>{children}</PopoverTrigger>
      <PanelPopoverContent
        side={side}
        align={align}
        className={mergeClassNames('grid max-h-56 w-max gap-2 overflow-y-auto p-3', className)}
        style={{ gridTemplateColumns: `repeat(${Math.min(gain.length, MAX_COLUMNS)}, 3.5rem)` }}
      >
        {gain.map((asset, index) => (
          <AssetCell key={index} asset={asset} />
        ))}
      </PanelPopoverContent>
    </Popover>
  );
}

/**
 * A row doesn't store its last rank, which follows from the next row. Rows must therefore be
 * sorted by ascending rank. Ranks must also be unique, because the table uses them as keys.
 */
interface RankReward {
  /** The first rank that gets this reward. */
  rank: number;
  gain: readonly Cmd[];
}

/** Returns the ranks of a row, such as "4-10". The last row is "21+", or "21" if `exactLastRank` is true. */
export function rankRange(cfgs: readonly RankReward[], index: number, exactLastRank = false) {
  // `index` must be that of an existing row, because a missing one can't be destructured.
  const { rank } = cfgs[index]!;
  const next = cfgs[index + 1];
  // No next row limits the last one, so the data can't tell whether it is open-ended. The caller
  // decides.
  if (!next) return exactLastRank ? String(rank) : `${rank}+`;
  // A row ends one rank before the next begins. For 4 followed by 11, 10 is greater than 4 and
  // gives "4-10". For 3 followed by 4, 3 isn't greater than 3, so the row is just "3".
  return next.rank - 1 > rank ? `${rank}-${next.rank - 1}` : String(rank);
}

interface RankRewardTableProps {
  cfgs: readonly RankReward[];
  iconClassName?: string;
  /**
   * Set this if the last row stands for one rank only, so that it reads "21" and not "21+".
   */
  exactLastRank?: boolean;
}

/**
 * The rank cells are always left-to-right, so that "4-10" and "21+" keep their order in
 * right-to-left languages. The gains of each row are merged, as in `GainPopover`.
 */
export const RankRewardTable = ({
  cfgs,
  iconClassName = 'max-w-12',
  exactLastRank,
}: RankRewardTableProps) => (
  <table className="w-full border-separate border-spacing-4">
    <tbody>
      {cfgs.map(({ rank, gain }, index) => (
        <tr key={rank}>
          <td dir="ltr" className="w-px text-center text-lg font-semibold whitespace-nowrap text-gold">
            {rankRange(cfgs, index, exactLastRank)}
          </td>
          <td>
            <div className="flex flex-wrap justify-center gap-2">
              {new AssetList(gain, true).gain.map((asset, column) => (
                <AssetCell key={column} asset={asset} className={iconClassName} />
              ))}
            </div>
          </td>
        </tr>
      ))}
    </tbody>
  </table>
);
