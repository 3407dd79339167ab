import { memo, useCallback } from 'react';
import { KsEpg, type KsEpgProps } from '../../components';

/** The programme guide, for the screen of the channels. */
export const EPGWrapperWidget = memo(function EPGWrapperWidget({
  onProgramPress,
  onChannelPress,
  ...guide
}: KsEpgProps) {
  const pressProgram = useCallback<NonNullable<KsEpgProps['onProgramPress']>>(
    (program, channel) => void onProgramPress?.(program, channel),
    [onProgramPress],
  );
  const pressChannel = useCallback<NonNullable<KsEpgProps['onChannelPress']>>(
    (channel, program) => void onChannelPress?.(channel, program),
    [onChannelPress],
  );
  return <KsEpg {...guide} onProgramPress={pressProgram} onChannelPress={pressChannel} />;
});
