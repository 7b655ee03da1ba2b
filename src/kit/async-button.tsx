import { type MouseEvent, type ReactNode, useEffect, useRef, useState } from 'react';
import { logger } from '@/core/logger';
import { nextFrame } from '@/core/timing';
import { Button, type ButtonProps } from './button';
import { arrangeButtonChildren, splitButtonOverlays } from './button-overlays';
import { mergeClassNames } from './class-names';
import { LoadingOverlay } from './loading-overlay';
import { recoverMissingCode } from './missing-code';
import { restoreFocus } from './use-dialog-focus';

export interface AsyncButtonProps extends Omit<ButtonProps, 'onClick' | 'wrapContent'> {
  /** While a returned promise is pending, the button shows a spinner and ignores taps. */
  onClick?: (event: MouseEvent<HTMLButtonElement>) => unknown;
  /** Shows a spinner and ignores taps. */
  loading?: boolean;
}

/**
 * Ignores further clicks while the promise of `onClick` is pending. Errors are only logged, because services already
 * show them.
 */
function usePendingPress(onClick: AsyncButtonProps['onClick'], disabled?: boolean) {
  const [pending, setPending] = useState(false);
  /**
   * Whether `onClick` has returned a promise. If so, a double tap counts only once, even if the promise settles between
   * the two taps.
   */
  const [isAsync, setIsAsync] = useState(false);
  const inFlight = useRef(false);
  const button = useRef<HTMLButtonElement>(null);
  const mounted = useRef(false);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);

  useEffect(() => {
    if (!pending && button.current) restoreFocus(button.current);
  }, [pending]);

  async function press(event: MouseEvent<HTMLButtonElement>) {
    if (!onClick || disabled || inFlight.current) return;
    button.current = event.currentTarget;
    try {
      const result = onClick(event);
      if (!(result instanceof Promise)) return;
      // Set this before `await`, so that an immediate second tap is ignored.
      inFlight.current = true;
      setPending(true);
      setIsAsync(true);
      await result;
    } catch (error) {
      logger.error('AsyncButton Error:', error);
      await recoverMissingCode(error);
    }
    if (!inFlight.current) return;
    await nextFrame();
    inFlight.current = false;
    if (mounted.current) setPending(false);
  }
  return { isAsync, pending, press };
}

export function AsyncButton({
  onClick,
  disabled,
  loading = false,
  className,
  children,
  ...props
}: AsyncButtonProps) {
  const { isAsync, pending, press } = usePendingPress(onClick, disabled || loading);
  const busy = loading || pending;

  const layOut = (inner: ReactNode) => {
    const { content, overlays } = splitButtonOverlays(inner);
    return (
      <>
        <span className="btn-content">{content}</span>
        {overlays}
        <LoadingOverlay loading={busy} className="p-1 text-white" />
      </>
    );
  };

  return (
    <Button
      data-fast-taps={isAsync ? 'once' : undefined}
      {...props}
      wrapContent={false}
      disabled={disabled || busy}
      aria-busy={busy || undefined}
      className={mergeClassNames('gap-1 active:scale-90', busy && 'btn-busy pointer-events-none', className)}
      onClick={press}
    >
      {arrangeButtonChildren(children, !!props.asChild, layOut)}
    </Button>
  );
}
AsyncButton.displayName = 'AsyncButton';

export const PrimaryButton = ({ bounce = false, className, ...props }: Omit<AsyncButtonProps, 'variant'>) => (
  <AsyncButton {...props} bounce={bounce} className={mergeClassNames('btn-amber', className)} />
);
