import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KsAnalyticsInstance } from '../../../analytics';
import type { ResourceRecord } from '../../../api';
import { PROGRAM_LIST_VIEW, type ProgramListViewProps } from '../../../platform/guide';
import { nativeView } from '../../../platform/native';
import { getProgramData } from '../../../utils';
import { adaptNativeProgram } from '../../functions';

export interface KsTabbedProgramGuideProps {
  /** The programmes of one channel. */
  data: ResourceRecord[];
  horizontalGap?: number;
  /** The height of a card divided by its width. */
  cardAspectRatio?: number;
  numberOfCardsVisible?: number;
  autoScrollToLiveProgram?: boolean;
  showPastPrograms?: boolean;
  showFocusBorder?: boolean;
  refreshIntervalMs?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPlayResource?: (program: ResourceRecord, source: string) => void;
}

/** A strip of one channel's programmes. The one on air can be played. */
export function KsTabbedProgramGuide({
  data,
  horizontalGap,
  cardAspectRatio = 0.3,
  numberOfCardsVisible = 2.2,
  autoScrollToLiveProgram = false,
  showPastPrograms = false,
  showFocusBorder = false,
  refreshIntervalMs = 60_000,
  containerStyle,
  onPlayResource,
}: KsTabbedProgramGuideProps) {
  const [ProgramList] = useState(() => nativeView(PROGRAM_LIST_VIEW));
  const programs = useMemo(() => data.map((program, index) => adaptNativeProgram(program, index)), [data]);
  const press: ProgramListViewProps['onItemPress'] = ({ nativeEvent }) => {
    const program = getProgramData(data, nativeEvent.program);
    if (!program) return;
    void KsAnalyticsInstance.setAttributesGroup('resource', program);
    void KsAnalyticsInstance.reportEvent('EPG_ITEM_CLICK');
    if (nativeEvent.isLive) onPlayResource?.(program, 'up-next');
  };
  if (!ProgramList) return null;
  return (
    <View style={styles.fill}>
      <ProgramList
        data={programs}
        spacing={horizontalGap}
        aspectRatio={cardAspectRatio}
        numberOfCardsVisible={numberOfCardsVisible}
        autoScrollToLiveProgram={autoScrollToLiveProgram}
        showPastPrograms={showPastPrograms}
        showFocusBorder={showFocusBorder}
        refreshIntervalMs={refreshIntervalMs}
        style={[styles.fill, containerStyle]}
        onItemPress={press}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
