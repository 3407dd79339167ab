import type { ComponentType } from 'react';
import { FocusableElement } from '../focus/browser/views/FocusableElement';
import { FocusableGroup } from '../focus/browser/views/FocusableGroup';
import { laterView } from '../later-view';
import type { NativeViews } from './contract';
import type { NativeViewProps } from './types';

/** The browser's forms of the native views of the television build. */
export const browserViews: { [Name in keyof NativeViews]?: ComponentType<NativeViewProps<Name>> } = {
  RNFocusableElement: FocusableElement,
  RNFocusableWrapperView: FocusableGroup,
  RNCatalogView: laterView(async () => (await import('./lists/CatalogView')).CatalogView),
  RNGridView: laterView(async () => (await import('./lists/GridView')).GridView),
  RNCatalogWrapperView: laterView(async () => (await import('./lists/CatalogWrapper')).CatalogWrapper),
  KsKeyboardTrigger: laterView(async () => (await import('../focus/browser/views/KeyboardTrigger')).KeyboardTrigger),
  KsKeyboardView: laterView(async () => (await import('../focus/browser/views/KeyboardView')).KeyboardView),
};
