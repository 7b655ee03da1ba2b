import { ChevronDown } from 'lucide-react';
import { type ReactNode, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { mergeClassNames } from '@/kit/class-names';
import { Separator } from '@/kit/separator';
import { VirtualGrid } from '@/kit/virtual-grid';
import type { AssetEntry } from '../assets/asset-entry';
import type { AssetList } from '../assets/asset-list';
import { AssetCell } from './asset-cell';
import { useGainTitle } from './gain-displays';

/** Lists with more rows than this render only the rows near the visible part. */
const VIRTUAL_FROM_ROWS = 50;

const Gains = ({ gain, className }: { gain: readonly AssetEntry[]; className: string }) => (
  <div className={mergeClassNames('-mx-1 overflow-y-auto px-1', className)}>
    <VirtualGrid
      centered
      items={gain}
      renderItem={(asset) => <AssetCell asset={asset} className="mx-auto" />}
      virtualizeAfterRows={VIRTUAL_FROM_ROWS}
    />
  </div>
);

interface GainListProps {
  assets: AssetList;
  className?: string;
  /** Lists with more gains than this are collapsed at first. Default: 0, so every list is collapsed. */
  collapseSize?: number;
  label?: ReactNode;
  /** On phones in landscape, makes the list as tall as possible. Set this if only a button follows the list. */
  tall?: boolean;
}

export function GainList({ assets: { gain }, className, collapseSize = 0, label, tall }: GainListProps) {
  const { t } = useTranslation();
  const title = useGainTitle(gain);
  const [open, setOpen] = useState(false);
  if (gain.length <= collapseSize) {
    return (
      <>
        <Separator>{title}</Separator>
        <Gains
          gain={gain}
          className={mergeClassNames(
            'max-h-[40dvh]',
            tall ? 'low:max-h-[max(5rem,calc(100dvh-16.5rem))]' : 'low:max-h-20',
          )}
        />
      </>
    );
  }
  return (
    <>
      <div className={mergeClassNames('flex justify-end', className)}>
        <Button variant="outline" size="sm" aria-expanded={open} onClick={() => setOpen(!open)}>
          {label ?? t.ui.item.possibleGain}
          <ChevronDown aria-hidden className={mergeClassNames('size-4', open && 'rotate-180')} />
        </Button>
      </div>
      {open && <Gains gain={gain} className="max-h-[25dvh]" />}
    </>
  );
}
