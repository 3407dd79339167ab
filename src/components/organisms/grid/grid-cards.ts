import { type ComponentType, useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import type { ResourceRecord } from '../../../api';
import type { ImageType } from '../../../types';
import { type EntitlementAnswers, useEntitlementAnswers } from '../../events';
import type { CardStyle } from '../../functions';
import { getPreComputedCardStyle, type PreComputedCardStyle } from '../../molecules/resource-card/card-look';
import { type CardStyles, createCardStyles } from '../../molecules/resource-card/card-styles';
import { KsResourceCard } from '../../molecules/resource-card/KsResourceCard';
import { cardStyleSelector } from '../../molecules/resource-card/registry';
import type { CardTemplateProps, KsResourceCardProps } from '../../molecules/resource-card/types';
import { useLatest } from '../../shared/use-latest';
import { useTheme } from '../../theme';
import type { KsGridProps } from './types';

/** What all cards of a grid have in common. A new one draws them again. */
export interface GridCards {
  Card: ComponentType<KsResourceCardProps>;
  width: number;
  imageAspectRatio: string;
  imageType?: ImageType;
  cardStyles: CardStyles;
  /** Of the entry that leads to the full list. */
  seeAllStyle: CardStyle;
  statusOf: EntitlementAnswers;
  preComputedStyle?: PreComputedCardStyle;
  CardComponent?: ComponentType<CardTemplateProps>;
  focusesFirst: boolean;
  press: (resource: ResourceRecord, index: number) => void;
  focus: (resource: ResourceRecord, index: number) => void;
}

const ratioOf = (key: string) => key.replace(/^\d+-/, '');

export function useGridCards(props: KsGridProps, width: number): GridCards {
  const { data, cardTemplate, hasFocusBorder, imageAspectRatio = '0-16x9', shouldFocusOn1stItem = false } = props;
  const { CustomRenderItem: Card = KsResourceCard, imageType } = props;
  const theme = useTheme();
  const preComputedStyle = cardTemplate ? getPreComputedCardStyle(theme, cardTemplate) : undefined;
  // Another first record means another list: what was answered for the last one is out of date.
  const statusOf = useEntitlementAnswers(data?.[0]?.id);
  const latest = useLatest(props);

  return useMemo(() => {
    const key = preComputedStyle?.baseCardStyle.cardStyle;
    return {
      Card,
      width,
      imageAspectRatio: ratioOf(imageAspectRatio),
      imageType,
      cardStyles: createCardStyles({ hasFocusBorder, cardTemplate }),
      seeAllStyle: { hasFocusBorder, cardTemplate: 'seeAllCardTemplate' },
      statusOf,
      preComputedStyle,
      CardComponent: key ? cardStyleSelector(key) : undefined,
      focusesFirst: shouldFocusOn1stItem,
      press: (resource, index) => latest.current.onResourcePress?.(resource, index, latest.current.context),
      focus: (resource, index) => latest.current.onFocused?.(resource, index),
    };
  }, [
    Card,
    width,
    imageAspectRatio,
    imageType,
    hasFocusBorder,
    cardTemplate,
    statusOf,
    preComputedStyle,
    shouldFocusOn1stItem,
    latest,
  ]);
}

/** What both forms of the list get. */
export interface GridListProps {
  grid: KsGridProps;
  data: readonly ResourceRecord[];
  cards: GridCards;
  columns: number;
  separator: number;
  rowSeparator: number;
  insets?: ViewStyle;
  onEndReached: () => void;
}
