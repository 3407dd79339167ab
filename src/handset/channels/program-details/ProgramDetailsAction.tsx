import { View } from 'react-native';
import { KsButton, KsIcon, type SpacingToken, Text, themedStyles, useTheme } from '../../../components';
import { useFavorite } from '../../../details';
import { useText } from '../../../localization';
import { navigationSDK } from '../../../navigation';
import { useAppSelector } from '../../../store';
import { type ResourceRecord, ResourceType } from '../../../types';
import { hasAccount } from '../../../utils';
import { playChannel } from './play-channel';
import { useProgramUpNextDisplay } from './use-program-up-next-display';

const TITLE_KINDS: Readonly<Partial<Record<string, ResourceType>>> = {
  series: ResourceType.TVSeries,
  movie: ResourceType.Movie,
};

interface Props {
  resource?: ResourceRecord;
  channelId?: string;
  /** Ends what plays below the sheet. */
  onBeforeNavigateToDetails?: () => void;
}

/** What the viewer can do about a programme: see its channel, or the film or series that it shows. */
export function ProgramDetailsAction({ resource, channelId, onBeforeNavigateToDetails }: Props) {
  const text = useText();
  const styles = useStyles();
  const { scale, selectDeviceType } = useTheme();
  const byScreen = <Value,>(large: Value, small: Value) => selectDeviceType({ Medium: large, Large: large }, small);
  const iconSpacing = scale(byScreen(8, 6));
  const largeIcon = scale(byScreen(28, 22));
  const smallIcon = scale(byScreen(18, 16));

  const { isCurrentProgram, startsInText } = useProgramUpNextDisplay(resource, channelId);
  const isSignedIn = useAppSelector(({ user }) => hasAccount(user.userType));
  const { linkedIdentifier, programType = '' } = resource?.programInfo ?? {};
  const resourceType = linkedIdentifier ? TITLE_KINDS[programType] : undefined;
  const { favStatus, onPress: toggleFavorite } = useFavorite(linkedIdentifier, isSignedIn && !!resourceType);

  const openDetails = () => {
    onBeforeNavigateToDetails?.();
    navigationSDK.goBack();
    navigationSDK.navigate('DetailsScreen', { resourceId: linkedIdentifier, resourceType });
  };
  const titleButton = {
    variant: 'filled',
    styleKey: 'secondary',
    typographyToken: 'body.xLarge',
    iconSpacing,
  } as const;
  return (
    <View style={styles.column}>
      {startsInText ? (
        <Text
          typographyToken="label.small"
          textColorToken="text5"
          textSizeToken="xxs"
          letterSpacing={0.6}
          textTransformStyle="capitalize"
        >
          {startsInText}
        </Text>
      ) : null}
      {resource && (
        <KsButton
          variant="filled"
          styleKey="primary"
          typographyToken="body.xLarge"
          textTransformStyle="uppercase"
          justifyContent="center"
          iconSpacing={iconSpacing}
          padding={byScreen<SpacingToken[]>(['xxxs'], ['xxs', 'zero'])}
          text={text(isCurrentProgram ? 'programDetails.watchNow' : 'programDetails.goToChannel')}
          icon={isCurrentProgram ? <KsIcon iconName="ic_adPlay" size={largeIcon} color="highlight4" /> : undefined}
          onPress={() => channelId && playChannel(channelId)}
        />
      )}
      {resourceType && (
        <View style={styles.row}>
          <View style={styles.half}>
            <KsButton
              {...titleButton}
              justifyContent="center"
              padding={byScreen<SpacingToken[] | undefined>(['space10'], undefined)}
              text={text('programDetails.details')}
              icon={<KsIcon iconName="info" size={smallIcon} color="highlight4" />}
              onPress={openDetails}
            />
          </View>
          <View style={styles.half}>
            <KsButton
              {...titleButton}
              justifyContent="center"
              aria-pressed={favStatus}
              padding={byScreen<SpacingToken[] | undefined>(['xxxs'], undefined)}
              text={text('programDetails.myList')}
              icon={
                <View style={[styles.icon, { width: largeIcon, height: largeIcon }]}>
                  <KsIcon
                    iconName={favStatus ? 'ic_tick' : 'add'}
                    size={favStatus ? largeIcon : smallIcon}
                    color="highlight4"
                  />
                </View>
              }
              onPress={toggleFavorite}
            />
          </View>
        </View>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ selectDeviceType, spacings }) => {
  const gap = selectDeviceType({ Small: spacings.msm }, spacings.sm);
  return {
    column: { gap, marginTop: selectDeviceType({ Small: spacings.zero }, spacings.xxs) },
    row: { flexDirection: 'row', gap },
    half: { flex: 1 },
    icon: { alignItems: 'center', justifyContent: 'center' },
  };
});
