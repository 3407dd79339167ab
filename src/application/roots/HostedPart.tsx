import type { ReactNode } from 'react';
import { LocalizedTextsProvider } from '../../components';
import { useAppSelector } from '../../store';
import { SupportedScreenOrientation } from '../../types';
import { HostedRoot, useHostedUtilities } from './HostedRoot';

function Texts({ children }: { children: ReactNode }) {
  useHostedUtilities(SupportedScreenOrientation.Portrait);
  const strings = useAppSelector(({ localization }) => localization?.strings);
  return <LocalizedTextsProvider localizedTexts={strings}>{children}</LocalizedTextsProvider>;
}

/** A part of the application with its texts, in a tree that a native view hosts. */
export const HostedPart = ({ children }: { children: ReactNode }) => (
  <HostedRoot>
    <Texts>{children}</Texts>
  </HostedRoot>
);
