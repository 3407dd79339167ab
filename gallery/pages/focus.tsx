/*
 * Tries out taps and television focus, and reports what happened in the title of the first
 * section. Tap, focus and list handlers all write to the same news text, so the latest event
 * replaces the one before. The focus group, the category list and the search keyboard are drawn on
 * television only; the search text has its own state and appears below the keyboard.
 */
import { useRef, useState } from 'react';
import { State } from 'react-native-gesture-handler';
import {
  type FocusGroupHandle,
  KsButton,
  KsNativeFocusGuideWrapper,
  KsSwiftUIKeyboard,
  KsTapElement,
  KsTvVerticalListItem,
  Text,
} from '../../src/components';
import { device } from '../../src/platform/device';
import { Page, Row, Section } from '../layout';

/**
 * Titles double as React keys, so they have to differ from one another.
 */
const CATEGORIES = ['Drama', 'Comedy', 'Documentaries'].map((title) => ({ title }));

/** What moves the television's focus, and what tells taps apart on a touch screen. */
export default function FocusPage() {
  // Empty until the wrapper is mounted, and so on devices other than televisions throughout; hence
  // the optional call in the button, which sits outside the group it sends focus back to.
  const group = useRef<FocusGroupHandle>(null);
  // Made here and handed to KsTapElement, which takes the ref of the double tap from its owner.
  const doubleTap = useRef<unknown>(null);
  const [news, setNews] = useState('nothing yet');
  const [found, setFound] = useState('');
  // A gesture handler reports several states during one tap, such as BEGAN, ACTIVE and END.
  // Checking for ACTIVE lets one tap give one piece of news and ignores touches that never became
  // a tap.
  return (
    <Page>
      <Section title={`News: ${news}`}>
        <KsTapElement
          doubleTapRef={doubleTap}
          onSingleTap={({ nativeEvent }) => nativeEvent.state === State.ACTIVE && setNews('one tap')}
          onDoubleTap={({ nativeEvent }) => nativeEvent.state === State.ACTIVE && setNews('two taps')}
        >
          <Text style={{ padding: 24, backgroundColor: '#333' }}>Tap once or twice</Text>
        </KsTapElement>
      </Section>
      {device.isTV && (
        <>
          <Section title="Focus group">
            <KsNativeFocusGuideWrapper
              ref={group}
              onWrapperFocus={() => setNews('focus came')}
              onWrapperBlur={() => setNews('focus left')}
            >
              <Row>
                {CATEGORIES.map(({ title }) => (
                  <KsButton key={title} text={title} />
                ))}
              </Row>
            </KsNativeFocusGuideWrapper>
            <KsButton text="Back to the last one" onPress={() => group.current?.focusLastElement()} />
          </Section>
          <Section title="Category list">
            {CATEGORIES.map((item, index) => (
              <KsTvVerticalListItem
                key={item.title}
                item={item}
                index={index}
                onPress={({ title }) => setNews(title)}
              />
            ))}
          </Section>
          <Section title="Search keyboard">
            <KsSwiftUIKeyboard placeholder="Search" onTextChange={({ nativeEvent }) => setFound(nativeEvent.text)}>
              <Text>{`Found for "${found}"`}</Text>
            </KsSwiftUIKeyboard>
          </Section>
        </>
      )}
    </Page>
  );
}
