import { type ReactNode, useEffect, useRef } from 'react';
import { type FocusGuideMethods, StyleSheet, type View } from 'react-native';
import { device } from '../device';
import { FocusGuide } from './FocusGuide';

export interface FocusPageProps {
  /** Calls the listener whenever the page has come to the front, and answers with what ends that. */
  onAppear: (listener: () => void) => () => void;
  children: ReactNode;
}

function RememberingPage({ onAppear, children }: FocusPageProps) {
  const page = useRef<View & FocusGuideMethods>(null);
  const hasBeenUsed = useRef(false);
  useEffect(() => onAppear(() => hasBeenUsed.current && page.current?.requestTVFocus()), [onAppear]);
  return (
    <FocusGuide
      ref={page}
      autoFocus
      onFocus={() => {
        hasBeenUsed.current = true;
      }}
      style={styles.page}
    >
      {children}
    </FocusGuide>
  );
}

const ForgetfulPage = ({ children }: FocusPageProps) => children;

/**
 * A page that a remote control comes back to: the focus returns to where it was there. Apple's televisions see to that
 * themselves; Android forgets it with the page that is covered.
 */
export const FocusPage = device.isTV && device.system === 'android' ? RememberingPage : ForgetfulPage;

const styles = StyleSheet.create({ page: { flex: 1 } });
