/*
 * Lets the player report a chat message or the name of another player. `openReportDialog` collects
 * the texts that can be reported and opens the dialog only if there is one. The dialog offers a
 * type for each text and sends the chosen type with its text to the report service.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { CenteredText } from '@/kit/centered-text';
import { Dialog, DialogContent, DialogFooter, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '@/kit/select';
import { TextCheckType } from '@/proto-enums';
import { ConfirmButton } from '@/rules/ui/confirm-cost-dialog';
import { report } from './report-service';

/**
 * The order of insertion is the order of the choices, and the first one is preselected.
 */
type Reportable = ReadonlyMap<TextCheckType, string>;

interface ReportDialogProps {
  playerId: string;
  texts: Reportable;
  dismiss: Dismiss;
}

/**
 * Needs at least one text, because the first type becomes the initial state. The caller guarantees
 * this.
 */
function ReportDialog({ playerId, texts, dismiss }: ReportDialogProps) {
  const { t } = useTranslation();
  const types = [...texts.keys()];
  // The state is a number, but the select works with strings, so the value is converted in both
  // directions.
  const [type, setType] = useState(types[0]!);
  const { name, desc } = t.enum.reportType[type];
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{name}</DialogTitle>
        </DialogHeader>
        <Select value={String(type)} onValueChange={(value) => setType(Number(value))}>
          <SelectTrigger aria-label={t.ui.player.menu.report}>
            <SelectValue />
          </SelectTrigger>
          <SelectContent>
            {types.map((each) => (
              <SelectItem key={each} value={String(each)}>
                {t.enum.reportType[each].name}
              </SelectItem>
            ))}
          </SelectContent>
        </Select>
        <CenteredText>{desc}</CenteredText>
        <DialogFooter>
          <ConfirmButton
            onClick={async () => {
              // The type always comes from the keys of the map, so its text exists. After a
              // failure the dialog stays open for another attempt.
              if (await report(type, playerId, texts.get(type)!)) dismiss();
            }}
          >
            {t.ui.word.confirm}
          </ConfirmButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

export function openReportDialog({ id, name }: { id: string; name: string }, chatMessage = '') {
  const all: [TextCheckType, string][] = [
    [TextCheckType.chat, chatMessage],
    [TextCheckType.playerName, name],
  ];
  // Drops empty texts. With "Bob" and "Rubbish" both types remain and chat comes first; with "Bob"
  // alone only the name can be reported.
  const texts = new Map(all.filter(([, text]) => text));
  if (texts.size) openDialog(({ dismiss }) => <ReportDialog playerId={id} texts={texts} dismiss={dismiss} />);
}
