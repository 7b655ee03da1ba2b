import { Fragment } from 'react';
import { Separator } from '@/kit/separator';
import type { Attribute } from '@/proto-enums';
import type { AttributeSet } from '../attributes/attribute-set';
import { ATTRS_ALL } from '../attributes/attribute-table';
import { AttrDeltaRow, AttrListLayout } from './attr-list';

interface AttrGridProps {
  attrs: AttributeSet;
  /** Groups of attributes, one grid each. */
  sections?: readonly (readonly Attribute[])[];
  /** Draws a line between the groups. */
  separated?: boolean;
  className?: string;
}

/** The values of a fighter's attributes, 0 included. */
export const AttrGrid = ({ attrs, sections = [ATTRS_ALL], separated = false, className }: AttrGridProps) => (
  <div className={className}>
    {sections.map((section, index) => (
      <Fragment key={index}>
        {index > 0 && (separated ? <Separator className="my-2" /> : <div className="h-2" />)}
        <AttrListLayout>
          {section.map((attr) => (
            <AttrDeltaRow key={attr} attr={attr} delta={attrs.getAttrDeltas(attr).getFinal()} />
          ))}
        </AttrListLayout>
      </Fragment>
    ))}
  </div>
);
