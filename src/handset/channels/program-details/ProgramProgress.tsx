import { useState } from 'react';
import { View } from 'react-native';
import { KsProgressBar, Text, themedStyles } from '../../../components';
import type { ResourceRecord } from '../../../types';
import { getProgramProgress } from './program-texts';

/** How far the programme had got when the sheet opened. */
export function ProgramProgress({ resource }: { resource: ResourceRecord }) {
  const styles = useStyles();
  const [{ progress, timeRemaining }] = useState(() => getProgramProgress(resource));
  if (progress === 0) return null;
  return (
    <View style={styles.row}>
      <View style={styles.bar}>
        <KsProgressBar
          progress={progress}
          radius="full"
          margin={['zero', 'zero', 'zero', 'zero']}
          backgroundColor="white35"
          fillRadius="zero"
          position="bottom"
          height={4}
          progressColor="redVar2"
          animatedProgressBar
        />
      </View>
      {timeRemaining ? (
        <Text
          typographyToken="label.small"
          textColorToken="text5"
          textSizeToken="xxs"
          letterSpacing={0.6}
          textTransformStyle="capitalize"
        >
          {timeRemaining}
        </Text>
      ) : null}
    </View>
  );
}

const useStyles = themedStyles(({ spacings }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacings.msm },
  bar: { flex: 1 },
}));
