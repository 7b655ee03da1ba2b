import { observer } from 'mobx-react-lite';
import { type ComponentProps, useEffect, useState } from 'react';
import { mergeClassNames } from './class-names';
import { layerStack, useLayer } from './layer-stack';
import { useIsMobile } from './use-is-mobile';
import { useUiAnimation } from './use-ui-animation';

/** Darkens the screen behind a dialog or drawer. */
export function Overlay({ className, ...props }: ComponentProps<'div'>) {
  const animated = useUiAnimation();
  return (
    <div
      // While the overlay fades out, taps must reach the page below.
      className={mergeClassNames(
        'fixed inset-0 z-50 bg-black/80 data-[state=closed]:pointer-events-none!',
        animated && 'motion-fade',
        className,
      )}
      {...props}
    />
  );
}
Overlay.displayName = 'Overlay';

interface LightBeamEffectProps {
  animated?: boolean;
  flowCount?: number;
}

export function LightBeamEffect({ animated = true, flowCount }: LightBeamEffectProps) {
  const mobile = useIsMobile();
  const flows = animated ? (flowCount ?? (mobile ? 2 : 4)) : 0;
  return (
    <div aria-hidden className="light-beams">
      <div className="light-glow" />
      <div className="light-stage">
        <div className="light-rays" />
        {Array.from({ length: flows }, (_, index) => (
          <div key={index} className="light-flow" data-flow={index % 4} />
        ))}
      </div>
    </div>
  );
}

const LIGHT_DELAY_MS = 80;

function useDelayedLight(lit: boolean) {
  const [shown, setShown] = useState(false);
  useEffect(() => {
    if (!lit) return;
    const timer = setTimeout(() => setShown(true), LIGHT_DELAY_MS);
    return () => {
      clearTimeout(timer);
      setShown(false);
    };
  }, [lit]);
  return lit && shown;
}

interface OverlayCardProps extends ComponentProps<'div'> {
  backgroundImage?: string;
  layerZIndex?: number;
}

/** The dark layer behind a dialog or drawer. Only the topmost one shows beams of light. */
export const OverlayCard = observer(function OverlayCard({
  backgroundImage,
  layerZIndex = 50,
  className,
  ...props
}: OverlayCardProps) {
  const layer = useLayer(layerZIndex);
  const lit = useDelayedLight(useUiAnimation() && layerStack.isTop(layer));
  return (
    <Overlay className={mergeClassNames('bg-black/90 [animation-duration:100ms]', className)} {...props}>
      {lit && (
        <div
          data-testid="overlay-card-light"
          className="pointer-events-none absolute inset-0 overflow-hidden"
        >
          <LightBeamEffect />
        </div>
      )}
      {backgroundImage && (
        <div
          data-testid="overlay-card-inner"
          className="fixed inset-0 bg-cover bg-center bg-no-repeat opacity-5 [image-rendering:pixelated]"
          style={{ backgroundImage: `url("${backgroundImage}")` }}
        />
      )}
    </Overlay>
  );
});
OverlayCard.displayName = 'OverlayCard';
