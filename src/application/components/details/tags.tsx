import type { StyleProp, TextStyle } from 'react-native';
import { KsTag, type KsTagProps, useTheme } from '../../../components';
import { useText } from '../../../localization';

/** For themes without tags of the details screen, as on televisions. */
const plainLook: KsTagProps = {
  backgroundColor: 'surfaceTint',
  textColor: 'highlight4',
  typography: 'label.small',
  padding: ['xxxs', 'xxs'],
  radius: ['xs'],
};

/** A tag beside a record's metadata. */
function DetailsTag({ styleKey = 'detailsFooterBadgeStyle', ...props }: KsTagProps) {
  const look = useTheme().atoms.tags?.[styleKey] ? { styleKey } : plainLook;
  return <KsTag {...look} {...props} />;
}

interface RatingTagProps {
  rating?: string;
  advisory?: string;
  /** Writes the advisory before the rating. */
  addAdvisoryLead?: boolean;
  overRideTagStyles?: KsTagProps;
}

export function RatingTag({ rating = '', advisory = '', addAdvisoryLead, overRideTagStyles }: RatingTagProps) {
  const text = addAdvisoryLead ? advisory + rating : rating + advisory;
  return text ? <DetailsTag {...overRideTagStyles} text={text} /> : null;
}

/** Says that there are closed captions. */
export function CCTag({ ccEnabled, overRideTagStyles }: { ccEnabled?: boolean; overRideTagStyles?: KsTagProps }) {
  const text = useText();
  return ccEnabled ? <DetailsTag {...overRideTagStyles} text={text('common.cc') || 'CC'} /> : null;
}

export function AudioDescTag({ audioDescription }: { audioDescription?: boolean }) {
  const { scale, selectDeviceType } = useTheme();
  if (!audioDescription) return null;
  const large = { height: 16, width: 28 };
  const { height, width } = selectDeviceType({ Medium: large, Large: large }, { height: 12, width: 21 });
  return (
    <DetailsTag iconOnly enableIcon iconName="ic_audio_desc" iconHeight={scale(height)} iconWidth={scale(width)} />
  );
}

interface ContentInfoTagProps {
  text?: string;
  /** The tag's own colour, and what differs from the usual look. */
  style?: Pick<KsTagProps, 'textSize' | 'radius' | 'padding'> & { backgroundColor?: string };
  additionalTextStyles?: StyleProp<TextStyle>;
}

/** The badge of a record, as `useContentBadgeMap` describes it. */
export function ContentInfoTag({ text, style = {}, additionalTextStyles }: ContentInfoTagProps) {
  const { backgroundColor, ...look } = style;
  if (!text) return null;
  return (
    <DetailsTag
      styleKey="detailsContentBadgeStyle"
      {...look}
      text={text}
      style={backgroundColor ? { backgroundColor } : undefined}
      additionalTextStyles={additionalTextStyles}
    />
  );
}
