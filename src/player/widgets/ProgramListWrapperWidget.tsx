import { type ComponentType, useState } from 'react';
import { playerContext } from '../context';

type ListProps = Record<string, unknown>;

/** Draws a list of programmes, which can play them. */
export function ProgramListWrapperWidget(props: ListProps & { ListComponent: ComponentType<ListProps> }) {
  const [onPlayResource] = useState(() => playerContext.config?.playerController?.onPlayResource);
  const { ListComponent } = props;
  return <ListComponent {...props} onPlayResource={onPlayResource} />;
}
