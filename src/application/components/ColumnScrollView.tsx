import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { themedStyles } from '../../components';
import { getColumn } from './page-side';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView>;
}

/** Scrolls all over the page, with its content in a column. */
export function ColumnScrollView({ contentContainerStyle, children, ...props }: Props) {
  return (
    <ScrollView {...props} contentContainerStyle={useStyles().column}>
      <View style={contentContainerStyle}>{children}</View>
    </ScrollView>
  );
}

const useStyles = themedStyles(({ scale }) => ({ column: { flexGrow: 1, ...getColumn(scale) } }));
