import { type ReactNode, isValidElement } from 'react';

/** Returns the text that an element displays, or undefined if the type is unknown. */
type PlainReader = (type: unknown, props: Record<string, unknown>) => ReactNode | undefined;
let readElement: PlainReader = () => undefined;
export const registerPlainReader = (reader: PlainReader) => {
  readElement = reader;
};

export function joinAdjacentStrings(nodes: readonly ReactNode[]): ReactNode[] {
  const joined: ReactNode[] = [];
  for (const node of nodes) {
    if (typeof node === 'string' && typeof joined.at(-1) === 'string') joined.push(`${joined.pop()}${node}`);
    else joined.push(node);
  }
  return joined;
}

/** Returns the text of rendered content, for places that can't contain elements: placeholders, labels, titles. */
export function toPlainText(value: ReactNode): string {
  if (value === null || value === undefined || typeof value === 'boolean') return '';
  if (Array.isArray(value)) return value.map(toPlainText).join('');
  if (isValidElement<Record<string, unknown>>(value)) {
    return toPlainText(
      readElement(value.type, value.props) ?? ((value.props.text ?? value.props.children) as ReactNode),
    );
  }
  return String(value);
}
