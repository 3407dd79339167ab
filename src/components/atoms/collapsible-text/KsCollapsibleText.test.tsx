/*
 * Checks that a long text collapses, opens, closes and is measured anew. The text module is
 * replaced by one that cuts a string into lines of fixed length and reports them, so the
 * component's own path from measured lines to shown text runs as usual. The `page` flag is shared
 * by the tests, so whoever changes it has to put it back.
 */
import { fireEvent, screen } from '@testing-library/react';
import { type ComponentProps, useEffectEvent, useLayoutEffect } from 'react';
import { Text } from 'react-native';
import { expect, it, vi } from 'vitest';
import { renderThemed } from '../../../../test/themed';
import { KsCollapsibleText } from './KsCollapsibleText';

// jsdom lays nothing out: here a line holds ten characters, until the phone is turned.
const page = vi.hoisted(() => ({ isWide: false }));
vi.mock('../../../platform/text-lines', () => ({
  MeasuredText({ onTextLayout, ...props }: ComponentProps<typeof Text>) {
    const text = String(props.children);
    const report = useEffectEvent((lines: string[]) =>
      onTextLayout?.({ nativeEvent: { lines: lines.map((line) => ({ text: line })) } } as never),
    );
    // Read while drawing, so a changed flag takes effect at the next render.
    const { isWide } = page;
    // A layout effect reports within the same commit, so the tests find the cut text without
    // waiting. An empty text matches nothing, and `?? []` turns that into no lines.
    useLayoutEffect(() => report(text.match(isWide ? /.{1,20}/g : /.{1,10}/g) ?? []), [text, isWide]);
    return <Text {...props} />;
  },
}));

const collapsible = (text: string) => (
  <KsCollapsibleText
    numberOfLines={2}
    charsToSliceForMoreButton={5}
    moreButtonProps={{ text: 'More' }}
    lessButtonProps={{ text: 'Less' }}
  >
    {text}
  </KsCollapsibleText>
);
const LONG = 'aaaaaaaaa bbbb, bbbb cccccccccc';

it('opens and closes a text that is too long', () => {
  renderThemed(collapsible(LONG));
  // LONG fills four lines where two are allowed. The first two hold 20 characters; less 5 for the
  // label that leaves 'aaaaaaaaa bbbb,', and the comma goes because the cut must end in a letter
  // or digit.
  screen.getByText('aaaaaaaaa bbbb');
  fireEvent.click(screen.getByText(/More/));
  expect(screen.getAllByText(LONG)).toHaveLength(2); // shown and measured
  fireEvent.click(screen.getByText('Less'));
  screen.getByText('aaaaaaaaa bbbb');
});

it('shows a new text at once, cut in its own way', () => {
  const { rerender } = renderThemed(collapsible(LONG));
  rerender(collapsible('dddddddddd eeeeeeeee ffffffffff'));
  // The first two lines lose five characters, which leaves 15 that already end in a letter.
  screen.getByText('dddddddddd eeee');
  expect(screen.queryByText(/aaa/)).toBeNull();
  rerender(collapsible('short'));
  expect(screen.queryByText(/More/)).toBeNull();
});

/** What a browser does that translates the page. */
function translate(element: Element) {
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  const found: ChildNode[] = [];
  // Collected before anything is replaced: taking the current node out of the tree would strand
  // the walker.
  while (texts.nextNode()) found.push(texts.currentNode as ChildNode);
  for (const text of found) {
    const [outer, inner] = [document.createElement('font'), document.createElement('font')];
    inner.textContent = text.textContent;
    outer.append(inner);
    // React keeps its reference to the old text node, which no longer has a parent. Removing that
    // node later would throw, whereas removing an element around it still works.
    text.replaceWith(outer);
  }
}

it('can still be laid out anew when the browser has translated it', () => {
  const { container, rerender } = renderThemed(collapsible(LONG));
  translate(container);
  // With 20 characters to a line LONG takes two lines, so the toggle has to go, and the cut text
  // with it.
  page.isWide = true;
  rerender(collapsible(LONG));
  // Put back before the checks, so that a failing one can't leave wide lines to other tests.
  page.isWide = false;
  expect(screen.getAllByText(LONG)).toHaveLength(2); // shown and measured
  expect(screen.queryByText(/More/)).toBeNull();
});
