import { X } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type CSSProperties, type ComponentProps, type ReactNode, createContext, useContext } from 'react';
import { Drawer as Primitive } from 'vaul';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from './circle-button';
import { mergeClassNames } from './class-names';
import { useClosing } from './dialog-manager';
import { OverlayCard } from './overlay';
import { OverlayEnd } from './overlay-end';
import { useKeyboard } from './use-keyboard';
import { useModalEntry } from './use-modal-entry';
import { useOutsidePress } from './use-outside-press';
import { useOwnFocus } from './use-own-focus';
import { useUiAnimation } from './use-ui-animation';

export * from './drawer-parts';

/** Sheets grow with big screens, and take what there is of low ones, or what a phone's keyboard leaves of any. */
export const DRAWER_MAX_HEIGHT_CLASS =
  'max-h-[min(85dvh,max(600px,64dvh),100dvh-var(--keyboard,0px)-3rem)] low:max-h-[min(93dvh,100dvh-var(--keyboard,0px))]';
export const DRAWER_MIN_HEIGHT_CLASS = 'min-h-[40dvh]';
/** As high as may be. */
const DRAWER_FULL_HEIGHT_CLASS = 'h-dvh!';

/**
 * The primitive sets both by itself for the keyboard, but leaves a sheet in the air when a tap beside it has put the
 * keyboard away, and no longer lets it grow.
 */
const ABOVE_KEYBOARD_CLASS = 'bottom-(--keyboard-overlap)! h-auto!';

/** Where sheets are as wide as the screen, they would cover what stands in its corner. */
const BELOW_OVERLAY_END_CLASS = 'low:max-h-[calc(100dvh-3.75rem)]';

type RootProps = ComponentProps<typeof Primitive.Root>;

/** A bottom sheet that stands in a screen and opens by its own trigger. */
export const Drawer = ({ shouldScaleBackground = true, ...props }: RootProps) => (
  <DismissContext value={props.onOpenChange ? () => props.onOpenChange!(false) : null}>
    <Primitive.Root shouldScaleBackground={shouldScaleBackground} {...(props as object)} handleOnly />
  </DismissContext>
);
Drawer.displayName = 'Drawer';

export const DrawerTrigger = Primitive.Trigger;
export const DrawerClose = Primitive.Close;

/** Closes the drawer around it, also one that can't be swiped away. */
const DismissContext = createContext<(() => void) | null>(null);

/** Whether the drawer makes room for the keyboard of the screen. */
const RepositionContext = createContext(true);

interface DrawerModalProps {
  /** Off for a drawer that stays when the page changes. */
  checkLocation?: boolean;
  children: ReactNode;
  dismiss?: (value?: unknown) => void;
  /** Off: only the close button and the back button close it. */
  dismissible?: boolean;
  /** Moves inputs above the keyboard of the screen. */
  repositionInputs?: boolean;
}

/** A bottom sheet opened through `openDialog`. */
export const DrawerModal = observer(function DrawerModal({
  checkLocation = true,
  children,
  dismiss: ownDismiss,
  dismissible = true,
  repositionInputs = true,
}: DrawerModalProps) {
  const { open, onOpenPage, onOpenChange, close } = useModalEntry({
    checkLocation,
    dismiss: ownDismiss,
  });
  return (
    <DismissContext value={close}>
      <Primitive.Root
        open={open && (onOpenPage || !checkLocation)}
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
  /** Stands beside the close button. */
  closeExtra?: ReactNode;
  fillHeight?: boolean;
  hideCloseButton?: boolean;
  /** Shown in the screen's top end corner. */
  overlayEnd?: ReactNode;
  /** Lets taps through while something stands above the drawer. */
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
  const ownFocus = useOwnFocus(props);
  const { opened, isMeant } = useOutsidePress();
  const closing = useClosing();
  const keyboard = useKeyboard(useContext(RepositionContext));
  return (
    <Primitive.Portal>
      <DrawerOverlay className={suspendPointerEvents ? 'pointer-events-none' : ''} />
      {overlayEnd && <OverlayEnd data-testid="drawer-overlay-end">{overlayEnd}</OverlayEnd>}
      <Primitive.Content
        ref={opened}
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
          if (!isMeant(event.detail.originalEvent)) event.preventDefault();
        }}
        {...ownFocus}
      >
        <div
          className={mergeClassNames(
            'panel-surface panel-frame flex min-h-0 flex-1 flex-col low:flex-row rounded-t-lg border-2 border-b-0 after:-bottom-6! text-foreground shadow-stroke',
            suspendPointerEvents && 'pointer-events-none',
            className,
          )}
        >
          {/* Without "preventCycle" a tap on it closes just those drawers that no tap may close. */}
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

/** Keeps its place when hidden, so that nothing moves. */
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
