/*
 * Shows profile avatars and settings cards in their variants. The avatar styles are tried by name
 * whether or not the theme has a record for them, and the label says when it has none. Size and
 * icon are worked out once and shared by the samples, and a single flag drives both cards that
 * carry a toggle.
 */
import { useState } from 'react';
import { type AvatarAnimation, KsIcon, KsProfileAvatar, KsSettingsCard, Text, useTheme } from '../../src/components';
import { Labelled, Page, Row, Section } from '../layout';

/**
 * The viewBox is 100 units wide and no fixed size is given, so the drawing scales to its frame.
 * The head ends at y = 42 + 18 = 60, and the shoulders are a half circle of radius 35 from x = 15
 * to 85, peaking at y = 65.
 */
const drawing = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><rect width="100" height="100" fill="${color}"/><circle cx="50" cy="42" r="18" fill="white"/><path d="M15 100a35 35 0 0 1 70 0" fill="white"/></svg>`)}`;
const AVATAR = { uri: drawing('#3f7d58') };
const OTHER = { uri: drawing('#a8488f') };

/**
 * Gives profileAvatarStyle1 to profileAvatarStyle5. This list is fixed, so a style added to the
 * theme under another name does not appear.
 */
const STYLES = [1, 2, 3, 4, 5].map((number) => `profileAvatarStyle${number}`);
/**
 * The type serves as React key and title as well, so each may occur only once.
 */
const ANIMATIONS: AvatarAnimation[] = [{ type: 'shake' }, { type: 'bounce' }];

export default function ProfilesPage() {
  const { molecules, scale, selectDeviceType } = useTheme();
  // Both toggle cards read and set this flag, so switching one switches the other.
  const [isOn, setIsOn] = useState(true);
  // Small devices take 90 and the others fall back to 140, in each case before scaling.
  const avatarSize = scale(selectDeviceType({ Small: 90 }, 140));
  // One element can be handed to all five avatars because React elements are immutable
  // descriptions. Its size is a third of the avatar, so 30 for an unscaled 90.
  const icon = <KsIcon iconName="add" size={avatarSize / 3} />;
  return (
    <Page>
      <Section title="Profile avatars">
        <Row>
          {STYLES.map((styleKey) => (
            <Labelled key={styleKey} label={styleKey + (molecules.profileAvatar?.[styleKey] ? '' : ' (no record)')}>
              <KsProfileAvatar
                styleKey={styleKey}
                avatar={AVATAR}
                avatarSize={avatarSize}
                icon={icon}
                title="Katharina Magdalena"
                subtitle="Adult"
              />
            </Labelled>
          ))}
        </Row>
      </Section>
      <Section title="Chosen, moving, with something below">
        <Row>
          <KsProfileAvatar
            styleKey="profileAvatarStyle2"
            avatar={OTHER}
            avatarSize={avatarSize}
            title="Ada"
            isFocused
          />
          {ANIMATIONS.map((animation) => (
            <KsProfileAvatar
              key={animation.type}
              styleKey="profileAvatarStyle2"
              avatar={AVATAR}
              avatarSize={avatarSize}
              title={animation.type}
              enableAnimation
              animation={animation}
            />
          ))}
          <KsProfileAvatar styleKey="profileAvatarStyle2" avatar={OTHER} avatarSize={avatarSize} title="Ben">
            <Text textColorToken="onPrimary">Below</Text>
          </KsProfileAvatar>
        </Row>
      </Section>
      <Section title="Settings cards">
        <KsSettingsCard
          styleKey="settingsCard1"
          leftIcon="settings"
          title="Settings"
          subtitle="All of them"
          label="New"
        />
        <KsSettingsCard styleKey="settingsCard1" title="Without an arrow" rightIcon={null} disabled />
        <KsSettingsCard title="Without a style key" />
        <KsSettingsCard
          styleKey="settingsCard2"
          title="Mobile data"
          subtitle="Watch without a wireless network, which may cost you money"
          toggle={isOn}
          onToggle={setIsOn}
          activeText="On"
          inactiveText="Off"
        />
        <KsSettingsCard
          styleKey="settingsCard2"
          title="The system's own switch"
          toggle={isOn}
          onToggle={setIsOn}
          useNativeSwitch
        />
      </Section>
    </Page>
  );
}
