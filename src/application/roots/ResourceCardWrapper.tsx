import { LocalizedTextsProvider } from '../../components';
import { useAppSelector } from '../../store';
import { SupportedScreenOrientation } from '../../types';
import { HostedRoot, useHostedUtilities } from './HostedRoot';
import { ResourceCell, type ResourceCellProps } from './ResourceCell';

function Cell(props: ResourceCellProps) {
  useHostedUtilities(SupportedScreenOrientation.Portrait);
  const strings = useAppSelector(({ localization }) => localization?.strings);
  return (
    <LocalizedTextsProvider localizedTexts={strings}>
      <ResourceCell {...props} />
    </LocalizedTextsProvider>
  );
}

/** One content card in a cell of a native rail or grid. */
export const ResourceCardWrapper = (props: ResourceCellProps) => (
  <HostedRoot>
    <Cell {...props} />
  </HostedRoot>
);
