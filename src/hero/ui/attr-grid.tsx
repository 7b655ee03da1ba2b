/*
 * Shows the final values of an attribute set as a grid and explains a value on request. A row
 * reads the accumulated deltas of its attribute and reacts to taps only if some of them name a
 * source. The tap hands the same accumulator to a dialog, so the total there comes from the same
 * data as the row.
 */
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import type { Attribute } from '@/proto-enums';
import { AttributeRules } from '../attributes/attribute-rules';
import type { AttrDeltaAccumulator, AttributeSet } from '../attributes/attribute-set';
import { ATTRS_ALL } from '../attributes/attribute-table';
import { AttrDeltaRow, AttrDeltaValue, AttrListLayout } from './attr-list';

/**
 * The final value comes first, then the source rows that contribute to it. The rows are keyed by
 * position because the same source could otherwise give two rows the same key.
 */
function AttrSourcesDialog({ deltas }: { deltas: AttrDeltaAccumulator }) {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.attr.sources}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <AttrDeltaRow
          attr={deltas.attr}
          delta={deltas.getFinal()}
          nameClassName="font-medium"
          valueClassName="font-medium"
        />
        <AttrListLayout columns={1}>
          {deltas.getSourceRows().map((delta, index) => (
            <div key={index} className="flex justify-between gap-3">
              <span className="text-muted-foreground">{AttributeRules.sourceName(t, delta.source)}</span>
              <AttrDeltaValue delta={delta} />
            </div>
          ))}
        </AttrListLayout>
      </DialogContent>
    </Dialog>
  );
}

interface AttrGridProps {
  /** For pages with a picture behind the list. */
  hasDarkBackground?: boolean;
  attrs: AttributeSet;
  /** The attributes to show, in this order. */
  list?: readonly Attribute[];
}

/** A tap on an attribute lists its sources, if they are known. */
export const AttrGrid = ({ attrs, list = ATTRS_ALL, hasDarkBackground }: AttrGridProps) => (
  <AttrListLayout
    // High rows without gaps are easier to tap.
    className={mergeClassNames(
      'auto-rows-[minmax(24px,auto)] gap-y-0',
      hasDarkBackground && 'rounded-lg bg-night/65 px-3 py-1.5',
    )}
  >
    {list.map((attr) => {
      const deltas = attrs.getAttrDeltas(attr);
      // The comparison with `undefined` matters: a plain truth test would also reject a source
      // whose enum value is 0.
      const traced = deltas.getSourceRows().some(({ source }) => source !== undefined);
      return (
        <AttrDeltaRow
          key={attr}
          attr={attr}
          delta={deltas.getFinal()}
          onClick={traced ? () => openDialog(() => <AttrSourcesDialog deltas={deltas} />) : undefined}
        />
      );
    })}
  </AttrListLayout>
);
