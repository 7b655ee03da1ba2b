import { CircleCheck, CircleX, Info, LoaderCircle, TriangleAlert } from 'lucide-react';
import { compareStructural, when } from 'mobx';
import {
  type PointerEvent as ReactPointerEvent,
  type ReactNode,
  type TouchEvent,
  isValidElement,
} from 'react';
import { Toaster, type ToasterProps, toast } from 'sonner';
import { playSound, SoundId } from '@/audio';
import { resolve } from '@/core/container';
import { type NotifierLevel, eventBus } from '@/core/event-bus';
import { useConfig } from '@/core/local-config';
import { currentTranslation, renderLocaleValue, useTranslation } from '@/i18n-shared';
import { ignoreRestOfTap } from '@/kit/accidental-taps';
import { ErrorCode } from '@/proto-enums';
import { hasBlockingDialog, isMaintenanceError } from './connection/lost-connection';
import { AppInitializer } from './start/app-initializer';

const ICON = 'size-5';
const ICONS: ToasterProps['icons'] = {
  success: <CircleCheck className={`${ICON} text-green-400`} />,
  info: <Info className={`${ICON} text-gold`} />,
  warning: <TriangleAlert className={`${ICON} text-warning`} />,
  error: <CircleX className={`${ICON} text-red-400`} />,
  loading: <LoaderCircle className={`${ICON} animate-spin`} />,
};

/** Toasts must not cover the player's gold and diamonds, which often change when a toast appears. */
const TOP = 'calc(var(--safe-top) + 6rem)';

/**
 * Replaces taps with plain clicks. After a tap, browsers simulate a mouse over the toast. If the tap closes the toast,
 * the mouse never leaves it, and the toast library pauses all other toasts forever.
 */
function clickWithoutMouse(event: TouchEvent) {
  // After a swipe, the event isn't cancelable.
  if (!event.cancelable) return;
  event.preventDefault();
  (event.target as Element).closest<HTMLElement>('button, [role=button]')?.click();
  ignoreRestOfTap();
}

/**
 * If the phone interrupts a touch, browsers send no `pointerup`, and the toast library would never close the toasts.
 */
const endInterruptedTouch = ({ target }: ReactPointerEvent) =>
  target.dispatchEvent(new PointerEvent('pointerup', { bubbles: true }));

export function GlobalToasts() {
  const { mode } = useConfig().config.ui;
  const { dir, locale, t } = useTranslation();
  return (
    <div onTouchEnd={clickWithoutMouse} onPointerCancel={endInterruptedTouch}>
      <Toaster
        theme={mode}
        dir={dir}
        position="top-center"
        visibleToasts={5}
        expand
        duration={2000}
        closeButton
        icons={ICONS}
        offset={{ top: TOP }}
        mobileOffset={{ top: TOP, left: 0, right: 0 }}
        toastOptions={{
          unstyled: true,
          classNames: { toast: 'toast', closeButton: 'toast-close' },
          closeButtonAriaLabel: locale && t.ui.word.close,
        }}
      />
    </div>
  );
}

const TOAST_FUNCTIONS: Record<NotifierLevel, typeof toast.info> = {
  info: toast.info,
  error: toast.error,
  success: toast.success,
};

/** Messages can be React elements, which are equal if they have the same type and equal props. */
const isSameMessage = (one: unknown, other: unknown) =>
  one === other ||
  (isValidElement(one) &&
    isValidElement(other) &&
    one.type === other.type &&
    compareStructural(one.props, other.props));

/** Shows a toast, unless the same message is already visible: many requests can fail for the same reason. */
function show(level: NotifierLevel | undefined, message: ReactNode) {
  const text = renderLocaleValue(message);
  if (toast.getToasts().some((visible) => 'title' in visible && isSameMessage(visible.title, text))) return;
  const open = level && Object.hasOwn(TOAST_FUNCTIONS, level) ? TOAST_FUNCTIONS[level] : toast;
  open(text);
  playSound(SoundId.effToast);
}

function showError(code: ErrorCode, status?: number, message?: string) {
  // Show the message after the app has started. Don't await the start, because it can be waiting for this function.
  if (!hasBlockingDialog(code))
    when(
      () => !resolve(AppInitializer).loading,
      () => showErrorText(code, status, message),
    );
}

function showErrorText(code: ErrorCode, status?: number, message?: string) {
  const { locale, t } = currentTranslation;
  if (!locale) return;
  // Newer servers and proxies can send codes that have no text here.
  const translate = (path: string) => (t(path) as string) || t.enum.error[ErrorCode.ERROR];
  if (isMaintenanceError(code)) return show('error', t.ui.sys.serverClosed);
  if (code === ErrorCode.ERROR && status) return show('error', translate(`enum.httpStatus.${status}`));
  if (code === ErrorCode.ERROR && message) return show('error', message);
  show(code === ErrorCode.OK ? 'success' : 'error', translate(`enum.error.${code}`));
}

function showNotice(level: NotifierLevel, message: ReactNode | ErrorCode) {
  const { locale, t } = currentTranslation;
  const text =
    locale && (typeof message === 'number' || typeof message === 'string') && t(`enum.error.${message}`);
  show(level, (text as string) || message);
}

// Subscribe when this module loads: an error can occur before the first render.
eventBus.on('error', showError);
eventBus.on('notifier', showNotice);
