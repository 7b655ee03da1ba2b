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
import { endTap } from '@/kit/stray-taps';
import { ErrorCode } from '@/proto-enums';
import { hasBlockingDialog, isClosedServer } from './connection/lost-connection';
import { AppInitializer } from './start/app-initializer';

const ICON = 'size-5';
const ICONS: ToasterProps['icons'] = {
  success: <CircleCheck className={`${ICON} text-green-400`} />,
  info: <Info className={`${ICON} text-gold`} />,
  warning: <TriangleAlert className={`${ICON} text-warning`} />,
  error: <CircleX className={`${ICON} text-red-400`} />,
  loading: <LoaderCircle className={`${ICON} animate-spin`} />,
};

/** Below what the player holds, which is worth a look just when it changes. */
const TOP = 'calc(var(--safe-top) + 6rem)';

/**
 * Toasts stay while a mouse is over them. After a tap the browser believes one to be there, and nothing tells that it has
 * left a toast that the tap has closed. So a tap is a click and nothing else.
 */
function clickWithoutMouse(event: TouchEvent) {
  // A swipe is no tap.
  if (!event.cancelable) return;
  event.preventDefault();
  (event.target as Element).closest('button')?.click();
  endTap();
}

/** When the phone itself takes a finger over, nobody tells that it has left, and all toasts would wait for that. */
const liftFinger = ({ target }: ReactPointerEvent) =>
  target.dispatchEvent(new PointerEvent('pointerup', { bubbles: true }));

export function GlobalToasts() {
  const { mode } = useConfig().config.ui;
  const { dir, locale, t } = useTranslation();
  return (
    <div onTouchEnd={clickWithoutMouse} onPointerCancel={liftFinger}>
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

const showTyped: Record<NotifierLevel, typeof toast.info> = {
  info: toast.info,
  error: toast.error,
  success: toast.success,
};

/** Two places that open under the same condition tell it with an element each. */
const saysSame = (one: unknown, other: unknown) =>
  one === other ||
  (isValidElement(one) &&
    isValidElement(other) &&
    one.type === other.type &&
    compareStructural(one.props, other.props));

/** Many requests that fail for one reason need one message. */
function show(level: NotifierLevel | undefined, message: ReactNode) {
  const text = renderLocaleValue(message);
  if (toast.getToasts().some((visible) => 'title' in visible && saysSame(visible.title, text))) return;
  const open = level && Object.hasOwn(showTyped, level) ? showTyped[level] : toast;
  open(text);
  playSound(SoundId.effToast);
}

function showError(code: ErrorCode, status?: number, message?: string) {
  // The start itself must not wait for a message that waits for the start.
  if (!hasBlockingDialog(code))
    when(
      () => !resolve(AppInitializer).loading,
      () => tell(code, status, message),
    );
}

function tell(code: ErrorCode, status?: number, message?: string) {
  const { locale, t } = currentTranslation;
  if (!locale) return;
  // Newer servers, and those between, may give numbers that have no text here.
  const say = (path: string) => (t(path) as string) || t.enum.error[ErrorCode.ERROR];
  if (isClosedServer(code)) return show('error', t.ui.sys.serverClosed);
  if (code === ErrorCode.ERROR && status) return show('error', say(`enum.httpStatus.${status}`));
  if (code === ErrorCode.ERROR && message) return show('error', message);
  show(code === ErrorCode.OK ? 'success' : 'error', say(`enum.error.${code}`));
}

function showNotice(level: NotifierLevel, message: ReactNode | ErrorCode) {
  const { locale, t } = currentTranslation;
  const text =
    locale && (typeof message === 'number' || typeof message === 'string') && t(`enum.error.${message}`);
  show(level, (text as string) || message);
}

// This is the one place where failures and notices become visible. The first may come before anything is
// drawn: that the session ended while the user was away.
eventBus.on('error', showError);
eventBus.on('notifier', showNotice);
