/*
 * Renders a button in one of three shapes that opens the channel picker for a share target. The
 * picker's code is imported on a press and not with the page, so there can be a delay between the
 * press and the drawer. The shapes differ in looks and labels but use the same press handler.
 */
import { Share2 } from 'lucide-react';
import type { MouseEvent } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import type { ButtonProps } from '@/kit/button';
import { AsyncCircleButton } from '@/kit/circle-button';
import { isReachable } from '@/kit/use-dialog-focus';
import type { ShareTarget } from './share-target';

interface ShareButtonProps {
  target: ShareTarget;
  variant?: 'button' | 'icon' | 'circle';
  size?: 'default' | 'sm' | 'lg';
  className?: string;
}

/** Shares an asset or an invitation in the chat. */
export function ShareButton({ target, variant = 'button', size = 'sm', className }: ShareButtonProps) {
  const { share } = useTranslation().t.ui.word;
  const press = {
    className,
    // `currentTarget` is taken from the event before the `await`, because React clears it once the
    // handler has returned control.
    onClick: async ({ currentTarget }: MouseEvent<HTMLButtonElement>) => {
      const { openShareChannelDrawer } = await import('./share-channel-drawer');
      // Don't open if the player has left the page during the download.
      if (isReachable(currentTarget)) openShareChannelDrawer(target);
    },
  };
  if (variant === 'circle')
    return <AsyncCircleButton vectorIcon={Share2} size={size} aria-label={share} {...press} />;
  // The icon variant ignores `size` and shows no text, so `aria-label` has to name it.
  const icon: Partial<ButtonProps> = variant === 'icon' ? { size: 'icon', 'aria-label': share } : { size };
  return (
    <AsyncButton variant="outline" {...icon} {...press}>
      <Share2 aria-hidden className="size-4" />
      {variant === 'button' && share}
    </AsyncButton>
  );
}
