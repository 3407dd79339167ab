import { useEffect } from 'react';
import { Text, type TextProps, useIsScreenCurrent } from '../../components';
import { showPageName } from '../../platform/page-look';

/** Calls the page so in the browser's tab and history, for as long as it's in front. */
export function usePageName(name: string | undefined): void {
  const isInFront = useIsScreenCurrent();
  useEffect(() => (name && isInFront ? showPageName(name) : undefined), [name, isInFront]);
}

/** The heading of a page, which is also its name. */
export function PageTitle({ children, ...look }: Omit<TextProps, 'children'> & { children: string | undefined }) {
  usePageName(children);
  return (
    <Text role="heading" {...look}>
      {children}
    </Text>
  );
}
