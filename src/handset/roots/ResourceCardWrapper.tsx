import { useMemo } from 'react';
import { type RawResource, ResourceClass } from '../../api';
import { KsResourceCardNative, type KsResourceCardProps, LocalizedTextsProvider } from '../../components';
import { useAppSelector } from '../../store';
import { SupportedScreenOrientation } from '../../types';
import { HostedRoot, useHostedUtilities } from './HostedRoot';

/** The item that a native list was given for the cell, with what the list adds. */
interface CellData extends RawResource {
  originalResource?: RawResource;
  cardStyle?: KsResourceCardProps['cardStyle'];
  /** "0-16x9" */
  calculatedAspectRatio?: string;
}

interface Props {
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

function Cell({ data, resourceWidth, index }: Props) {
  useHostedUtilities(SupportedScreenOrientation.Portrait);
  const strings = useAppSelector(({ localization }) => localization?.strings);
  const record = useMemo(() => readRecord(data), [data]);
  return (
    <LocalizedTextsProvider localizedTexts={strings}>
      <KsResourceCardNative
        {...record}
        resourceWidth={resourceWidth}
        cardStyle={data?.cardStyle ?? NO_STYLE}
        imageAspectRatio={data?.calculatedAspectRatio?.replace(/^\d+-/, '')}
        isNativeCell
        cardIndex={index}
      />
    </LocalizedTextsProvider>
  );
}

/** One content card in a cell of a native rail or grid. */
export const ResourceCardWrapper = (props: Props) => (
  <HostedRoot>
    <Cell {...props} />
  </HostedRoot>
);
