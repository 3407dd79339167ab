import { useState } from 'react';
import { usePlayerStore } from '../../player';

/** The record that plays. What has just ended stays until something else plays. */
export function usePlayedRecord() {
  const resource = usePlayerStore((state) => state.resource);
  const [last, setLast] = useState(resource);
  if (resource && resource !== last) setLast(resource);
  return resource ?? last;
}
