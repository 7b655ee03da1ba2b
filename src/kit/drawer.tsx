import { X } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type CSSProperties, type ComponentProps, type ReactNode, createContext, useContext } from 'react';
import { Drawer as Primitive } from 'vaul';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from './circle-button';
import { mergeClassNames } from './class-names';
import { useIsClosing } from './dialog-manager';
import { OverlayCard } from './overlay';
import { ScreenCorner } from './screen-corner';
import { useDialogFocus } from './use-dialog-focus';
import { useModalEntry } from './use-modal-entry';
import { useOnScreenKeyboard } from './use-on-screen-keyboard';
import { useOutsidePress } from './use-outside-press';
import { useUiAnimation } from './use-ui-animation';

export * from './drawer-parts';

/** On low screens, such as phones in landscape orientation, a drawer can use almost the whole height. */
export const DRAWER_MAX_HEIGHT_CLASS =
  'max-h-[min(85dvh,max(600px,64dvh),100dvh-var(--keyboard,0px)-3rem)] low:max-h-[min(93dvh,100dvh-var(--keyboard,0px))]';
export const DRAWER_MIN_HEIGHT_CLASS = 'min-h-[40dvh]';
/** Fills the height that `DRAWER_MAX_HEIGHT_CLASS` allows. */
const DRAWER_FULL_HEIGHT_CLASS = 'h-dvh!';

/**
 * The drawer library changes the position and height of a drawer for the on-screen keyboard, but doesn't always restore
 * them when the keyboard closes. These classes override the library's values.
 */
const ABOVE_KEYBOARD_CLASS = 'bottom-(--keyboard-overlap)! h-auto!';

/** On low screens, leaves room above a drawer for the content of `overlayEnd`, such as the player's gold. */
const BELOW_OVERLAY_END_CLASS = 'low:max-h-[calc(100dvh-3.75rem)]';

type RootProps = ComponentProps<typeof Primitive.Root>;

/** A drawer controlled by its `open` prop. For drawers that `openDialog` opens, use `DrawerModal`. */
export const Drawer = ({ shouldScaleBackground = true, ...props }: RootProps) => (
  <DismissContext value={props.onOpenChange ? () => props.onOpenChange!(false) : null}>
    <Primitive.Root shouldScaleBackground={shouldScaleBackground} {...(props as object)} handleOnly />
  </DismissContext>
);
Drawer.displayName = 'Drawer';

export const DrawerTrigger = Primitive.Trigger;
export const DrawerClose = Primitive.Close;

/** The function that closes the drawer. `Primitive.Close` doesn't close a drawer with `dismissible={false}`. */
const DismissContext = createContext<(() => void) | null>(null);

/** Whether the drawer moves up for the on-screen keyboard. */
const RepositionContext = createContext(true);

interface DrawerModalProps {
  /** Closes the drawer when the page changes. Default: true. */
  checkLocation?: boolean;
  children: ReactNode;
  dismiss?: (value?: unknown) => void;
  /** Whether a tap outside, a swipe or the Escape key closes the drawer. Default: true. */
  dismissible?: boolean;
  /** Moves the drawer above the on-screen keyboard. */
  repositionInputs?: boolean;
}

/** The outermost component of a drawer that `openDialog` opens. */
export const DrawerModal = observer(function DrawerModal({
  checkLocation = true,
  children,
  dismiss: customDismiss,
  dismissible = true,
  repositionInputs = true,
}: DrawerModalProps) {
  const { open, isOnSamePage, onOpenChange, close } = useModalEntry({
    checkLocation,
    dismiss: customDismiss,
  });
  return (
    <DismissContext value={close}>
      <Primitive.Root
        open={open && (isOnSamePage || !checkLocation)}
        onOpenChange={onOpenChange}
        shouldScaleBackground={false}
        noBodyStyles
        handleOnly
        dismissible={dismissible}
        repositionInputs={repositionInputs}
      >
        <RepositionContext value={repositionInputs}>{children}</RepositionContext>
      </Primitive.Root>
    </DismissContext>
  );
});

export function DrawerOverlay({ className, ...props }: ComponentProps<typeof OverlayCard>) {
  const animated = useUiAnimation();
  return (
    <Primitive.Overlay asChild>
      <OverlayCard
        layerZIndex={40}
        className={mergeClassNames('z-40', animated ? 'duration-200!' : 'duration-0!', className)}
        {...props}
      />
    </Primitive.Overlay>
  );
}
DrawerOverlay.displayName = 'DrawerOverlay';

interface DrawerContentProps extends ComponentProps<typeof Primitive.Content> {
  /** Shown beside the close button. */
  closeExtra?: ReactNode;
  fillHeight?: boolean;
  hideCloseButton?: boolean;
  /** Shown in the top right corner of the screen (in Arabic: top left), for example the player's gold. */
  overlayEnd?: ReactNode;
  /** Makes the drawer ignore taps, for example while an `OverlayPanel` covers it. */
  suspendPointerEvents?: boolean;
}

export function DrawerContent({
  children,
  className,
  closeExtra,
  fillHeight = false,
  hideCloseButton = false,
  overlayEnd,
  suspendPointerEvents = false,
  style,
  ...props
}: DrawerContentProps) {
  const focusHandlers = useDialogFocus(props);
  const { mountedRef, shouldClose } = useOutsidePress();
  const closing = useIsClosing();
  const keyboard = useOnScreenKeyboard(useContext(RepositionContext));
  return (
    <Primitive.Portal>
      <DrawerOverlay className={suspendPointerEvents ? 'pointer-events-none' : ''} />
      {overlayEnd && <ScreenCorner data-testid="drawer-overlay-end">{overlayEnd}</ScreenCorner>}
      <Primitive.Content
        ref={mountedRef}
        aria-describedby={undefined}
        {...props}
        style={{ ...keyboard, ...style } as CSSProperties}
        className={mergeClassNames(
          'drawer-slide pointer-events-none fixed inset-x-0 z-50 mx-auto flex w-[min(94vw,max(480px,32vw))] low:w-[min(94vw,46rem)] flex-col overflow-visible outline-none',
          ABOVE_KEYBOARD_CLASS,
          DRAWER_MAX_HEIGHT_CLASS,
          fillHeight ? DRAWER_FULL_HEIGHT_CLASS : DRAWER_MIN_HEIGHT_CLASS,
          overlayEnd && BELOW_OVERLAY_END_CLASS,
        )}
        onInteractOutside={(event) => {
          if (!shouldClose(event.detail.originalEvent)) event.preventDefault();
        }}
        {...focusHandlers}
      >
        <div
          className={mergeClassNames(
            'panel-surface panel-frame flex min-h-0 flex-1 flex-col low:flex-row rounded-t-lg border-2 border-b-0 after:-bottom-6! text-foreground shadow-stroke',
            suspendPointerEvents && 'pointer-events-none',
            className,
          )}
        >
          {/* Without `preventCycle`, a tap on the handle closes drawers that aren't dismissible. */}
          <Primitive.Handle preventCycle className="drawer-handle" />
          <div
            inert={closing}
            className="drawer-body flex min-h-0 min-w-0 flex-1 flex-col low:pb-[calc(0.5rem+var(--safe-bottom))]"
          >
            {children}
          </div>
          <CloseRow hidden={hideCloseButton}>{closeExtra}</CloseRow>
        </div>
      </Primitive.Content>
    </Primitive.Portal>
  );
}
DrawerContent.displayName = 'DrawerContent';

/** The row with the close button. A hidden row keeps its space. */
function CloseRow({ hidden, children }: { hidden: boolean; children?: ReactNode }) {
  const { t } = useTranslation();
  const close = useContext(DismissContext);
  const button = (
    <CircleButton
      size="lg"
      vectorIcon={X}
      aria-label={t.ui.word.close}
      data-close-button=""
      onClick={close ?? undefined}
    />
  );
  return (
    <div
      className={mergeClassNames(
        'drawer-close flex min-h-12 shrink-0 items-center justify-center gap-3 pt-4 pb-[calc(1rem+var(--safe-bottom))] low:flex-col-reverse low:justify-start low:pe-3',
        hidden && 'pointer-events-none invisible',
      )}
    >
      {!hidden && (close ? button : <Primitive.Close asChild>{button}</Primitive.Close>)}
      {!hidden && children}
    </div>
  );
}
