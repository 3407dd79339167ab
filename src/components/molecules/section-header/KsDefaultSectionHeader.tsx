/*
 * Draws the heading of a rail: title, optional link to the full list, optional sponsor's logo and
 * a subtitle below. The look comes from a record of the theme chosen by the template's name, and
 * an unknown name falls back to an empty record. Title and link share one handler, which passes
 * the see-all record to the owner. With a logo, the row is measured first, and the title is then
 * narrowed to leave room for it.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { Pressable } from '../../../platform/focus';
import { ContentDecoratorType } from '../../../types';
import { aspectRatioFromString, getContainerSponsorLogo, useUtils } from '../../../utils';
import { KsImage } from '../../atoms/image/KsImage';
import { Text } from '../../atoms/Text';
import {
  getMarginStyle,
  getPaddingStyle,
  KsContainer,
  KsIcon,
  type SectionHeaderStyle,
  themedStyles,
  useTheme,
} from '../../theme';
import type { SectionHeaderProps } from './types';

/**
 * One shared object for templates that the theme does not know, so the code below can read its
 * fields without checks.
 */
const NO_STYLE: SectionHeaderStyle = {};
/**
 * Default for the link's padding and margin, in the list form that the style helpers receive.
 */
const NONE = ['zero'] as const;
/** A heading below that of the page. */
const SECTION = { 'aria-level': 2 } as object;

const useStyles = themedStyles((theme, template: string) => {
  const record = theme.molecules.sectionHeaders?.[template] ?? NO_STYLE;
  const { padding = NONE, margin = NONE } = record.seeAllStyleConfig ?? {};
  return {
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: record.justifyHeaderContents },
    texts: { flexShrink: 1 },
    titleLine: { flexDirection: 'row', alignItems: 'center' },
    title: { flexShrink: 1 },
    seeAll: {
      flexDirection: 'row',
      alignItems: 'center',
      ...getPaddingStyle(padding, theme),
      ...getMarginStyle(margin, theme),
    },
  };
});

/** The logo of a rail that carries its sponsor's, with its size. */
function useSponsorLogo({ containerId, containerSponsor, containerDecors }: SectionHeaderProps, height: number) {
  // Read through the hook and listed as a dependency, so another picture path leads to a new
  // address for the logo.
  const { imageURIPath } = useUtils();
  // A sponsor alone is not enough; the rail must also carry this decoration.
  const isLogoRail = !!containerDecors?.includes(ContentDecoratorType.LogoWithText);
  // Returns the same object until an input changes, so the logo is not worked out again when the
  // row's width is stored.
  return useMemo(() => {
    // False without the decoration, and empty if the sponsor has no logo to show; both end as
    // undefined, which the header takes as "no logo".
    const logo = isLogoRail && getContainerSponsorLogo(containerId, containerSponsor, imageURIPath, height);
    if (!logo) return undefined;
    const aspectRatio = aspectRatioFromString(logo.aspectRatio);
    // The height is given and the width follows: a ratio of 4 at a height of 20 makes 80. The
    // header needs that width to limit the title.
    return { uri: logo.uri, aspectRatio, height, width: height * aspectRatio };
  }, [isLogoRail, containerId, containerSponsor, imageURIPath, height]);
}

export function KsDefaultSectionHeader(props: SectionHeaderProps) {
  const {
    title,
    subtitle,
    sectionHeaderTemplate = 'sectionHeaderTemplate1',
    seeAllResourceData,
    onPressSeeAll,
  } = props;
  const { molecules, sizes } = useTheme();
  const styles = useStyles(sectionHeaderTemplate);
  const record = molecules.sectionHeaders?.[sectionHeaderTemplate] ?? NO_STYLE;
  const { typography, textColor, textSizeToken, seeAllStyleConfig: seeAll, subtitleConfig, sponsorLogoConfig } = record;

  // The template's size token sets the height, "xxs" without one. The hook is called for rails
  // without a logo as well, since hooks may not depend on a condition.
  const logo = useSponsorLogo(props, sizes[sponsorLogoConfig?.logoHeight ?? 'xxs'] ?? 0);
  // 0 means not measured yet. The title has no limit until then, as subtracting the logo from 0
  // would give a negative width. A row of 300 with a logo of 80 leaves the title 220.
  const [rowWidth, setRowWidth] = useState(0);
  // Serves title and link. Without a see-all record the press does nothing, and an owner without a
  // handler is allowed.
  const openAll = () => {
    if (seeAllResourceData) onPressSeeAll?.(seeAllResourceData);
  };
  /** Where an edition shows neither, the last card of the rail leads there. */
  const hasLink = !!seeAllResourceData && !!(seeAll?.showTitle || seeAll?.iconName);

  // The row reports its width just when there is a logo, which spares other headers a second
  // render. The title's press area is hidden from keyboard and screen reader because the link
  // offers them the same way, and its label adds the rail's title to tell several such links
  // apart. Link and subtitle take over the title's typography, colour and size where the theme
  // gives them none.
  return (
    <KsContainer padding={record.spacing} style={props.style}>
      <View style={styles.row} onLayout={logo && ((event) => setRowWidth(event.nativeEvent.layout.width))}>
        <View style={styles.texts}>
          <View style={styles.titleLine}>
            <Pressable
              disabled={!seeAllResourceData}
              // For fingers: what follows leads there, too.
              accessible={false}
              focusable={false}
              onPress={openAll}
              style={[styles.title, !!logo && rowWidth > 0 && { maxWidth: rowWidth - logo.width }]}
            >
              <Text
                role="heading"
                {...SECTION}
                typographyToken={typography}
                textColorToken={textColor}
                textSizeToken={textSizeToken}
              >
                {title}
              </Text>
            </Pressable>
            {hasLink ? (
              <Pressable
                role="link"
                accessibilityLabel={`${seeAllResourceData.getTitle?.()}: ${title}`}
                onPress={openAll}
                style={styles.seeAll}
              >
                {seeAll?.showTitle ? (
                  <Text
                    typographyToken={seeAll.typography ?? typography}
                    textColorToken={seeAll.textColor ?? textColor}
                    textSizeToken={seeAll.textSizeToken ?? textSizeToken}
                  >
                    {seeAllResourceData.getTitle?.()}
                  </Text>
                ) : null}
                {seeAll?.iconName ? <KsIcon iconName={seeAll.iconName} size={seeAll.iconSize ?? 'sm'} /> : null}
              </Pressable>
            ) : null}
            {logo ? (
              <KsContainer margin={sponsorLogoConfig?.margin} padding={sponsorLogoConfig?.padding}>
                <KsImage source={logo.uri} height={logo.height} aspectRatio={logo.aspectRatio} resizeMode="contain" />
              </KsContainer>
            ) : null}
          </View>
          {subtitle ? (
            <Text
              typographyToken={subtitleConfig?.typography ?? typography}
              textColorToken={subtitleConfig?.textColor ?? textColor}
              textSizeToken={subtitleConfig?.textSizeToken ?? textSizeToken}
            >
              {subtitle}
            </Text>
          ) : null}
        </View>
      </View>
    </KsContainer>
  );
}
