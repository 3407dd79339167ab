import type { SvgProps } from '../../platform/vector';

/** What a drawing gets from whoever asked for it by name. */
export interface ImageProps extends SvgProps {
  svgName?: string;
}

/** The rest, without the name: that isn't for the page. */
export function drawingProps(props: ImageProps): SvgProps {
  const rest: ImageProps = { ...props };
  delete rest.svgName;
  return rest;
}
