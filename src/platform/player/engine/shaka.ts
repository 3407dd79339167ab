import type shaka from 'shaka-player/dist/shaka-player.compiled-es2021';

export type Shaka = typeof shaka;
export type ShakaPlayer = shaka.Player;
export type ShakaError = shaka.extern.Error;

type Manifest = shaka.extern.Manifest;
type ParserInterface = shaka.extern.ManifestParser.PlayerInterface;

/**
 * A live event becomes a film when it's over. The engine reads that from the manifest, but leaves the video element
 * without a length, and then nobody could jump beyond what has been loaded.
 */
const knowEnds = ({ dash, media }: Shaka) => {
  class Parser extends dash.DashParser {
    async start(uri: string, engine: ParserInterface): Promise<Manifest> {
      let known: Manifest | undefined;
      const onManifestUpdated = () => {
        if (known && !known.presentationTimeline.isDynamic()) engine.updateDuration();
        engine.onManifestUpdated();
      };
      const manifest: Manifest = await super.start(uri, { ...engine, onManifestUpdated });
      known = manifest;
      return manifest;
    }
  }
  media.ManifestParser.registerParserByMime('application/dash+xml', () => new Parser());
};

let loading: Promise<Shaka> | undefined;
/** The engine is large: it's fetched with the first film. */
export const loadShaka = (): Promise<Shaka> => {
  loading ??= import('shaka-player/dist/shaka-player.compiled-es2021.js').then(({ default: engine }) => {
    engine.polyfill.installAll();
    knowEnds(engine);
    return engine;
  });
  loading.catch(() => {
    loading = undefined;
  });
  return loading;
};
