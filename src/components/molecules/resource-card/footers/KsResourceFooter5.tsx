import { Text } from '../../../atoms/Text';
import { useTheme } from '../../../theme';
import type { ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { getFooterStyle, plainTextStyle } from './footer-style';

/** Title and genres in the middle. */
export function KsResourceFooter5({ resource, footerTemplate, focused }: ResourceFooterProps) {
  const style = getFooterStyle(useTheme(), footerTemplate);
  const { metaStyle, highlightOnFocus, opacity } = style;
  return (
    <Wrapper
      padding={style.padding}
      margin={style.margin}
      gap={style.gap}
      alignItems={style.alignItems}
      opacity={focused && highlightOnFocus ? 1 : opacity}
    >
      <Text {...plainTextStyle(style.titleStyle)} textAlign="center">
        {resource.getTitle?.()}
      </Text>
      <Text {...metaStyle} textAlign={metaStyle?.textAlign ?? 'center'}>
        {resource.getGenres?.()?.join(' • ')}
      </Text>
    </Wrapper>
  );
}
