/*
 * Copies text to the clipboard and reports success or failure through the `notifier` event.
 */
import { eventBus } from '@/core/event-bus';
import { currentTranslation } from '@/i18n-shared';
import { copyText } from '@/platform/clipboard';

/**
 * An `Error` needs its own branch: `name` and `message` aren't enumerable, so plain
 * `JSON.stringify` would give `{}`.
 */
const describe = (error: unknown) =>
  error instanceof Error
    ? JSON.stringify({ name: error.name, message: error.message })
    : JSON.stringify(error);

export const copyWithNotice = (text: string) =>
  copyText(text).then(
    () => eventBus.emit('notifier', 'success', currentTranslation.t.ui.settings.copied),
    (error: unknown) => eventBus.emit('notifier', 'error', describe(error)),
  );
