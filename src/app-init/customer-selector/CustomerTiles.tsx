import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { getIconMap } from '../../app-theme';
import { useTheme } from '../../components';
import { device } from '../../platform/device';
import { FocusGuide } from '../../platform/focus';
import { LinearGradient } from '../../platform/gradients';
import { EDITION_KEYS } from '../../utils';
import { envsMapping } from '../environments/environments';
import { CustomerTile } from './CustomerTile';
import { chooseDeployment } from './choose-deployment';
import { scale, scaleHeight, scaleWidth } from './tile-scale';

/** Lets the viewer choose among all editions and their deployments. */
export function CustomerTiles() {
  const { colors } = useTheme();
  const { width, height } = useWindowDimensions();
  return (
    <View style={[styles.fill, { backgroundColor: colors.primary }]}>
      <BackgroundWrapper>
        <KsLogoBottom />
      </BackgroundWrapper>
      <ScrollView showsVerticalScrollIndicator={false}>
        <KsLogoTop />
        <FocusGuide autoFocus>
          <CustomerGroupWrapper isLandscape={width > height}>
            {EDITION_KEYS.map((key) => (
              <CustomerTile key={key} customerKey={key} envs={envsMapping[key]} onPress={chooseDeployment} />
            ))}
          </CustomerGroupWrapper>
        </FocusGuide>
      </ScrollView>
    </View>
  );
}

const WARM = ['#E47433', '#E47433', '#E25E28'];
const GLOW = [0.5, 0.45, 0.4, 0.35, 0.25, 0.15, 0.07, 0].map((opacity) => `rgba(212, 156, 119, ${opacity})`);

function BackgroundWrapper({ children }: { children?: ReactNode }) {
  return (
    <LinearGradient colors={WARM} start={{ x: 0.1, y: 0.0001 }} end={{ x: 0.95, y: 0.3 }} style={styles.background}>
      {device.isTV && <LinearGradient colors={GLOW} start={{ x: 0, y: 1 }} end={{ x: 0, y: 0 }} style={styles.glow} />}
      {children}
    </LinearGradient>
  );
}

function CustomerGroupWrapper({ children, isLandscape = false }: { children: ReactNode; isLandscape?: boolean }) {
  return (
    <View
      style={[
        styles.group,
        !device.isTV && isLandscape && styles.landscapeGroup,
        device.isTV ? styles.televisionGroup : undefined,
      ]}
    >
      {children}
    </View>
  );
}

function KsLogoTop() {
  const { logo: Logo } = getIconMap('zirvo');
  return device.isTV ? (
    <View style={styles.televisionLogo}>
      <Logo width={scaleWidth(272)} height={scaleHeight(60)} />
    </View>
  ) : (
    <View style={styles.logo}>
      <Logo width={scaleWidth(180)} height={scaleHeight(90)} />
    </View>
  );
}

function KsLogoBottom() {
  const { logo_secondary: Logo } = getIconMap('zirvo');
  const [left, top, side] = device.isTV ? [1810, 979, 81] : [300, 700, 50];
  return (
    <View pointerEvents="none" style={[styles.secondaryLogo, { left: scaleWidth(left), top: scaleHeight(top) }]}>
      <Logo width={scaleWidth(side)} height={scaleHeight(side)} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  background: StyleSheet.absoluteFill,
  glow: { position: 'absolute', left: 0, right: 0, bottom: 0, height: scaleHeight(561) },
  group: { width: '100%', gap: scale(16), marginTop: scaleHeight(16) },
  landscapeGroup: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  televisionGroup: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: scale(32),
    width: scaleWidth(1660),
    height: scaleHeight(309.27),
    marginLeft: scaleWidth(130),
    marginTop: scaleHeight(205),
  },
  logo: { alignSelf: 'flex-start', marginLeft: scaleWidth(20) },
  televisionLogo: { position: 'absolute', left: scaleWidth(50), top: scaleHeight(40) },
  secondaryLogo: { position: 'absolute', opacity: 0.5 },
});
