import type { ComponentType } from 'react';
import { type DimensionValue, View, type ViewProps } from 'react-native';
import { KsSvg, Text, themedStyles, useKsSafeAreaInsets } from '../../../components';
import { useText } from '../../../localization';
import type { ErrorScreenParams } from '../../../navigation';
import { AppBackground } from '../../components/AppBackground';
import { NoticeButton } from '../../components/NoticeButton';
import { PageTitle } from '../../components/PageTitle';
import { getColumn, WIDE_SCREEN_INSET } from '../../components/page-side';
import { useAlert } from '../../components/use-alert';

/** The buttons are measured by the whole width; only texts keep clear of the margins at its sides. */
const EDGES = ['top', 'bottom'] as const;

const DESCRIPTION = { typographyToken: 'headline.large', textColorToken: 'highlight4', textAlign: 'center' } as const;

/** A notice without a title answers a press on a page that is open already: nothing else tells a screen reader of it. */
const Answer = ({ children }: { children: string }) => (
  <Text {...DESCRIPTION} {...useAlert(children)}>
    {children}
  </Text>
);

interface Props extends ErrorScreenParams {
  /** Holds the texts, in place of a box that grows with them. */
  TextBox?: ComponentType<ViewProps>;
}

/** A full-screen notice: what has happened, and up to two ways on. */
export function ErrorDisplayTemplate({
  title,
  description,
  errorCode,
  primaryButtonText,
  onPrimaryButtonPress,
  secondaryButtonText,
  onSecondaryButtonPress,
  showLogo = true,
  isTransparent = false,
  TextBox = View,
}: Props) {
  const text = useText();
  const styles = useStyles();
  const { insets } = useKsSafeAreaInsets();
  return (
    <AppBackground edges={EDGES} variant={isTransparent ? 'transparent' : 'image'} style={styles.page}>
      {showLogo && <KsSvg svgName="logo_sm" />}
      <View style={styles.prompt}>
        <TextBox style={[styles.texts, { marginLeft: insets.left, marginRight: insets.right }]}>
          {title ? (
            <PageTitle typographyToken="display.small" textColorToken="highlight4" textAlign="center">
              {title}
            </PageTitle>
          ) : null}
          {title && description ? <Text {...DESCRIPTION}>{description}</Text> : null}
          {!title && description ? <Answer>{description}</Answer> : null}
          {errorCode ? (
            <Text typographyToken="title.large" textColorToken="text5" textAlign="center">
              {text('errorBoundaryComponent.errorCode', [errorCode])}
            </Text>
          ) : null}
        </TextBox>
        <View style={styles.buttons}>
          {primaryButtonText ? (
            <NoticeButton isPrimary text={primaryButtonText} onPress={onPrimaryButtonPress} />
          ) : null}
          {secondaryButtonText ? <NoticeButton text={secondaryButtonText} onPress={onSecondaryButtonPress} /> : null}
        </View>
      </View>
    </AppBackground>
  );
}

const useStyles = themedStyles(({ scale, selectDeviceType, spacings: { md = 0, msm, sm } }) => ({
  page: { flex: 1, alignItems: 'center', paddingVertical: md },
  prompt: {
    flex: 1,
    ...getColumn(scale),
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: md,
  },
  texts: { alignItems: 'center', gap: md, paddingHorizontal: 2 * md, paddingBottom: md },
  buttons: {
    alignSelf: 'stretch',
    gap: msm,
    paddingVertical: sm,
    paddingHorizontal: selectDeviceType<DimensionValue>({ Small: md }, WIDE_SCREEN_INSET),
  },
}));
