/*
 * Presents rewards in a dialog with a ribbon as its title. There are two ways to open it: one
 * returns at once and passes a sound along, the other lets the caller wait until the dialog is
 * closed. Both do nothing if there are no gains, so callers needn't check first.
 */
import type { ComponentProps, ReactNode } from 'react';
import { SoundId } from '@/audio';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import {
  DIALOG_TEST_IDS,
  Dialog,
  DialogContent,
  DialogDescription,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { Icon } from '@/kit/icon';
import { openDialog, openDialogForResult } from '@/kit/open-dialog';
import { ScrollArea } from '@/kit/scroll-area';
import type { AssetEntry } from '../assets/asset-entry';
import { GainGrid } from './gain-grid';

interface RibbonProps {
  children: ReactNode;
  className?: string;
}

/**
 * Only the icon takes up space. The text lies over it with absolute positioning, so a long title
 * doesn't make the ribbon taller.
 */
export const RewardRibbon = ({ children, className }: RibbonProps) => (
  <div data-testid="reward-ribbon" className={mergeClassNames('relative w-full', className)}>
    <div data-testid="reward-ribbon-sprite">
      <Icon icon="ui-bg-ribbon" autoMirror={false} />
    </div>
    {/* The ends of the ribbon are lower than the part with the text. */}
    <div className="absolute inset-x-0 top-0 flex h-[74%] items-center justify-center px-[12%] text-center uppercase">
      {children}
    </div>
  </div>
);

/**
 * `className` styles the ribbon, while the other props go to the title inside it.
 */
export const RewardRibbonTitle = ({ children, className, ...props }: ComponentProps<typeof DialogTitle>) => (
  <RewardRibbon className={className}>
    <DialogTitle chrome={false} {...props}>
      {children}
    </DialogTitle>
  </RewardRibbon>
);

/** The rewards to show, for example an `AssetList` or a `ResultSummary`. */
export interface Gains {
  gain: readonly AssetEntry[];
  /**
   * Read by the functions that open the dialog. `RewardDialog` doesn't check it and would show an
   * empty grid.
   */
  empty: boolean;
}

interface RewardDialogProps {
  assets: Gains;
  /**
   * Default: the translated word for rewards.
   */
  title?: ReactNode;
  /** Shown above `assets`. */
  children?: ReactNode;
  dismiss?: Dismiss;
}

/**
 * Only the grid of gains scrolls; the ribbon and `children` stay in place above it.
 */
export function RewardDialog({ assets, title, children }: RewardDialogProps) {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent data-testid={DIALOG_TEST_IDS.rewards}>
        <DialogHeader className="mx-auto w-[88%]">
          <RewardRibbonTitle className="font-display text-xl text-white text-outline">
            {title ?? t.ui.word.rewards}
          </RewardRibbonTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        {children}
        <ScrollArea>
          <GainGrid gain={assets.gain} />
        </ScrollArea>
      </DialogContent>
    </Dialog>
  );
}

export function showRewardDialog(assets: Gains, title?: ReactNode) {
  // Returning before `openDialog` also keeps the sound from being requested when there is nothing
  // to show.
  if (assets.empty) return;
  openDialog(
    ({ dismiss }) => <RewardDialog assets={assets} title={title} dismiss={dismiss} />,
    SoundId.effRewards,
  );
}

/** Resolves when the player closes the dialog. */
export async function showRewardDialogAsync(assets: Gains, title?: ReactNode) {
  // The promise resolves immediately in this case, so a sequence that awaits the dialog simply
  // goes on.
  if (assets.empty) return;
  await openDialogForResult(({ dismiss }) => (
    <RewardDialog assets={assets} title={title} dismiss={dismiss} />
  ));
}
