/*
 * Exercises the image component with generated pictures and with a path meant to fail. One index
 * drives the first three samples, so a press of the button swaps them together, while separate
 * state counts failures and switches the width of the resizing sample.
 */
import { useState } from 'react';
import { KsButton, KsImage, Text, useTheme } from '../../src/components';
import { Labelled, Page, Row, Section } from '../layout';

/**
 * The markup is percent-encoded because a bare # in a colour would start the fragment of the
 * address and cut the picture off. The text goes in unescaped, so it must not contain < or &.
 */
const picture = (text: string, colour: string, width = 320, height = 180) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${colour}"/><text x="20" y="60" font-size="40" fill="white">${text}</text></svg>`,
  )}`;

const TITLES = [picture('Ferry', '#27548a'), picture('Harbour', '#8a2746'), picture('Lighthouse', '#278a5b')];
const MISSING = '/no-such-picture.jpg';

export default function ImagesPage() {
  const { scale } = useTheme();
  // Stays within TITLES by remainder: with three pictures, index 2 is followed by (2 + 1) % 3 = 0.
  const [index, setIndex] = useState(0);
  const [isWide, setIsWide] = useState(false);
  // Raised through an updater function, so two errors reported before the next render count as
  // two.
  const [failures, setFailures] = useState(0);
  const width = scale(160);
  return (
    <Page>
      <Section title="States">
        <Row>
          <Labelled label="fades in">
            <KsImage source={TITLES[index]} width={width} aspectRatio={16 / 9} showPlaceholder />
          </Labelled>
          <Labelled label="ratio of the picture">
            <KsImage source={TITLES[index]} width={width} />
          </Labelled>
          <Labelled label="by height">
            <KsImage source={TITLES[index]} height={scale(60)} aspectRatio={16 / 9} style={{ borderRadius: 8 }} />
          </Labelled>
          <Labelled label="fallback">
            <KsImage source={MISSING} fallbackSource={TITLES[2]} width={width} aspectRatio={16 / 9} showPlaceholder />
          </Labelled>
          <Labelled label={`fails (${failures})`}>
            <KsImage
              source={MISSING}
              width={width}
              aspectRatio={16 / 9}
              showPlaceholder
              placeholderColor="#6b7a90"
              onError={() => setFailures((count) => count + 1)}
            />
          </Labelled>
        </Row>
        <KsButton styleKey="primary" text="Next title" onPress={() => setIndex((index + 1) % TITLES.length)} />
      </Section>
      <Section title="Resize">
        <KsImage source={TITLES[0]} width={isWide ? width * 2 : width} aspectRatio={16 / 9} animateResize />
        <Text typographyToken="label.medium">{isWide ? 'wide' : 'narrow'}</Text>
        <KsButton styleKey="secondary" text="Resize" onPress={() => setIsWide(!isWide)} />
      </Section>
    </Page>
  );
}
