import { type ComponentType, useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ContainerRecord } from '../../api';
import { KsButton, type KsListProps, Text, themedStyles, useKsSafeAreaInsets, useTheme } from '../../components';
import { useFocusEffect } from '../../navigation';
import { FOCUS_FRAME_WIDTH, FocusGuide } from '../../platform/focus';
import { useAppSelector } from '../../store';
import { PersonalizationRail } from '../PersonalizationRail';
import { usePersonalizationStore } from '../personalization-store';
import { usePersonalization } from '../use-personalization';

export interface ProfilePageProps {
  placeholderTitle?: string;
  placeholderDescription?: string;
  placeholderButtonText?: string;
  onPlaceholderPress?: () => void;
  onPressResource?: KsListProps['onPressResource'];
  /** What the rails look like, by their tags. */
  containers?: Readonly<Record<string, ContainerRecord>>;
  /** How long the page keeps the focus before it asks for the rails, in milliseconds. */
  fetchPersonalizationDelay?: number;
}

interface TemplateProps extends ProfilePageProps {
  isLoading: boolean;
  isEmpty: boolean;
  rails: readonly string[];
}

const LONGEST_WAIT_MS = 3000;

/** Whether the rails were asked for since the page was opened: the viewer may have filled them on another page. */
function useIsUpToDate(isLoading: boolean): boolean {
  const [state, setState] = useState<'opened' | 'asked' | 'answered'>('opened');
  if (state === 'opened' && isLoading) setState('asked');
  if (state === 'asked' && !isLoading) setState('answered');
  useFocusEffect(
    useCallback(() => {
      setState('opened');
      const timer = setTimeout(setState, LONGEST_WAIT_MS, 'answered');
      return () => clearTimeout(timer);
    }, []),
  );
  return state === 'answered';
}

function ProfileTemplate({
  placeholderTitle,
  placeholderDescription,
  placeholderButtonText,
  onPlaceholderPress,
  onPressResource,
  containers,
  fetchPersonalizationDelay,
  isLoading,
  isEmpty,
  rails,
}: TemplateProps) {
  const isUpToDate = useIsUpToDate(usePersonalization({ updateOnFocus: true, fetchPersonalizationDelay }).isLoading);
  const styles = useStyles();
  const { insets } = useKsSafeAreaInsets();
  const { space40 = 0 } = useTheme().spacings;
  const [button, setButton] = useState<View | null>(null);
  const destinations = useMemo(() => (button ? [button] : undefined), [button]);
  const placeholder = (
    <View style={styles.placeholder}>
      <Text typographyToken="display.medium" textSizeToken="xl" fontWeight="700" textColorToken="onPrimary">
        {placeholderTitle}
      </Text>
      <Text
        typographyToken="body.medium"
        textSizeToken="md"
        textColorToken="onPrimary"
        textAlign="center"
        style={fixed.description}
      >
        {placeholderDescription}
      </Text>
      <View ref={setButton}>
        <KsButton
          styleKey="secondary"
          typographyToken="label.xSmall"
          padding={['zero', 'md']}
          text={placeholderButtonText}
          onPress={onPlaceholderPress}
        />
      </View>
    </View>
  );
  return (
    <FocusGuide autoFocus destinations={destinations} style={fixed.fill}>
      {isEmpty ? (
        !isLoading && isUpToDate && placeholder
      ) : (
        <ScrollView showsVerticalScrollIndicator={false}>
          <View style={styles.rails}>
            {rails.map((tag) => (
              <PersonalizationRail
                key={tag}
                tag={tag}
                defaultContainer={containers?.[tag]}
                // the last card comes to rest where its frame is whole
                listHorizontalPaddingOffset={[space40, insets.right + FOCUS_FRAME_WIDTH]}
                sectionHeaderContainerStyle={styles.title}
                onPressResource={onPressResource}
              />
            ))}
          </View>
        </ScrollView>
      )}
    </FocusGuide>
  );
}

/** What belongs to the viewer, on a television. */
export function TvOSPersonalizedProfilePage(props: ProfilePageProps) {
  const { ProfilePage, profilePageRails } = usePersonalizationStore();
  const records = useAppSelector(({ user, personalization }) => {
    const profileId = user.selectedProfile?.contactID;
    return profileId ? personalization.data[profileId] : undefined;
  });
  const Page = (ProfilePage as ComponentType<TemplateProps> | undefined) ?? ProfileTemplate;
  return (
    <Page
      {...props}
      isLoading={profilePageRails.some((tag) => !records?.[tag])}
      isEmpty={!profilePageRails.some((tag) => records?.[tag]?.resources.length)}
      rails={profilePageRails}
    />
  );
}

const fixed = StyleSheet.create({ fill: { flex: 1 }, description: { maxWidth: '60%' } });

const useStyles = themedStyles(({ spacings }) => ({
  placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacings.md },
  rails: { flex: 1, gap: spacings.md, paddingVertical: spacings.md },
  title: { paddingLeft: spacings.space40 },
}));
