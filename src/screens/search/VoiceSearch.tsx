import { View } from 'react-native';
import { KsIconButton, Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { useText } from '../../localization';
import type { VoiceErrorState } from '../../search';
import { Mic } from './Mic';

const MIC_SIZE = 120;
const MIC_ICON_SIZE = 80;
const GAP = 38;

interface Props {
  voiceErrorState?: VoiceErrorState;
  /** What has been understood so far. */
  searchText: string;
  onRetry: () => void;
  onClose: () => void;
}

/** Covers the page while the viewer speaks, and offers another try if nothing was understood. */
export function VoiceSearch({ voiceErrorState, searchText, onRetry, onClose }: Props) {
  const text = useText();
  const styles = useStyles();
  const { spacings } = useTheme();
  const { insets } = useKsSafeAreaInsets();
  const hasFailed = voiceErrorState !== undefined;
  return (
    <View style={[styles.page, { marginBottom: insets.bottom + (spacings.md ?? 0) }]}>
      <View style={styles.heard}>
        <Text
          typographyToken="body.small"
          textSizeToken="lg"
          fontWeight="400"
          textColorToken="text1"
          textAlign="center"
          numberOfLines={2}
          style={styles.line}
          aria-live="polite"
        >
          {hasFailed ? text('search.voiceSearchFailed') : searchText || text('search.voiceSearchActive')}
        </Text>
      </View>
      <View style={styles.controls}>
        <Mic
          size={MIC_SIZE}
          micSize={MIC_ICON_SIZE}
          isActive
          color={hasFailed ? 'whiteAlpha10' : 'redVar3'}
          disabled={!hasFailed}
          label={text('names.voiceSearch')}
          onPress={onRetry}
        />
        <Text typographyToken="body.small" textColorToken="text1" textAlign="center">
          {hasFailed ? text('search.voiceSearchFailedSubtitle') : ' '}
        </Text>
      </View>
      <KsIconButton
        iconName="ic_close"
        size="md"
        color="text1"
        accessibilityLabel={text('common.close')}
        onPress={onClose}
      />
    </View>
  );
}

const useStyles = themedStyles(({ scale, spacings }) => ({
  page: { flex: 1, alignItems: 'center', gap: scale(GAP) },
  heard: { flex: 1, width: '70%', justifyContent: 'center' },
  line: { width: '100%' },
  controls: { alignItems: 'center', gap: spacings.sm },
}));
