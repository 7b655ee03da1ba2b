/*
 * Shows the battle log in a dialog and provides the button that opens it. The dialog has two
 * sources: the store's own `logs` while the state is `playing`, and a list built from the store's
 * effects in any other state. Both hold the same kind of entry, so one list component can render
 * either. The observer wrapper lets an open dialog follow changes in the store.
 */
import { ScrollText } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { LogList } from '@/kit/log-list';
import { openDialog } from '@/kit/open-dialog';
import { battleStore } from '../battle-store';
import { BattleState } from '../model/battle-state';
import { buildBattleLog } from './battle-log';
import { BattleLogEntryLine } from './battle-log-line';

/** During playback, the log shows what has happened so far. Afterwards, it also contains the skipped part. */
const BattleLogDialog = observer(function BattleLogDialog() {
  const { t } = useTranslation();
  const { state, effects, roles, logs } = battleStore;
  const playing = state === BattleState.playing;
  // Building visits the whole tree of results, so playback skips it, and otherwise it runs again
  // only if the effects, the roles or the translation change. `playing` is a dependency so that a
  // dialog that is still open when playback ends gets the complete list.
  const completeLog = useMemo(
    () => (playing ? [] : buildBattleLog(effects, roles, t)),
    [playing, effects, roles, t],
  );
  const entries = playing ? logs : completeLog;

  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.battle.log.label}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        {entries.length ? (
          <LogList
            style={{ height: '60dvh' }}
            data={entries}
            scrollBehavior={playing ? 'smooth' : 'auto'}
            itemContent={(_, entry) => <BattleLogEntryLine entry={entry} />}
          />
        ) : (
          <p className="py-8 text-center">-</p>
        )}
      </DialogContent>
    </Dialog>
  );
});

export const openBattleLogDialog = () => openDialog(() => <BattleLogDialog />);

export function BattleLogButton({ className }: { className?: string }) {
  const { t } = useTranslation();
  return (
    <AsyncButton
      size="sm"
      variant="outline"
      className={className}
      aria-label={t.ui.battle.log.label}
      onClick={openBattleLogDialog}
    >
      <ScrollText className="size-4" />
    </AsyncButton>
  );
}
