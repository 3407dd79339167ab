import type { ResourceRecord } from '../../api';
import { DescriptionWidget } from '../../details';

const LINES = 3;

/** What the title is about, which opens to its full length. */
export const Description = ({ resource }: { resource: ResourceRecord }) => (
  <DescriptionWidget
    resource={resource}
    showFullDescription
    numberOfLines={LINES}
    typography="headline.large"
    readMoreTextStyle="label.small"
    textColor="text1"
  />
);
