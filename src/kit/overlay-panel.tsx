import { X } from 'lucide-react';
import { DismissableLayer, FocusScope } from 'radix-ui/internal';
import type { ComponentProps, MouseEvent, ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { useTranslation } from '@/i18n-shared';
import { BackButtonPriority, useBackButtonClose } from './back-button';
import { CircleButton } from './circle-button';
import { mergeClassNames } from './class-names';
import { OverlayCard } from './overlay';
import { useDialogFocus } from './use-dialog-focus';
import { SCROLL_CONTAINER } from './use-scroll-container';

interface OverlayPanelProps {
  onClose: () => void;
  title?: ReactNode;
  titleId?: string;
  backgroundImage?: string;
  className?: string;
  children?: ReactNode;
}

/** A panel that covers the whole screen, including dialogs. `onClose` must remove it. */
export const OverlayPanel = (props: OverlayPanelProps) =>
  createPortal(<OverlayPanelContent {...props} />, document.body);
OverlayPanel.displayName = 'OverlayPanel';

export function OverlayPanelContent({
  onClose,
  title,
  titleId = 'overlay-panel-title',
  backgroundImage,
  className,
  children,
}: OverlayPanelProps) {
  const { t } = useTranslation();
  const focusHandlers = useDialogFocus();
  useBackButtonClose({ enabled: true, onClose, priority: BackButtonPriority.nested });

  const close = (event: MouseEvent) => {
    event.stopPropagation();
    onClose();
  };
  return (
    <FocusScope.Root
      asChild
      trapped
      loop
      onMountAutoFocus={focusHandlers.onOpenAutoFocus}
      onUnmountAutoFocus={focusHandlers.onCloseAutoFocus}
    >
      <DismissableLayer.Root
        disableOutsidePointerEvents
        onEscapeKeyDown={onClose}
        data-testid="overlay-panel"
        className="fixed inset-0 isolate z-100 outline-none"
      >
        <OverlayCard
          backgroundImage={backgroundImage}
          layerZIndex={100}
          className="pointer-events-none z-0"
        />
        <div
          {...SCROLL_CONTAINER}
          tabIndex={-1}
          className="absolute inset-0 z-10 flex scroll-pb-[calc(5.5rem+var(--safe-bottom))] overflow-y-auto overscroll-y-contain low:scroll-pb-0 pt-[calc(2rem+var(--safe-top))] pb-[calc(7rem+var(--safe-bottom))] low:pt-(--safe-top) low:pb-(--safe-bottom)"
        >
          <div
            role="dialog"
            aria-modal
            aria-labelledby={title ? titleId : undefined}
            className={mergeClassNames(
              'm-auto w-full max-w-page px-4 py-8 low:max-w-[min(32rem,calc(100%-9rem))] text-center text-[#f9e8db]',
              className,
            )}
          >
            {title && (
              <h2 id={titleId} className="mb-4 font-display text-2xl leading-tight">
                {title}
              </h2>
            )}
            {children}
          </div>
        </div>
        {/* On low screens, the close button is beside the text, as in dialogs. */}
        <div className="pointer-events-none absolute inset-x-0 bottom-0 z-20 flex justify-center pt-2 pb-[calc(2rem+var(--safe-bottom))] low:justify-end low:pe-[max(0.75rem,calc(50%-20.5rem))] low:pb-[calc(0.75rem+var(--safe-bottom))]">
          <CircleButton
            size="lg"
            vectorIcon={X}
            vectorIconClassName="text-primary"
            aria-label={t.ui.word.close}
            data-close-button=""
            className="pointer-events-auto"
            onClick={close}
          />
        </div>
      </DismissableLayer.Root>
    </FocusScope.Root>
  );
}
OverlayPanelContent.displayName = 'OverlayPanelContent';

export const OverlayFooter = ({ className, ...props }: ComponentProps<'div'>) => (
  <div
    className={mergeClassNames('flex flex-wrap items-center justify-center gap-4 pt-8', className)}
    {...props}
  />
);
OverlayFooter.displayName = 'OverlayFooter';
