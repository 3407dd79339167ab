import { useEffect } from 'react';
import { announce } from '../../platform/attention';

/** Properties of a text that a screen reader says as soon as it shows. */
export function useAlert(text: string) {
  useEffect(() => announce(text), [text]);
  return { accessibilityRole: 'alert' } as const;
}
