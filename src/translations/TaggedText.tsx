import { cloneElement, createElement, Fragment, type ReactElement, type ReactNode } from 'react';

import { translateDynamicKey } from './i18n';
import type { TextOptions, TranslationKey, ValuesFor } from './types';

type TagElements = Readonly<Record<string, ReactElement<{ children?: ReactNode }>>>;

const TAGGED_RUN = /<([\w-]+)>([\s\S]*?)<\/\1>/;

function renderRuns(text: string, elements: TagElements): ReactNode[] {
  const found = TAGGED_RUN.exec(text);
  if (!found) return text === '' ? [] : [text];
  const [whole, tag = '', inner = ''] = found;
  const element = elements[tag] ?? <Fragment />;
  return [
    ...renderRuns(text.slice(0, found.index), elements),
    cloneElement(element, undefined, ...renderRuns(inner, elements)),
    ...renderRuns(text.slice(found.index + whole.length), elements),
  ];
}

type Props<Key extends TranslationKey> = {
  text: Key;
  /** The element that each tag of the text becomes, such as a link for `highlight`. */
  elements: TagElements;
} & ([] extends ValuesFor<Key> ? { values?: TextOptions } : { values: ValuesFor<Key>[0] });

/** Shows a translated text, with each tagged part in its element. Use it inside a `DSText`. */
export function TaggedText<Key extends TranslationKey>({ text, values, elements }: Props<Key>) {
  return createElement(Fragment, null, ...renderRuns(translateDynamicKey(text, values), elements));
}
