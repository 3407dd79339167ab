/*
 * Lays out the profile list in several shapes with made-up people and generated pictures. Slices
 * of one array give rows of four, three, two and five profiles, and the last section feeds plain
 * avatar pictures through the same component. Shared settings are spread into the sections, so
 * their place among the props decides which value wins.
 */
import { View } from 'react-native';
import { useTheme } from '../../src/components';
import { KsProfileList } from '../../src/profile';
import type { ProfileRecord } from '../../src/types';
import { Page, Section } from '../layout';

/**
 * Encoding is needed for the percent signs and quotes in the markup; the hue is an angle in
 * degrees.
 */
const picture = (hue: number) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="9" height="9" fill="hsl(${hue} 60% 45%)"/><circle cx="4.5" cy="4" r="2" fill="white"/></svg>`)}`;

const names = ['Ana', 'Ben', 'Mia with a long name', 'Tom', 'Zoe'];
/**
 * The first name doubles as contactID, so names must stay unique. Hues run 0, 70, 140, 210 and
 * 280.
 */
const profiles: ProfileRecord[] = names.map((firstName, index) => ({
  contactID: firstName,
  firstName,
  picUrl: picture(index * 70),
}));
/**
 * Eight steps of 45 degrees go once round the colour circle, from 0 to 315, without repeating a
 * hue. The second entry's uri is also passed as currentProfileUrl.
 */
const avatars = Array.from({ length: 8 }, (_, index) => ({ id: String(index), uri: picture(index * 45) }));

const addProfile = {
  handleNewProfile: true,
  addProfileString: 'Add Profile',
  addProfileVariant: 'profileAvatarStyle3',
} as const;

/** The list of profiles as its screens lay it out. */
export default function ProfileListPage() {
  const { scale } = useTheme();
  // With two columns, five profiles leave one alone in the third row. The Pictures section names
  // columns and both spacings after the spread, so its 3, 8 and 8 replace the values here.
  const grid = {
    columns: 2,
    columnSpacing: scale(48),
    itemSpacing: scale(48),
    centerContent: true,
    centerGrid: true,
    centerAddProfileFooter: true,
  };
  return (
    <Page>
      <Section title="A row">
        <KsProfileList
          data={profiles.slice(0, 4)}
          profileVariant="profileAvatarStyle2"
          avatarSize={62}
          columnSpacing={scale(10)}
          focusCurrentProfile
          {...addProfile}
          addIconSize={30}
          renderAddProfileInsideList
        />
      </Section>
      <Section title="An odd number of profiles">
        <KsProfileList
          data={profiles.slice(0, 3)}
          profileVariant="profileAvatarStyle2"
          {...grid}
          {...addProfile}
          renderAddProfileInsideList
        />
      </Section>
      <Section title="An even number, to be edited">
        <KsProfileList data={profiles.slice(0, 2)} profileVariant="profileAvatarStyle4" {...grid} {...addProfile} />
      </Section>
      <Section title="Five">
        <KsProfileList data={profiles} profileVariant="profileAvatarStyle4" {...grid} />
      </Section>
      <Section title="Pictures">
        <View style={{ height: scale(420) }}>
          <KsProfileList
            data={avatars}
            profileVariant="profileAvatarStyle2"
            {...grid}
            columns={3}
            columnSpacing={8}
            itemSpacing={8}
            avatarSize={90}
            focusCurrentAvatar
            currentProfileUrl={avatars[1].uri}
            scrollEnabled
          />
        </View>
      </Section>
    </Page>
  );
}
