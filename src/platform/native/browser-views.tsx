import type { ComponentType } from 'react';
import { FocusableElement } from '../focus/browser/views/FocusableElement';
import { FocusableGroup } from '../focus/browser/views/FocusableGroup';
import { laterView } from '../later-view';

/** The browser's forms of the native views of the television build. */
const VIEWS: Record<string, ComponentType<never>> = {
  RNFocusableElement: FocusableElement,
  RNFocusableWrapperView: FocusableGroup,
  RNCatalogView: laterView(async () => (await import('./lists/CatalogView')).CatalogView),
  RNGridView: laterView(async () => (await import('./lists/GridView')).GridView),
  RNCatalogWrapperView: laterView(async () => (await import('./lists/CatalogWrapper')).CatalogWrapper),
  KsKeyboardTrigger: laterView(async () => (await import('../focus/browser/views/KeyboardTrigger')).KeyboardTrigger),
  KsKeyboardView: laterView(async () => (await import('../focus/browser/views/KeyboardView')).KeyboardView),
};
export const browserView = (name: string): ComponentType<never> | null =>
  Object.hasOwn(VIEWS, name) ? VIEWS[name] : null;
