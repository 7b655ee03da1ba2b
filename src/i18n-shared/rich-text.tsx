import { observer } from 'mobx-react-lite';
import { Component, Fragment, type ReactNode, createElement, isValidElement, useContext } from 'react';
import { logger } from '@/core/logger';
import { insertValues } from './inserted-values';
import { joinAdjacentStrings, registerPlainReader } from './plain-text';
import { RICH_TEXT_TAGS } from './rich-text-tags';
import { currentTranslation } from './translation';
import { TranslationContext } from './translation-context';

/** Matches "[name]" and "[name:argument:argument]". Names consist of letters only. */
export const RICH_TEXT_TAG_PATTERN = /(\[[A-Za-z]+(?::[^\]]*)?\])/;

interface RichTextProps {
  tpl: string;
  /** Values that `tpl` refers to by position. They are never read as markup. */
  inserted?: readonly string[];
}

/** Displays a text with markup tags, which `RICH_TEXT_TAGS` defines. */
export const RichText = observer(function RichText({ tpl, inserted }: RichTextProps) {
  const texts = useContext(TranslationContext) ?? currentTranslation;
  return createElement(Fragment, {}, ...richTextNodes(tpl, inserted, texts));
});

type Texts = Pick<typeof currentTranslation, 't' | 'intl' | 'locale'>;

function richTextNodes(tpl: string, inserted: readonly string[] | undefined, texts: Texts): ReactNode[] {
  // `split` returns the tags at odd positions.
  const nodes = tpl.split(RICH_TEXT_TAG_PATTERN).map((part, index) => {
    const raw = insertValues(part, inserted);
    if (index % 2 === 0 || !texts.locale) return raw;
    const colon = part.indexOf(':');
    const name = part.slice(1, colon < 0 ? -1 : colon);
    if (!Object.hasOwn(RICH_TEXT_TAGS, name)) return raw;
    const argumentText = colon < 0 ? '' : part.slice(colon + 1, -1).split('?')[0]!;
    const args = argumentText.split(':').map((argument) => insertValues(argument, inserted));
    try {
      const node = RICH_TEXT_TAGS[name]!(args, texts);
      return isValidElement(node) ? createElement(TagGuard, { raw }, node) : node;
    } catch (error) {
      logger.warn(`Can't render the markup ${raw}`, error);
      return raw;
    }
  });
  return joinAdjacentStrings(nodes).map((node) =>
    typeof node === 'string' && texts.locale ? texts.intl.applyCorrections(node) : node,
  );
}

/** Displays the tag as plain text if rendering its content fails, so that the rest of the page still works. */
class TagGuard extends Component<{ raw: string; children?: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    logger.warn(`Can't render the markup ${this.props.raw}`, error);
  }

  override render() {
    return this.state.failed ? this.props.raw : this.props.children;
  }
}

/** Renders the markup in texts. Returns other values unchanged. */
export const renderLocaleValue = (value: ReactNode): ReactNode =>
  typeof value === 'string' && value.includes('[') ? <RichText tpl={value} /> : value;

registerPlainReader((type, props) => {
  if (type !== RichText) return undefined;
  const { tpl, inserted } = props as unknown as RichTextProps;
  return richTextNodes(tpl, inserted, currentTranslation);
});
