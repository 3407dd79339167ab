// Draws twenty cards, and twenty bare views with a picture and a text, and says what each drawing took.
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { Image, ScrollView, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { ResourceClass } from '../../src/api';
import { EditionTheme } from '../../src/app-theme';
import { APP_BASE_DIMENSIONS } from '../../src/application/base-dimensions';
import { cardStyleSelector, KsResourceCard, useTheme } from '../../src/components';
import { getPreComputedCardStyle } from '../../src/components/molecules/resource-card/card-look';
import { store } from '../../src/store';
import { DimensionsListenerProvider, utilsConfigure } from '../../src/utils';

const CARDS = 20;
/**
 * These rounds run in full but aren't counted, which gives the browser time to compile the code
 * that the later ones use.
 */
const WARM_UP_ROUNDS = 30;
const ROUNDS = 60;
const WIDTH = 170;
const PICTURES = 'https://pictures.example';

const en = <Value,>(n: Value) => [{ lang: 'en', n }];

/** As after every reply of the content platform: equal records, none of whose members is the one before. */
const newRecords = () =>
  Array.from({ length: CARDS }, (_, place) =>
    ResourceClass.fromRawData({
      id: `title-${place}`,
      cty: 'movie',
      ut: '2026-11-03T08:15:00.000Z',
      lon: en(`The Long Way Home ${place}`),
      log: en(['Drama']),
      lodtg: en(['New']),
      ia: ['0-16x9'],
      rt: 6240,
    }),
  );
type Records = ReturnType<typeof newRecords>;

/**
 * These three stand outside the component so that they're the same objects at each drawing.
 * Between two drawings of a rail, only the records' members are new to a card.
 */
const CARD_STYLE = { cardTemplate: 'cardTemplate1' };
const FREE = { isPremium: false, isEntitled: true };
const ignorePress = () => {};

/**
 * The look and the card's component are found once for the rail and handed to all its cards, so
 * their cost is counted once in a drawing and not twenty times.
 */
function CardRail({ records }: { records: Records }) {
  const look = getPreComputedCardStyle(useTheme(), CARD_STYLE.cardTemplate);
  const CardComponent = cardStyleSelector(look.baseCardStyle.cardStyle);
  return records.map((record) => (
    <KsResourceCard
      key={record.id}
      {...record}
      cardStyle={CARD_STYLE}
      resourceWidth={WIDTH}
      imageAspectRatio="16x9"
      preComputedStyle={look}
      preComputedPremiumStatus={FREE}
      CardComponent={CardComponent}
      onPress={ignorePress}
    />
  ));
}

/**
 * Keeps the keys, the width and the records of the other rail. At 170 wide and 16:9, a picture is
 * about 96 high.
 */
function BareRail({ records }: { records: Records }) {
  return records.map((record) => (
    <View key={record.id} style={{ width: WIDTH }}>
      <Image source={{ uri: `${PICTURES}/${record.id}` }} style={{ width: WIDTH, aspectRatio: 16 / 9 }} />
      <Text>{record.getTitle()}</Text>
    </View>
  ));
}

/**
 * Set by the layout effect of Stage. Nothing can be drawn before Stage is mounted.
 */
let show: (content: ReactNode) => void;

function Stage() {
  const [content, setContent] = useState<ReactNode>(null);
  useLayoutEffect(() => {
    show = setContent;
  }, []);
  return <ScrollView horizontal>{content}</ScrollView>;
}

/** Milliseconds until the content stands in the page, laid out. */
function draw(content: ReactNode): number {
  const start = performance.now();
  // Without flushSync, React would put the update off, and the clock would stop before the work.
  // Reading offsetHeight then makes the browser lay the page out at once. Painting isn't included.
  flushSync(() => show(content));
  void document.body.offsetHeight;
  return performance.now() - start;
}

/**
 * Sorts in place. Of 60 values it takes index 30, the 31st smallest.
 */
const median = (values: number[]): number => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

async function measureRail(Rail: typeof CardRail | typeof BareRail) {
  // Both sets are made before the clock starts, so making records isn't part of either time.
  const records = newRecords();
  const equalRecords = newRecords();
  const first = draw(<Rail records={records} />);
  // The pictures' arrival is none of the next drawing's business.
  await pause(40);
  // The ids are equal, so React finds the same keys and updates the cards that stand there. This
  // times an update, not a second mounting. The empty drawing after it removes them, so the next
  // rail starts from nothing.
  const again = draw(<Rail records={equalRecords} />);
  draw(null);
  return { first, again };
}

/** Drawing is measured, not loading: both rails find their pictures at hand. */
async function loadPictures() {
  // Each rail gets its own second on the page, as the two don't have to ask for the same picture
  // addresses.
  for (const Rail of [BareRail, CardRail]) {
    draw(<Rail records={newRecords()} />);
    await pause(1000);
    draw(null);
  }
}

/**
 * Medians in milliseconds. The first pair is for mounting a rail, the other for updating it with
 * equal records.
 */
export interface CardTimes {
  first: number;
  firstFloor: number;
  again: number;
  againFloor: number;
}

async function measure(): Promise<CardTimes> {
  const cards = { first: [] as number[], again: [] as number[] };
  const bare = { first: [] as number[], again: [] as number[] };
  await loadPictures();
  // Counts from -30 to 59, so 90 rounds run and the 60 from zero on are kept.
  for (let round = -WARM_UP_ROUNDS; round < ROUNDS; round++) {
    for (const [Rail, times] of [
      [BareRail, bare],
      [CardRail, cards],
    ] as const) {
      const { first, again } = await measureRail(Rail);
      // Skipped only after the rail was measured, so a warm-up round does the same work as a
      // counted one.
      if (round < 0) continue;
      times.first.push(first);
      times.again.push(again);
    }
  }
  return {
    first: median(cards.first),
    firstFloor: median(bare.first),
    again: median(cards.again),
    againFloor: median(bare.again),
  };
}

// Comes before the first rendering, so that cards find these settings from the start. The
// pictures' host is the one that the runner answers itself.
utilsConfigure({ baseDimensions: APP_BASE_DIMENSIONS, imageResizerEndpoint: PICTURES, imagePath: 'image' });
const root = document.getElementById('root') as HTMLElement;
// Rendered at once, so that the stage stands before `measure` can be called from outside.
flushSync(() =>
  createRoot(root).render(
    <Provider store={store}>
      <DimensionsListenerProvider debounceMs={150} changeThreshold={10}>
        <EditionTheme customerKey="wexa" language="en">
          <Stage />
        </EditionTheme>
      </DimensionsListenerProvider>
    </Provider>,
  ),
);
// The runner calls it by this name as soon as the script is in the page.
Object.assign(window, { measure });
