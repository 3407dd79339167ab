import { type ReactNode, useState } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import type { ResourceRecord } from '../../api';
import type { ScreenProps } from '../../application';
import {
  AppBackground,
  DetailsTopBar,
  ErrorDisplayTemplate,
  getTypedAddress,
  HeroFrame,
  useIsWide,
  usePageName,
  useWebsite,
} from '../../application';
import { KsButton, type KsButtonProps, Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { TitleWidget } from '../../details';
import { useText } from '../../localization';
import { navigationSDK } from '../../navigation';
import { copyText } from '../../platform/clipboard';
import { device } from '../../platform/device';
import { Pressable } from '../../platform/focus';
import { useAppSelector } from '../../store';
import { NoContentFound } from '../collections/NoContentFound';
import { usePassCheck } from './use-pass-check';

const goHome = () => navigationSDK.reset([{ name: 'Home' }]);

/** Where a pass can be had; nothing for an application without a website. */
const usePassesPage = () => {
  const website = useWebsite();
  const page = useAppSelector(({ appConfig }) => appConfig.configs?.wexaPassesPage);
  return website && page ? `${website}/${page}` : undefined;
};

/** Offers the pass that a title needs, and leads on as soon as the viewer has it. */
export function EventAccess({ route }: ScreenProps<'EventAccess'>) {
  const resource = route.params?.resource;
  return (
    <AppBackground variant="image" drawing="details_background" isSafeArea={false}>
      {resource ? <Access key={resource.id} resource={resource} /> : <NoContentFound />}
    </AppBackground>
  );
}

function Access({ resource }: { resource: ResourceRecord }) {
  const text = useText();
  const { isEntitled, check, isChecking, result, forgetResult } = usePassCheck(resource);
  const title = resource.getTitle();
  const headline = isEntitled ? text('event.wexa.accessGranted') : text('event.wexa.getEventAccessWithPass', [title]);
  usePageName(headline);
  if (isEntitled) {
    return (
      <Offer resource={resource} headline={headline}>
        <Line>{text('event.wexa.accessUnlocked', [title])}</Line>
        <WayOn text={text('event.wexa.explore')} onPress={goHome} />
      </Offer>
    );
  }
  if (result) {
    return (
      <ErrorDisplayTemplate
        description={text(result === 'failed' ? 'generalError.generalErrorMessage' : 'event.wexa.passNotFound')}
        primaryButtonText={text('event.wexa.retry')}
        onPrimaryButtonPress={check}
        secondaryButtonText={text('event.wexa.goBack')}
        onSecondaryButtonPress={forgetResult}
        showLogo={false}
        isTransparent
      />
    );
  }
  return (
    <Offer resource={resource} headline={headline}>
      <PassesPage />
      <WayOn text={text('event.wexa.checkYourPass')} disabled={isChecking} onPress={check} />
    </Offer>
  );
}

interface OfferProps {
  resource: ResourceRecord;
  headline: string;
  children: ReactNode;
}

function Offer({ resource, headline, children }: OfferProps) {
  const { insets } = useKsSafeAreaInsets();
  const { spacings, templates } = useTheme();
  const styles = useStyles();
  const television = templates.details?.gradientOverlay ?? 'gradients9';
  const offer = (
    <HeroFrame
      resource={resource}
      overlayGradientToken={device.isTV ? television : 'detailsEventCardImageGradient'}
      titleStyle={styles.title}
      title={
        <TitleWidget resource={resource} enableTitleImage={false} typography="display.xLarge" textColor="highlight4" />
      }
    >
      <View style={styles.texts}>
        <Text role="heading" typographyToken="display.xSmall" textColorToken="yellowVar2" textAlign="center">
          {headline}
        </Text>
        {children}
      </View>
    </HeroFrame>
  );
  // A remote control scrolls to what it can press, and here that's at the end: what doesn't fit goes off the picture. It
  // has a key for the way back, too.
  if (device.isTV) return <View style={[styles.screen, { paddingBottom: insets.bottom }]}>{offer}</View>;
  return (
    <>
      <ScrollView contentContainerStyle={{ paddingBottom: insets.bottom + (spacings.xl ?? 0) }}>{offer}</ScrollView>
      <View style={styles.bar}>
        <DetailsTopBar iconBackgroundColor="backgroundAlpha30" showTrailingActions={false} />
      </View>
    </>
  );
}

const WayOn = (button: Pick<KsButtonProps, 'text' | 'disabled' | 'onPress'>) => (
  <View style={useStyles().button}>
    <KsButton {...button} styleKey="primaryGradient" />
  </View>
);

const Line = ({ children }: { children: string }) => (
  <Text typographyToken="headline.large" textColorToken="text1" textAlign="center">
    {children}
  </Text>
);

/** The address of the passes, which a press copies where it can be used. */
function PassesPage() {
  const text = useText();
  const isWide = useIsWide();
  const page = usePassesPage();
  const styles = useStyles();
  const [isCopied, setIsCopied] = useState(false);
  if (!page) return null;
  const address = getTypedAddress(page);
  // It's typed elsewhere. Nothing there takes the focus from the way on.
  if (device.isTV) return <Line>{text('event.wexa.visitOurWebsiteToGetPassTv', [address])}</Line>;
  const copy = () =>
    copyText(page).then(
      () => setIsCopied(true),
      () => undefined,
    );
  return (
    <View style={styles.page}>
      <Line>{text(isWide ? 'event.wexa.visitOurWebsiteToGetPassTablet' : 'event.wexa.visitOurWebsiteToGetPass')}</Line>
      <Pressable role="button" onPress={copy} style={styles.address}>
        <Text typographyToken="headline.xLarge" textColorToken="highlight4" textAlign="center">
          {address}
        </Text>
      </Pressable>
      {isCopied && (
        <Text typographyToken="label.small" textColorToken="text4" textAlign="center">
          {text('uiLibrary.linkCopiedToClipboard')}
        </Text>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ colors, scale, selectDeviceType, spacings }) => {
  const side = selectDeviceType({ Small: spacings.msm }, scale(150));
  return {
    // Where the picture ends, it's this dark.
    screen: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: colors.background },
    title: { alignItems: 'center', paddingHorizontal: side },
    texts: { alignItems: 'center', gap: spacings.md, paddingTop: spacings.md, paddingHorizontal: side },
    // An address is one long word: it breaks before it leaves the screen.
    page: { alignItems: 'center', gap: spacings.xs, maxWidth: '100%' },
    address: { maxWidth: '100%' },
    button: selectDeviceType<ViewStyle>({ Small: { width: '100%' } }, { minWidth: scale(260) }),
    bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  };
});
