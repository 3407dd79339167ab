import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { focusFrame, ownFocusLook, Pressable } from '../focus';
import { WebFrame } from './WebFrame';

/** Letters made for a desk are read from the other side of the room. */
const ZOOM = '1.5';
/** Of the page's height, for one key. */
const STEP = 0.6;

/** The text of a page; null for one that doesn't let itself be read, and shows as it is. */
function usePageText(url: string) {
  const [text, setText] = useState<string | null>();
  useEffect(() => {
    const request = new AbortController();
    fetch(url, { signal: request.signal })
      .then((reply) => (reply.ok ? reply.text() : null))
      .catch(() => null)
      .then((read) => !request.signal.aborted && setText(read));
    return () => request.abort();
  }, [url]);
  return { text, showAsItIs: () => setText(null) };
}

/** A web page that the arrow keys scroll. */
export function TelevisionPage({ url }: { url: string }) {
  const { text, showAsItIs } = usePageText(url);
  const frame = useRef<HTMLIFrameElement>(null);
  const prepare = () => {
    const page = frame.current?.contentDocument;
    if (!page) return;
    page.documentElement.style.zoom = ZOOM;
    // One that writes itself needs its scripts.
    if (!page.body.innerText.trim()) showAsItIs();
  };
  const scroll = (event: KeyboardEvent) => {
    const step = { ArrowDown: STEP, ArrowUp: -STEP }[event.key];
    const page = frame.current?.contentDocument?.defaultView;
    // From its top the focus goes on to what stands above.
    if (!step || !page || (step < 0 && page.scrollY <= 0)) return;
    event.preventDefault();
    page.scrollBy({ top: step * page.innerHeight, behavior: 'smooth' });
  };
  return (
    <Pressable
      {...ownFocusLook}
      {...({ onKeyDown: scroll } as object)}
      hasTVPreferredFocus
      aria-label={url}
      style={({ focused }) => [styles.page, focused && focusFrame]}
    >
      {text !== undefined && (
        <WebFrame
          key={typeof text}
          ref={frame}
          url={url}
          text={text === null ? undefined : `<!doctype html><base href="${new URL(url).href}">${text}`}
          onLoad={prepare}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, borderRadius: 12, overflow: 'hidden', backgroundColor: '#fff' } });
