import { observer } from 'mobx-react-lite';
import { ServerClock } from '@/core/server-clock';
import { CountdownChip } from '@/kit/countdown-chip';
import { themedSeasonEnd } from '../themed-summon-config';

/** Counts down to the end of the season, then to the end of the next one. */
export const SeasonCountdown = observer(() => {
  const end = themedSeasonEnd(ServerClock.toServerTime(ServerClock.now));
  return <CountdownChip endAt={ServerClock.toDeviceTime(end)} />;
});
