import { type ReactNode, useMemo, useRef } from 'react';
import { type BeamLink, AnimatedBeamLinks, beamEndProps } from './animated-beam';
import { mergeClassNames } from './class-names';

interface CostGainLayoutProps {
  cost: readonly ReactNode[];
  gain: readonly ReactNode[];
  /** Shown between costs and gains, in the middle of the beams that connect them. */
  center?: ReactNode;
  vertical?: boolean;
  className?: string;
}

function linksOf(costs: number, gains: number, hasCenter: boolean, vertical: boolean): BeamLink[] {
  const names = (side: string, count: number) =>
    Array.from({ length: count }, (_, index) => `${side}-${index}`);
  // In a vertical layout, the costs are in a row above the center. Beams from the right half of the row run to the
  // left, so they need `reverse`.
  const from = names('cost', costs).map((name, index) => ({ name, reverse: vertical && index >= costs / 2 }));
  const to = names('gain', gains);
  if (!hasCenter)
    return from.flatMap(({ name, reverse }) => to.map((end) => ({ from: name, to: end, reverse })));
  return [
    ...from.map(({ name, reverse }) => ({ from: name, to: 'center', reverse })),
    ...to.map((end, index) => ({ from: 'center', to: end, reverse: vertical && index < gains / 2 })),
  ];
}

/** Shows costs and gains, connected by beams of light. */
export function CostGainLayout({ cost, gain, center, vertical = false, className }: CostGainLayoutProps) {
  const box = useRef<HTMLDivElement>(null);
  const hasCenter = !!center;
  const links = useMemo(
    () => linksOf(cost.length, gain.length, hasCenter, vertical),
    [cost.length, gain.length, hasCenter, vertical],
  );

  const side = (name: string, cells: readonly ReactNode[]) => (
    <div
      className={
        vertical ? 'flex justify-around gap-4' : 'flex flex-col items-center justify-center gap-4 low:gap-1'
      }
    >
      {cells.map((cell, index) => (
        <div key={index} {...beamEndProps(`${name}-${index}`)}>
          {cell}
        </div>
      ))}
    </div>
  );

  return (
    <div ref={box} className={mergeClassNames('relative flex w-full justify-center', className)}>
      <AnimatedBeamLinks container={box} links={links} />
      <div
        className={mergeClassNames(
          'relative flex w-full max-w-lg',
          vertical ? 'h-60 flex-col justify-between' : 'items-center justify-around',
        )}
      >
        {side('cost', cost)}
        {hasCenter && (
          <div className="self-center" {...beamEndProps('center')}>
            {center}
          </div>
        )}
        {side('gain', gain)}
      </div>
    </div>
  );
}
