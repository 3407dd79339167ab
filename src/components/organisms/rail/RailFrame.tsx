import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { device } from '../../../platform/device';
import { FocusGuide } from '../../../platform/focus';
import { KsContainerBackground } from '../../atoms/background/KsContainerBackground';
import { KsSectionHeader } from '../../molecules/section-header/KsSectionHeader';
import type { RailProps } from './types';
import type { ResourceList } from './use-resource-list-helper';

interface RailFrameProps {
  list: ResourceList;
  /** Until it's ready only the outer view is there, so that the rail can measure itself. */
  isReady: boolean;
  title?: string;
  /** Of background and header, where they're wider than the cards' room. */
  width?: number;
  /** A column scrolls, so it can be lower than its cards. */
  isColumn?: boolean;
  hideSectionHeader?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  onPressSeeAll?: RailProps['onPressResource'];
  children: ReactNode;
}

/** What stands around a rail's row: the focus group, the background and the section header. */
export function RailFrame({
  list,
  isReady,
  title,
  width = list.measures.width,
  isColumn,
  hideSectionHeader,
  headerStyle,
  onPressSeeAll,
  children,
}: RailFrameProps) {
  const { data, listFocusRef } = list;
  const { baseCardStyle, cardStyle } = list.look;
  const { onContainerLayout } = list.measures;
  const style = isColumn && styles.column;
  const sponsored = {
    containerId: data.id,
    width,
    containerSponsor: data.sponsoredData,
    containerDecors: data.contentDecorators,
  };
  const content = isReady ? (
    <KsContainerBackground
      {...sponsored}
      cardStyle={data.cardStyle}
      containerUpdatedTime={data.updatedTime}
      style={style}
    >
      {hideSectionHeader || baseCardStyle.hideSectionHeader ? null : (
        <KsSectionHeader
          {...sponsored}
          title={title ?? data.getTitle?.()}
          subtitle={data.getDescription?.()}
          sectionHeaderTemplate={cardStyle.sectionHeaderTemplate || 'sectionHeaderTemplate1'}
          seeAllResourceData={list.seeAllResourceData}
          onPressSeeAll={onPressSeeAll}
          style={headerStyle}
        />
      )}
      {children}
    </KsContainerBackground>
  ) : null;

  return device.isTV ? (
    <FocusGuide autoFocus ref={listFocusRef} onLayout={onContainerLayout} style={style}>
      {content}
    </FocusGuide>
  ) : (
    <View ref={listFocusRef} onLayout={onContainerLayout} style={style}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({ column: { flexShrink: 1 } });
