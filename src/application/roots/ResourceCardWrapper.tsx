import { HostedPart } from './HostedPart';
import { ResourceCell, type ResourceCellProps } from './ResourceCell';

/** One content card in a cell of a native rail or grid. */
export const ResourceCardWrapper = (props: ResourceCellProps) => (
  <HostedPart>
    <ResourceCell {...props} />
  </HostedPart>
);
