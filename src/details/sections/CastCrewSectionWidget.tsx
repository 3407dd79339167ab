import { View } from 'react-native';
import { type CardStyle, KsResourceCard, Text, themedStyles } from '../../components';
import { useAppSelector } from '../../store';

interface Props {
  cardStyle?: CardStyle;
  /** Room for the closed menu. */
  drawerWidth?: number;
  /** Stands where nobody is known. */
  naString?: string;
  directorString?: string;
  studioString?: string;
}

const CARD_WIDTH = 150;

const useStyles = themedStyles(({ spacings }, drawerWidth?: number) => {
  const { xl = 0, xs = 0, sm } = spacings;
  return {
    section: { paddingLeft: drawerWidth, paddingTop: xl },
    cast: { flexDirection: 'row', gap: xs },
    crew: { paddingTop: xl + xs },
    line: { flex: 1, flexDirection: 'row', paddingVertical: sm },
    heading: { flex: 0.1 },
    names: { flex: 0.9 },
  };
});

/** Who made the selected record: the cast as cards, directors and studios as lines. */
export function CastCrewSectionWidget({ cardStyle, drawerWidth, naString, directorString, studioString }: Props) {
  const styles = useStyles(drawerWidth);
  const resource = useAppSelector(({ resources }) => resources.selectedResource);

  const renderLine = (heading?: string, names: string[] = []) => (
    <View style={styles.line}>
      <View style={styles.heading}>
        <Text typographyToken="body.xLarge" textColorToken="onPrimary">
          {heading}
        </Text>
      </View>
      <View style={styles.names}>
        <Text typographyToken="body.medium" textColorToken="onPrimary">
          {names.join(', ') || naString}
        </Text>
      </View>
    </View>
  );
  return (
    <View style={styles.section}>
      <View style={styles.cast}>
        {resource?.cast?.map(({ id, getName, imageUrl }) => (
          // Not every card shows the name.
          <View key={id} role="img" aria-label={getName()}>
            <KsResourceCard
              id={id}
              getTitle={getName}
              resourceWidth={CARD_WIDTH}
              cardStyle={{ enableTouch: false, ...cardStyle }}
              imageAspectRatio={imageUrl?.replace(/^\d+-/, '') ?? ''}
            />
          </View>
        ))}
      </View>
      <View style={styles.crew}>
        {renderLine(
          directorString,
          resource?.directors?.map(({ getName }) => getName()),
        )}
        {renderLine(studioString, resource?.getProductionHouse?.())}
      </View>
    </View>
  );
}
