import { memo } from 'react';
import { View } from 'react-native';
import { getCardTitle, type KsResourceCardProps, Text, type TextProps, useTheme } from '../../components';
import { useText } from '../../localization';
import { isNewClip } from '../../utils';
import { getMetadata } from './search-metadata';

type TextLook = Pick<TextProps, 'typographyToken' | 'textSizeToken' | 'lineHeight' | 'numberOfLines'>;

const handsetFooterTextStyleConfig: Record<'title' | 'line', TextLook> = {
  title: { typographyToken: 'headline.small', numberOfLines: 3 },
  line: { typographyToken: 'body.xSmall', numberOfLines: 2 },
};
const tabletFooterTextStyleConfig: Record<'title' | 'line', TextLook> = {
  title: { typographyToken: 'headline.xSmall', textSizeToken: 'xxs', lineHeight: 20, numberOfLines: 4 },
  line: { typographyToken: 'body.xSmall', textSizeToken: 'xxxs', numberOfLines: 2 },
};

interface Props {
  resource: Omit<KsResourceCardProps, 'cardStyle'>;
  resourceWidth?: number;
}

/** What a result is. */
export const SearchResultsFooter = memo(
  function SearchResultsFooter({ resource, resourceWidth }: Props) {
    const text = useText();
    const { selectDeviceType, spacings } = useTheme();
    const isHandset = selectDeviceType({ Small: true }, false);
    const look = isHandset ? handsetFooterTextStyleConfig : tabletFooterTextStyleConfig;
    const line = isNewClip(resource) ? '' : getMetadata(resource, text);
    return (
      <View
        style={{
          width: resourceWidth,
          justifyContent: 'center',
          gap: isHandset ? spacings.xxxs : spacings.space4,
        }}
      >
        <Text {...look.title} textColorToken="text1">
          {getCardTitle(resource)}
        </Text>
        {line ? (
          <Text {...look.line} textColorToken="text6">
            {line}
          </Text>
        ) : null}
      </View>
    );
  },
  (before, after) =>
    before.resource.id === after.resource.id &&
    before.resource.contentType === after.resource.contentType &&
    before.resourceWidth === after.resourceWidth,
);
