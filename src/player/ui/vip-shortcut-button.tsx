/*
 * Round button that opens the VIP tab of the settings; it has the role of a link because a tap
 * navigates.
 */
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { CircleButton, type CircleButtonOptions } from '@/kit/circle-button';

export const VipShortcutButton = (props: Pick<CircleButtonOptions, 'size'> & { className?: string }) => (
  <CircleButton
    role="link"
    packedIcon="icon-vip"
    aria-label="VIP"
    onClick={() => navigateTo(ROUTES.TABS_SETTINGS, { tab: 'vip' })}
    {...props}
  />
);
