import { type ComponentType, useState } from 'react';
import { PlayerSDKInstance } from '../player-sdk';

type ListProps = Record<string, unknown>;

/** Draws a list of programmes, which can play them. */
export function ProgramListWrapperWidget(props: ListProps & { ListComponent: ComponentType<ListProps> }) {
  const [onPlayResource] = useState(() => PlayerSDKInstance.getPlayerController()?.onPlayResource);
  const { ListComponent } = props;
  return <ListComponent {...props} onPlayResource={onPlayResource} />;
}
