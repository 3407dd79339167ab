import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { KsResourceCard, type KsResourceCardProps, Text, useTheme } from '../src/components';
import type { samples } from './card-samples';
import { useGalleryState } from './gallery-state';
import { Labelled } from './layout';

interface SampleCardProps extends Omit<Partial<KsResourceCardProps>, 'cardStyle'> {
  decorators?: readonly string[];
  sample: (typeof samples)[number];
  template: string;
}

const noteTarget = (record: KsResourceCardProps, target?: string) =>
  console.info('pressed', record.id, target ?? 'without a target');

const drawTitle: KsResourceCardProps['renderResourceMeta'] = (key, record) => (
  <Text
    typographyToken="headline.large"
    textColorToken="onPrimary"
    style={key === 'cardStyle5' ? styles.overPicture : styles.title}
  >
    {record.getTitle?.()}
  </Text>
);

/** One record in one card template. */
export function SampleCard({ sample, template, decorators, resourceWidth, ...props }: SampleCardProps) {
  const { molecules, selectDeviceType, scale } = useTheme();
  const width = resourceWidth ?? selectDeviceType({ Small: scale(170), Medium: scale(220) }, scale(380));
  const cardStyle = useMemo(
    () => ({ cardTemplate: template, hasFocusBorder: true, decorators }),
    [template, decorators],
  );
  // A card that is a row of its list is as wide as the list.
  const isRow = molecules.cards?.[template]?.direction === 'row';
  return (
    <View style={isRow && { width }}>
      <Labelled label={sample.name}>
        <KsResourceCard
          {...sample.record}
          cardStyle={cardStyle}
          resourceWidth={width}
          imageAspectRatio="16x9"
          preComputedPremiumStatus={sample}
          renderResourceMeta={drawTitle}
          hasTVPreferredFocus={useGalleryState() === template && sample.name === 'free'}
          onPress={noteTarget}
          {...props}
        />
      </Labelled>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { padding: 16 },
  overPicture: { position: 'absolute', bottom: 0, left: 0, padding: 16 },
});
