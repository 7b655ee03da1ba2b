/*
 * Draws round link buttons that open the page of a feature, with a dot for things that need
 * attention. `FeatureLinkButton` takes the route and icon from `FeatureTable`. `StoreLinkButton`
 * uses it with the shop type as the tab, or switches to `ShopRouteButton` if a route is given.
 */
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { navigateTo } from '@/core/navigation';
import { useTranslation } from '@/i18n-shared';
import { CircleButton, type CircleButtonOptions } from '@/kit/circle-button';
import { FeatureType, type ShopType } from '@/proto-enums';
import { FeatureGate } from '../features/feature-gate';
import { FeatureTable } from '../features/feature-table';

interface LinkProps extends Pick<CircleButtonOptions, 'label' | 'size'> {
  attention?: boolean;
  className?: string;
}

interface FeatureLinkButtonProps extends LinkProps {
  type: FeatureType;
  /**
   * Sent along with the route. It is undefined if the link doesn't ask for a tab.
   */
  tab?: string | number;
}

/**
 * `attention` is taken out of the props because it belongs to the dot. The rest is spread last, so
 * it wins over the values set here.
 */
export function FeatureLinkButton({ type, tab, attention, ...props }: FeatureLinkButtonProps) {
  const { t } = useTranslation();
  const { route, icon } = resolve(FeatureTable).cfg(type);
  return (
    <CircleButton
      role="link"
      packedIcon={icon}
      aria-label={FeatureGate.getName(t, type)}
      onClick={() => navigateTo(route, { tab })}
      {...props}
    >
      <AttentionDot value={attention} />
    </CircleButton>
  );
}

/** Opens a shop: a tab of the shop page (`type`) or another page (`route`). */
export const StoreLinkButton = ({
  type,
  route,
  ...props
}: LinkProps & ({ type: ShopType; route?: undefined } | { type?: undefined; route: string })) =>
  route ? (
    <ShopRouteButton route={route} {...props} />
  ) : (
    <FeatureLinkButton type={FeatureType.store} tab={type} {...props} />
  );

/**
 * Looks and is announced like the regular shop button, because the icon and name come from the
 * store feature. Only the destination differs, and no tab is sent.
 */
function ShopRouteButton({ route, attention, ...props }: LinkProps & { route: string }) {
  const { t } = useTranslation();
  return (
    <CircleButton
      role="link"
      packedIcon={resolve(FeatureTable).cfg(FeatureType.store).icon}
      aria-label={FeatureGate.getName(t, FeatureType.store)}
      onClick={() => navigateTo(route)}
      {...props}
    >
      <AttentionDot value={attention} />
    </CircleButton>
  );
}
