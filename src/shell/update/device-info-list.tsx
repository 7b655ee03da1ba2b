/*
 * Lists the user agent first and then the details from `deviceInfo`, sorted by name.
 */
import { useEffect, useState } from 'react';
import { logger } from '@/core/logger';
import { deviceInfo } from '@/platform/device';

/** Players can copy these details into a bug report. */
export function DeviceInfoList() {
  // Starts empty, so the user agent is visible at once and remains the only row if reading the
  // details fails.
  const [info, setInfo] = useState<Record<string, unknown>>({});
  useEffect(() => {
    deviceInfo().then(setInfo, (error: unknown) =>
      logger.warn('The device information could not be read', error),
    );
  }, []);
  // Drops every falsy value, so a detail that is `0` or `false` is hidden just like an empty one.
  const rows = Object.entries(info)
    .filter(([, value]) => value)
    .sort(([a], [b]) => a.localeCompare(b));
  return (
    <dl className="grid grid-cols-[max-content_minmax(0,1fr)] gap-x-3 gap-y-1 text-xs">
      {[['user-agent', navigator.userAgent] as const, ...rows].map(([name, value]) => (
        <div key={name} className="contents">
          <dt className="text-muted-foreground">{name}:</dt>
          <dd dir="ltr" className="text-start break-words select-text">
            {String(value)}
          </dd>
        </div>
      ))}
    </dl>
  );
}
