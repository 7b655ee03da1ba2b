import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import type { Attribute } from '@/proto-enums';
import { AttributeRules } from '../attributes/attribute-rules';
import type { AttrDeltaAccumulator, AttributeSet } from '../attributes/attribute-set';
import { ATTRS_ALL } from '../attributes/attribute-table';
import { AttrDeltaRow, AttrDeltaValue, AttrListLayout } from './attr-list';

/** What makes up one attribute. */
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
  /** On a dark plate, over the picture of a page. */
  plated?: boolean;
  attrs: AttributeSet;
  /** Which attributes, in which order. */
  list?: readonly Attribute[];
}

/** The attributes of a fighter; a tap tells where one comes from, as far as that is known. */
export const AttrGrid = ({ attrs, list = ATTRS_ALL, plated }: AttrGridProps) => (
  <AttrListLayout
    // Rows as high as a finger needs, without gaps.
    className={mergeClassNames(
      'auto-rows-[minmax(24px,auto)] gap-y-0',
      plated && 'rounded-lg bg-night/65 px-3 py-1.5',
    )}
  >
    {list.map((attr) => {
      const deltas = attrs.getAttrDeltas(attr);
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
