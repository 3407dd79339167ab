import { useState } from 'react';
import type { KsAlertProps } from './KsDefaultAlert';
import { alertStyleSelector } from './registry';

/** The alert that was registered for the style when it was first drawn. */
export function KsAlert(props: KsAlertProps) {
  const [Alert] = useState(() => alertStyleSelector(props.alertStyle));
  return <Alert {...props} />;
}
