import { ImageType } from '../../../../types';
import { getAspectRatioByImageType, imageTypeFromString } from '../../../../utils';
import type { CardTemplate } from '../../../theme';
import type { CardTemplateProps } from '../types';

/** The kind of picture that the template asks for, as far as the record has one. */
export function templateImageType({ imageType }: CardTemplate, card: CardTemplateProps): ImageType | undefined {
  const wanted = imageTypeFromString(imageType);
  if (wanted === undefined) return undefined;
  return getAspectRatioByImageType(card, wanted) ? wanted : undefined;
}

/** The template's kind of picture first, then the rail's. */
export const cardImageType = (
  style: CardTemplate,
  card: CardTemplateProps,
  fallback: ImageType = ImageType.Poster,
): ImageType => templateImageType(style, card) ?? card.resourceImageType ?? fallback;
