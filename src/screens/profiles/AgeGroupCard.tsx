import type { ReactNode } from 'react';
import { View } from 'react-native';
import { KsSettingsCard, Text, themedStyles } from '../../components';
import { useText } from '../../localization';

interface Props {
  selectComponent: ReactNode;
  showPG: boolean;
  pgState: boolean;
  onEnablePGToggle: (isAllowed: boolean) => void;
}

/** What a child's profile may watch. */
export function AgeGroupCard({ selectComponent, showPG, pgState, onEnablePGToggle }: Props) {
  const text = useText();
  const styles = useStyles();
  return (
    <View style={styles.panel}>
      <Text typographyToken="headline.small" textColorToken="highlight4">
        {text('profile.ageSelection.allowedShows')}
      </Text>
      {selectComponent}
      {showPG ? (
        <KsSettingsCard
          styleKey="settingsCard2"
          title={text('profile.ageSelection.kidsSelectionPGTitle')}
          subtitle={text('profile.ageSelection.kidsSelectionPGDesc')}
          toggle={pgState}
          onToggle={onEnablePGToggle}
        />
      ) : null}
    </View>
  );
}

const useStyles = themedStyles(({ colors, radius, spacings }) => ({
  panel: {
    width: '100%',
    gap: spacings.sm,
    padding: spacings.msm,
    borderWidth: 1,
    borderRadius: radius.md,
    borderColor: colors.selection2,
  },
}));
