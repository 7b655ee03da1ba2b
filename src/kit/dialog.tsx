import { X } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { Dialog as Primitive } from 'radix-ui';
import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from './circle-button';
import { mergeClassNames } from './class-names';
import { splitDialogChildren } from './dialog-children';
import { useIsClosing, useDismiss } from './dialog-manager';
import { OverlayCard } from './overlay';
import { PANEL_CLASS, STACKED_CONTENT_SPACING_CLASS } from './panel-styles';
import { ScreenCorner } from './screen-corner';
import { useDialogFocus } from './use-dialog-focus';
import { useModalEntry } from './use-modal-entry';
import { useOutsidePress } from './use-outside-press';
import { SCROLL_CONTAINER } from './use-scroll-container';
import { useUiAnimation } from './use-ui-animation';

export * from './dialog-parts';

export const DIALOG_TEST_IDS = {
  close: 'dialog-close',
  confirm: 'dialog-confirm',
  rewards: 'rewards-dialog',
} as const;

interface DialogRootProps extends Omit<ComponentProps<typeof Primitive.Root>, 'open' | 'onOpenChange'> {
  /** Closes the dialog when the page changes. Default: true. */
  checkLocation?: boolean;
  /** Whether a tap outside or the Escape key closes the dialog. Default: true. */
  dismissible?: boolean;
}

/** The outermost component of a dialog that `openDialog` opens. */
export const Dialog = observer(function Dialog({
  checkLocation = true,
  dismissible = true,
  children,
  ...props
}: DialogRootProps) {
  const { open, onOpenChange } = useModalEntry({ checkLocation });
  return (
    <Primitive.Root {...props} open={open} onOpenChange={dismissible ? onOpenChange : undefined}>
      {children}
    </Primitive.Root>
  );
});

export const DialogOverlay = (props: ComponentProps<typeof OverlayCard>) => (
  <Primitive.Overlay asChild>
    <OverlayCard {...props} />
  </Primitive.Overlay>
);

/** Dialog content without a panel, for a custom layout. */
export function CustomDialogContent(props: ComponentProps<typeof Primitive.Content>) {
  const focusHandlers = useDialogFocus(props);
  return <Primitive.Content aria-describedby={undefined} {...props} {...focusHandlers} />;
}

interface DialogContentProps extends ComponentProps<typeof Primitive.Content> {
  hideCloseButton?: boolean;
  /** Shown in the top right corner of the screen (in Arabic: top left), for example the player's gold. */
  overlayEnd?: ReactNode;
}

export function DialogContent({
  children,
  className,
  hideCloseButton = false,
  overlayEnd,
  ...props
}: DialogContentProps) {
  const animated = useUiAnimation();
  const closing = useIsClosing();
  const { mountedRef, shouldClose } = useOutsidePress();
  const { panelChildren, tabsChildren, footerChildren, hasTabs, hasFooter } = splitDialogChildren(children);
  return (
    <Primitive.Portal>
      <DialogOverlay />
      <CustomDialogContent
        {...props}
        className={mergeClassNames(
          'pointer-events-none fixed inset-0 z-50 outline-none',
          animated && 'motion-pop',
        )}
        // The dialog covers everything except toasts, and a tap on a toast must not close the dialog.
        onInteractOutside={(event) => event.preventDefault()}
      >
        {overlayEnd && <ScreenCorner data-testid="dialog-overlay-end">{overlayEnd}</ScreenCorner>}
        <div
          {...SCROLL_CONTAINER}
          tabIndex={-1}
          // With the scroll padding, the close button never covers the focused control.
          className="absolute inset-0 scroll-pb-[calc(5.5rem+var(--safe-bottom))] overflow-y-auto overscroll-y-contain low:scroll-pb-0"
        >
          <div className="relative flex min-h-full flex-col pt-[max(2.5rem,var(--safe-top))] pb-[calc(6.25rem+var(--safe-bottom))] low:pt-[max(1.75rem,var(--safe-top))] low:pb-[calc(1.75rem+var(--safe-bottom))]">
            {/* The dark area around the panel. It is inside the scrolling element, so players can scroll from there,
                too. */}
            <Primitive.Close asChild>
              <div
                ref={mountedRef}
                className="absolute inset-0"
                onClick={(event) => {
                  if (!shouldClose(event)) event.preventDefault();
                }}
              />
            </Primitive.Close>
            <div
              className={mergeClassNames(
                'relative mx-auto my-auto w-[calc(100%-2rem)] min-[640px]:max-w-lg low:max-w-[min(32rem,calc(100%-9rem))]',
                hasTabs && 'pb-4',
              )}
            >
              <div
                inert={closing}
                className={mergeClassNames(
                  PANEL_CLASS,
                  'panel-frame px-4 pt-0 pb-4',
                  STACKED_CONTENT_SPACING_CLASS,
                  !hasTabs && 'has-[>.dialog-footer]:pb-10',
                  className,
                )}
              >
                {panelChildren}
              </div>
              {hasTabs && (
                <div
                  data-testid="dialog-bottom"
                  inert={closing}
                  className="relative z-10 -mt-1 flex items-start justify-between"
                >
                  {tabsChildren}
                  {hasFooter && (
                    <div className="dialog-footer flex items-center gap-4 pe-4">{footerChildren}</div>
                  )}
                </div>
              )}
            </div>
          </div>
        </div>
        <DialogCloseRow hidden={hideCloseButton} />
      </CustomDialogContent>
    </Primitive.Portal>
  );
}
DialogContent.displayName = 'DialogContentInner';

/** The close button: below the panel or, on low screens, beside it. */
export function DialogCloseRow({ hidden }: { hidden: boolean }) {
  const { t } = useTranslation();
  const { dismiss } = useDismiss();
  return (
    <div
      className={mergeClassNames(
        'absolute inset-x-0 bottom-[calc(2rem+var(--safe-bottom))] mx-auto size-12 low:start-auto low:end-[max(0.75rem,calc(50%-20.5rem))] low:bottom-[calc(0.75rem+var(--safe-bottom))]',
        hidden && 'invisible',
      )}
    >
      {!hidden && (
        // A `Primitive.Close` would do nothing while a dialog above this one is still closing.
        <CircleButton
          size="lg"
          vectorIcon={X}
          aria-label={t.ui.word.close}
          data-testid={DIALOG_TEST_IDS.close}
          data-close-button=""
          onClick={() => dismiss(null)}
        />
      )}
    </div>
  );
}
