import { View } from 'react-native';
import { ImageType } from '../../../../types';
import { useUtils } from '../../../../utils';
import { KsImage } from '../../../atoms/image/KsImage';
import { Text } from '../../../atoms/Text';
import { type SpacingToken, themedStyles, useTheme } from '../../../theme';
import type { ResourceFooterProps } from '../types';
import { Wrapper } from '../Wrapper';
import { formatTimeRange } from './dates';
import { getFooterStyle, plainTextStyle } from './footer-style';

const LOGO_SIZE = 40;

const useStyles = themedStyles((theme, logoGap?: SpacingToken) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  logo: { overflow: 'hidden', marginRight: logoGap && theme.spacings[logoGap] },
  texts: { flex: 1, justifyContent: 'center' },
}));

/** What is on air, and where. */
export function KsChannelProgramFooter({ resource, footerTemplate }: ResourceFooterProps) {
  const theme = useTheme();
  const { imageURIPath } = useUtils();
  const style = getFooterStyle(theme, footerTemplate);
  const styles = useStyles(style.logoAndMetadataGap);
  const { channelId, channelInfo, programInfo, updatedTime } = resource;

  const logoSize = theme.scale(style.channelLogoSize ?? LOGO_SIZE) || LOGO_SIZE;
  const logo = channelId
    ? imageURIPath(channelId, '1x1', null, ImageType.Logo, null, logoSize, updatedTime, null, 'png')
    : undefined;
  const title = programInfo?.getTitle?.() || channelInfo?.getTitle?.() || resource.getTitle?.();
  const times = formatTimeRange(resource.scheduledStartDate, resource.scheduledEndDate, 'h:mma');
  if (!channelId && !title) return null;

  return (
    <Wrapper padding={style.padding} margin={style.margin} gap={style.gap} style={styles.row}>
      {logo ? (
        <View style={styles.logo}>
          <KsImage
            source={logo}
            width={logoSize}
            height={logoSize}
            aspectRatio={style.channelLogoAspectRatio || 1}
            resizeMode="contain"
          />
        </View>
      ) : null}
      <View style={styles.texts}>
        <Text {...oneLine(plainTextStyle(style.channelTitleStyle))}>{title}</Text>
        {times ? <Text {...oneLine(plainTextStyle(style.programTimeStyle))}>{times}</Text> : null}
      </View>
    </Wrapper>
  );
}

/** One line, unless the record names another number. */
const oneLine = ({ numberOfLines = 1, ...style }: ReturnType<typeof plainTextStyle>) => ({ ...style, numberOfLines });
