import { useSvgs } from './registries';

/** Draws a vector image of the edition by name; the drawing gets every property. An unknown name draws nothing. */
export function KsSvg(props: { svgName: string; [property: string]: unknown }) {
  const Drawing = useSvgs()[props.svgName];
  return Drawing ? <Drawing {...props} /> : null;
}
