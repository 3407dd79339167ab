import { type ComponentType, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KsButton, type KsListProps, Text, themedStyles } from '../../components';
import { FocusGuide } from '../../platform/focus';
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
  /** How long the page keeps the focus before it asks for the rails, in milliseconds. */
  fetchPersonalizationDelay?: number;
}

interface TemplateProps extends ProfilePageProps {
  isLoading: boolean;
  isEmpty: boolean;
  rails: readonly string[];
}

function ProfileTemplate({
  placeholderTitle,
  placeholderDescription,
  placeholderButtonText,
  onPlaceholderPress,
  onPressResource,
  fetchPersonalizationDelay,
  isLoading,
  isEmpty,
  rails,
}: TemplateProps) {
  usePersonalization({ fetchPersonalizationDelay });
  const styles = useStyles();
  const [button, setButton] = useState<View | null>(null);
  const destinations = useMemo(() => (button ? [button] : undefined), [button]);
  const placeholder = (
    <View style={styles.placeholder}>
      <Text textSizeToken="xl" fontWeight="700" textColorToken="onPrimary">
        {placeholderTitle}
      </Text>
      <Text textSizeToken="md" textColorToken="onPrimary" textAlign="center">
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
        !isLoading && placeholder
      ) : (
        <ScrollView showsVerticalScrollIndicator={false}>
          <View style={styles.rails}>
            {rails.map((tag) => (
              <PersonalizationRail key={tag} tag={tag} onPressResource={onPressResource} />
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
      isLoading={!records}
      isEmpty={!profilePageRails.some((tag) => records?.[tag]?.resources.length)}
      rails={profilePageRails}
    />
  );
}

const fixed = StyleSheet.create({ fill: { flex: 1 } });

const useStyles = themedStyles(({ spacings }) => ({
  placeholder: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacings.md },
  rails: { flex: 1, gap: spacings.md, paddingVertical: spacings.md },
}));
