import { Children, type ComponentProps, isValidElement } from 'react';
import { PANEL_CLASS } from './panel-styles';
import { VirtualList } from './virtual-list';

/** A panel with rows and thin lines between them. */
export const PanelList = ({
  children,
  ...props
}: Pick<ComponentProps<typeof VirtualList>, 'children' | 'measureKey'>) => (
  <div className={`${PANEL_CLASS} px-3`}>
    <VirtualList {...props}>
      {Children.toArray(children).map((row, index) => (
        <div key={isValidElement(row) ? row.key : index} className={index ? 'fading-border-top' : ''}>
          {row}
        </div>
      ))}
    </VirtualList>
  </div>
);
