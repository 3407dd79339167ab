// The least that a storefront can be: the application's own requests, one after the other, and what the last of them
// brings in bare views. The page names both in `window.storefront`.
import { createRoot } from 'react-dom/client';
import { Image, ScrollView, Text, View } from 'react-native';
import type { RecordedRequest } from '../shared/measured-build';

interface Named {
  id: string;
  lon: { n: string }[];
}

const { requests, pictures } = (window as unknown as { storefront: { requests: RecordedRequest[]; pictures: string } })
  .storefront;
/** As many cards as a rail of the application draws at first. */
const CARDS = 4;
const WIDTH = 170;

const Rail = ({ rail }: { rail: Named & { cd: Named[] } }) => (
  <View>
    <Text>{rail.lon[0].n}</Text>
    <ScrollView horizontal>
      {rail.cd.slice(0, CARDS).map(({ id, lon }) => (
        <View key={id} style={{ width: WIDTH }}>
          <Image source={{ uri: pictures.replace('{id}', id) }} style={{ width: WIDTH, aspectRatio: 16 / 9 }} />
          <Text>{lon[0].n}</Text>
        </View>
      ))}
    </ScrollView>
  </View>
);

async function open() {
  let reply = '';
  for (const { url, method, headers, body } of requests)
    reply = await (await fetch(url, { method, headers, body })).text();
  const rails: (Named & { cd: Named[] })[] = JSON.parse(reply).data.t[0].c;
  createRoot(document.getElementById('root') as HTMLElement).render(
    <ScrollView>
      {rails.map((rail) => (
        <Rail key={rail.id} rail={rail} />
      ))}
    </ScrollView>,
  );
}
void open();
