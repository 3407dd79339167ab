/*
 * Draws one sample record as a card in a given template. The record's own fields go in first, then
 * the settings shared by the samples, and last whatever the caller passed, so a caller can replace
 * a setting such as `onPress`. The card style stays out of the caller's reach, since it is put
 * together here from the template and the decorators.
 */
import { useMemo } from 'react';
import type { KsResourceCardProps } from '../../components';
import { KsResourceCard, Text, useTheme } from '../../components';
import type { samples } from './card-samples';
import { useGalleryState } from './gallery-state';
import { Labelled } from './layout';

interface SampleCardProps extends Omit<Partial<KsResourceCardProps>, 'cardStyle'> {
  decorators?: readonly string[];
  sample: (typeof samples)[number];
  template: string;
  label?: string;
}

const noteTarget = (record: KsResourceCardProps, target?: string) =>
  console.info('pressed', record.id, target ?? 'without a target');

const drawTitle: KsResourceCardProps['renderResourceMeta'] = (_key, record) => (
  <Text
    typographyToken="headline.large"
    textColorToken="onPrimary"
    style={{ position: 'absolute', bottom: 0, left: 0, padding: 16 }}
  >
    {record.getTitle?.()}
  </Text>
);

/** One record in one card template. */
export function SampleCard({
  sample,
  template,
  label = sample.name,
  decorators,
  resourceWidth,
  ...props
}: SampleCardProps) {
  const { selectDeviceType, scale } = useTheme();
  // Applies only where the caller gives no `resourceWidth`.
  const width = selectDeviceType({ Small: scale(170), Medium: scale(220) }, scale(380));
  // Keeps one object for as long as the template and the decorators are the same ones. A
  // decorators array written inline by the caller is new on each render, and so makes a new style
  // each time.
  const cardStyle = useMemo(
    () => ({ cardTemplate: template, hasFocusBorder: true, decorators }),
    [template, decorators],
  );
  return (
    <Labelled label={label}>
      <KsResourceCard
        {...sample.record}
        cardStyle={cardStyle}
        resourceWidth={resourceWidth ?? width}
        imageAspectRatio="16x9"
        preComputedPremiumStatus={sample}
        renderResourceMeta={drawTitle}
        hasTVPreferredFocus={useGalleryState() === 'focused' && sample.name === 'free'}
        onPress={noteTarget}
        {...props}
      />
    </Labelled>
  );
}
