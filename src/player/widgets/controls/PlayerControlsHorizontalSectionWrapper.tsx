import { StyleSheet } from 'react-native';
import { KsContainer, type KsContainerProps } from '../../../components';

type Props = Pick<KsContainerProps, 'style' | 'margin' | 'padding' | 'backgroundGradient' | 'onLayout' | 'children'>;

/** One group of controls: the top bar, the middle or the bottom bar. */
export const PlayerControlsHorizontalSectionWrapper = ({ style, ...box }: Props) => (
  <KsContainer {...box} style={[styles.section, style]} />
);

const styles = StyleSheet.create({ section: { justifyContent: 'space-around' } });
