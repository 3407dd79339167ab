/*
 * Draws the built-in alert: a modal that dims the screen, with a card in its middle. Its look
 * comes from the theme's alert record for the given style, and every part of that record may be
 * missing, in which case defaults take over. Visibility is left to modalProps, and a button press
 * does no more than call the handler it was given.
 */
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';
import { KsButton } from '../../atoms/button/KsButton';
import { Text } from '../../atoms/Text';
import { type AlertStyle, getPaddingStyle, KsLinearGradients, type SpacingToken, useTheme } from '../../theme';

export interface KsAlertProps {
  /** Picks the alert that draws and its record of `molecules.alert`. */
  alertStyle?: string;
  /** Visibility, animation and whatever else the modal takes. */
  modalProps?: ModalProps;
  /**
   * Also names the modal for screen readers, unless modalProps brings an aria-label of its own, as
   * those props are spread later.
   */
  headline?: string;
  supportingText?: string;
  /**
   * Without a text the button isn't drawn, even if it has a handler; the same goes for the primary
   * one.
   */
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  primaryButtonText?: string;
  onPrimaryButtonPress?: () => void;
}

/**
 * Used for a style without a record, so the lookups below fall through to their defaults.
 */
const EMPTY: AlertStyle = {};

/** A card with a headline, a text and up to two buttons. */
export function KsDefaultAlert({
  alertStyle = '',
  modalProps,
  headline,
  supportingText,
  secondaryButtonText,
  onSecondaryButtonPress,
  primaryButtonText,
  onPrimaryButtonPress,
}: KsAlertProps) {
  const theme = useTheme();
  const record = theme.molecules.alert?.[alertStyle] ?? EMPTY;
  // These defaults are token names, resolved against the theme further down like those of a
  // record.
  const { backgroundColor = 'onPrimary', radius = 'zero', padding = 'xs', backgroundGradient } = record.container ?? {};
  // A gap the record doesn't set reads the theme's 'zero' spacing.
  const gap = (token: SpacingToken = 'zero') => theme.spacings[token];
  const { primaryButtonStyleKey, secondaryButtonStyleKey, justifyContent } = record.actionButtonStyles ?? {};
  // The token is passed on only if its first gradient has at least one colour. Otherwise the
  // container gets no gradient token and has just its background colour.
  const hasGradient = !!backgroundGradient && !!theme.gradients[backgroundGradient]?.[0]?.colors?.length;
  return (
    <Modal transparent aria-label={headline} {...modalProps}>
      <View style={layout.screen}>
        {/* Some editions give the card a colour that can be seen through. */}
        <View style={[layout.card, { backgroundColor: theme.colors.background, borderRadius: theme.radius[radius] }]}>
          <KsLinearGradients
            gradientToken={hasGradient ? backgroundGradient : undefined}
            style={[
              { backgroundColor: theme.colors[backgroundColor], gap: gap(record.supportingTextActionsGap) },
              getPaddingStyle(padding, theme),
            ]}
          >
            <View style={{ gap: gap(record.headlineSupportingTextGap) }}>
              {headline ? <Text {...record.headlineStyles}>{headline}</Text> : null}
              {supportingText ? <Text {...record.supportingTextStyles}>{supportingText}</Text> : null}
            </View>
            <View
              style={{
                flexDirection: 'row',
                gap: gap(record.actionButtonsGap),
                justifyContent: justifyContent ?? 'flex-start',
              }}
            >
              {secondaryButtonText ? (
                <KsButton
                  text={secondaryButtonText}
                  styleKey={secondaryButtonStyleKey}
                  onPress={onSecondaryButtonPress}
                />
              ) : null}
              {primaryButtonText ? (
                <KsButton text={primaryButtonText} styleKey={primaryButtonStyleKey} onPress={onPrimaryButtonPress} />
              ) : null}
            </View>
          </KsLinearGradients>
        </View>
      </View>
    </Modal>
  );
}

/**
 * The modal is transparent, so the application shows through the 60 per cent black. Centring the
 * card by alignSelf keeps it from stretching across the screen, and overflow clips the gradient to
 * its rounded corners.
 */
const layout = StyleSheet.create({
  // Dims what it asks about.
  screen: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  card: { alignSelf: 'center', overflow: 'hidden' },
});
