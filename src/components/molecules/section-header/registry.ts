import type { ComponentType } from 'react';
import { KsDefaultSectionHeader } from './KsDefaultSectionHeader';
import type { SectionHeaderProps } from './types';

export const sectionHeaderRecord: Readonly<Record<string, ComponentType<SectionHeaderProps>>> = {
  sectionHeaderStyle1: KsDefaultSectionHeader,
};

export const sectionHeaderStyleSelector = (key?: string | null): ComponentType<SectionHeaderProps> =>
  key && Object.hasOwn(sectionHeaderRecord, key) ? sectionHeaderRecord[key] : KsDefaultSectionHeader;
