import { VectorAnimation } from '../../vector-animation';
import type { LiveProgramIcon } from '../types';

const documents = new Map<string, object>();

/** A text is read once, however many cards show it. */
const readDocument = (text: string) => {
  let document = documents.get(text);
  if (!document) documents.set(text, (document = JSON.parse(text) as object));
  return document;
};

/** Marks a programme that is on air. */
export const LiveSign = ({ icon, size = 16 }: { icon: LiveProgramIcon; size?: number }) => (
  <VectorAnimation source={readDocument(icon.lottie)} size={size} />
);
