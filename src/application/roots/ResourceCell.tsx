import { useMemo } from 'react';
import { type RawResource, ResourceClass } from '../../api';
import { KsResourceCardNative, type KsResourceCardProps } from '../../components';
import { imageTypeFromString } from '../../utils';

/** The item that a native list was given for the cell, with what the list adds. */
interface CellData extends RawResource {
  originalResource?: RawResource;
  cardStyle?: KsResourceCardProps['cardStyle'];
  /** "0-16x9" */
  calculatedAspectRatio?: string;
  /** The text of the entry that leads to a full list. */
  seeAllTitle?: string;
}

export interface ResourceCellProps {
  data?: CellData;
  resourceWidth: number;
  index: number;
}

const NO_STYLE = {};

function readRecord(data?: CellData): ResourceClass | undefined {
  if (!data) return undefined;
  try {
    return ResourceClass.fromRawData(data.originalResource ?? data);
  } catch {
    return undefined; // the cell keeps its place in the list
  }
}

/** One content card of a native list, in a tree that has a theme and texts. */
export function ResourceCell({ data, resourceWidth, index }: ResourceCellProps) {
  const record = useMemo(() => readRecord(data), [data]);
  return (
    <KsResourceCardNative
      {...record}
      resourceWidth={resourceWidth}
      cardStyle={data?.cardStyle ?? NO_STYLE}
      imageAspectRatio={data?.calculatedAspectRatio?.replace(/^\d+-/, '')}
      resourceImageType={imageTypeFromString(data?.calculatedAspectRatio?.split('-')[0])}
      seeAllTitle={data?.seeAllTitle}
      isNativeCell
      cardIndex={index}
    />
  );
}
