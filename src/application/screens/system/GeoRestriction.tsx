/*
 * Shows a full-screen notice whose help sentence comes in three pieces, with the middle one
 * highlighted. On a television that piece is plain coloured text; elsewhere it's a link that opens
 * the help desk. For as long as the page is mounted, `useAskAgain` dispatches `reloadApp` now and
 * then, so the viewer has nothing to press for another try.
 */
import { StatusBar, View } from 'react-native';
import { KsSvg, Text, themedStyles, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { device } from '../../../platform/device';
import { Pressable } from '../../../platform/focus';
import { reloadApp, useAppDispatch, useAskAgain } from '../../../store';
import { AppBackground } from '../../components/AppBackground';
import { openHelpDesk } from '../../components/links';

/** For whoever comes home, or ends a detour through another country. Those who return to the application ask at once. */
const SHORTEST_PAUSE_MS = 600_000;

/** The service isn't offered where the viewer is. A television names the website, which it can't open. */
export function GeoRestriction() {
  const { colors } = useTheme();
  const dispatch = useAppDispatch();
  // `error` is constantly true because standing on this page is itself the failure, so the asking
  // doesn't end before the page is left. With 600_000 ms the first timed try comes after ten
  // minutes, while a connection that is lost and returns brings one at once.
  useAskAgain({ error: true, askAgain: () => dispatch(reloadApp()), shortestPauseMs: SHORTEST_PAUSE_MS });
  const text = useText();
  const styles = useStyles();
  // Two backgrounds are nested: the outer one has the image and turns the safe area off, so the
  // picture isn't held back by it, and the inner one lays out the content.
  return (
    <AppBackground variant="image" isSafeArea={false}>
      <StatusBar barStyle="light-content" backgroundColor={colors.background} />
      <AppBackground style={styles.page}>
        <KsSvg svgName="logo_sm" />
        <View style={styles.texts}>
          <Text typographyToken="display.small" textColorToken="highlight4" textAlign="center">
            {text('geoRestriction.title')}
          </Text>
          <View style={styles.help}>
            <Text typographyToken="body.medium" textColorToken="highlight4">
              {text(device.isTV ? 'geoRestriction.descriptionTvosPreHighlight' : 'geoRestriction.description1')}
            </Text>
            {device.isTV ? (
              <Text typographyToken="body.medium" textColorToken="primary">
                {text('geoRestriction.descriptionTvosHighlight')}
              </Text>
            ) : (
              <Pressable accessibilityRole="link" onPress={openHelpDesk}>
                <Text typographyToken="body.medium" textColorToken="primary" style={styles.link}>
                  {text('geoRestriction.description2')}
                </Text>
              </Pressable>
            )}
            <Text typographyToken="body.medium" textColorToken="highlight4">
              {text(device.isTV ? 'geoRestriction.descriptionTvosPostHighlight' : 'geoRestriction.description3')}
            </Text>
          </View>
        </View>
      </AppBackground>
    </AppBackground>
  );
}

/**
 * `help` is a row that wraps, so the three pieces read as one sentence and can break between them
 * on a narrow screen; its gap stands for the spaces between them.
 */
const useStyles = themedStyles(({ sizes, spacings }) => ({
  page: { flex: 1, alignItems: 'center', padding: spacings.md },
  texts: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center', gap: sizes.sm },
  help: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacings.xxxs },
  link: { textDecorationLine: 'underline', textDecorationStyle: 'solid' },
}));
