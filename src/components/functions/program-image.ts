interface ImageAsset {
  w?: number | string;
  h?: number | string;
  u?: string;
}

interface RecordWithImages {
  programInfo?: { externalImageAssets?: readonly ImageAsset[] | null } | null;
}

/** Address of the first programme image of an aspect ratio, compared to two decimals. */
export function getProgramImage(record: RecordWithImages, aspectRatio: number): string | undefined {
  const wanted = aspectRatio.toFixed(2);
  const assets = record.programInfo?.externalImageAssets;
  return assets?.find(({ w, h }) => (Number(w) / Number(h)).toFixed(2) === wanted)?.u;
}
