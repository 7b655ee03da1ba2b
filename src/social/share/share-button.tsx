import { Share2 } from 'lucide-react';
import { useTranslation } from '@/i18n-shared';
import { Button, type ButtonProps } from '@/kit/button';
import { CircleButton } from '@/kit/circle-button';
import type { ShareType } from '@/proto-enums';

/** What is shown to others: a record of the player's, or a configured thing. */
export interface ShareTarget {
  type: ShareType;
  refId?: string;
  cfgId?: number;
}

let openShare: ((target: ShareTarget) => unknown) | undefined;

/** The chat enters here what asks for the channel; until then there is nothing to share with. */
export const registerShareDrawer = (open: (target: ShareTarget) => unknown) => {
  openShare = open;
};

interface ShareButtonProps {
  target: ShareTarget;
  variant?: 'button' | 'icon' | 'circle';
  size?: 'default' | 'sm' | 'lg';
  className?: string;
}

export function ShareButton({ target, variant = 'button', size = 'sm', className }: ShareButtonProps) {
  const { share } = useTranslation().t.ui.word;
  if (!openShare) return null;
  const press = { className, onClick: () => openShare?.(target) };
  if (variant === 'circle')
    return <CircleButton vectorIcon={Share2} size={size} aria-label={share} {...press} />;
  const icon: Partial<ButtonProps> = variant === 'icon' ? { size: 'icon', 'aria-label': share } : { size };
  return (
    <Button variant="outline" {...icon} {...press}>
      <Share2 aria-hidden className="size-4" />
      {variant === 'button' && share}
    </Button>
  );
}
