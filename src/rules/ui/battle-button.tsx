/*
 * Wraps `AsyncButton` in the battle style and puts the cost, or a swords icon if there is none,
 * before the label.
 */
import { AsyncButton, type AsyncButtonProps } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import type { AssetEntry } from '../assets/asset-entry';
import { AssetCostList } from './asset-cost';

interface BattleButtonProps extends AsyncButtonProps {
  cost?: readonly AssetEntry[];
  labelAlign?: 'inline' | 'center';
  showIcon?: boolean;
}

/**
 * The default of `bounce` reads `labelAlign`, so it must stay after it in this list.
 */
export function BattleButton({
  cost = [],
  labelAlign = 'inline',
  showIcon = true,
  bounce = labelAlign === 'inline',
  children,
  className,
  ...props
}: BattleButtonProps) {
  const icon = showIcon && !cost.length && (
    <Icon icon="icon-swords" className="size-4" data-testid="battle-button-icon" />
  );
  // In the centered layout, the icon is positioned absolutely and takes no room, so it doesn't
  // push the label aside. The padding at both ends leaves space for it.
  return (
    <AsyncButton bounce={bounce} className={mergeClassNames('btn-battle text-outline', className)} {...props}>
      {labelAlign === 'inline' ? (
        <>
          {icon}
          {cost.length > 0 && <AssetCostList assets={cost} />}
          {children}
        </>
      ) : (
        <span className="relative flex w-full items-center justify-center gap-1 px-6">
          {icon && <span className="absolute start-0">{icon}</span>}
          {cost.length > 0 && <AssetCostList assets={cost} />}
          {children}
        </span>
      )}
    </AsyncButton>
  );
}
