import { isAiringContent } from '../../../../utils';
import { Text } from '../../../atoms/Text';
import { useTheme } from '../../../theme';
import type { ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { focusedTextStyle, getFooterStyle, plainTextStyle } from './footer-style';

/** What the record is about, and what it warns of. */
export function KsResourceFooter7({ resource, footerTemplate, focused }: ResourceFooterProps) {
  const style = getFooterStyle(useTheme(), footerTemplate);
  const { metaWarningStyle } = style;
  const ofProgram = isAiringContent(resource) ? resource.programInfo?.getDescription?.() : undefined;
  const description = ofProgram || resource.getDescription?.();
  const warning = resource.getCustomTag1?.();
  return (
    <Wrapper padding={style.padding} margin={style.margin} gap={style.gap} alignItems="stretch" flex={1}>
      {description ? <Text {...focusedTextStyle(style.descStyle, focused)}>{description}</Text> : null}
      {warning && metaWarningStyle ? (
        <Text
          {...plainTextStyle(metaWarningStyle)}
          textSizeToken={metaWarningStyle.textSizeToken}
          lineHeight={metaWarningStyle.lineHeight}
        >
          {warning}
        </Text>
      ) : null}
    </Wrapper>
  );
}
