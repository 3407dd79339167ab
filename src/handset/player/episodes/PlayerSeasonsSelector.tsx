import { useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { KsIcon, Text, themedStyles, useTheme } from '../../../components';
import { useText } from '../../../localization';
import { ModalOverlay } from '../../../player';
import { ListSelector } from '../pickers/ListSelector';
import type { ListOption } from '../pickers/options';
import { PickerFrame } from '../pickers/PickerFrame';

export interface SeasonOption extends ListOption {
  isSelected: boolean;
}

interface Props {
  options: readonly SeasonOption[];
  /** What the closed picker says. */
  selectedOption: string;
  onOptionPress: (value: string) => void;
}

/** Chooses one of a series' seasons from a list over the player. */
export function PlayerSeasonsSelector({ options, selectedOption, onOptionPress }: Props) {
  const text = useText();
  const { selectDeviceType } = useTheme();
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <TouchableOpacity
        role="button"
        aria-expanded={isOpen}
        disabled={isOpen}
        style={[styles.button, isOpen && styles.hidden]}
        onPress={() => setIsOpen(true)}
      >
        <Text
          typographyToken="label.large"
          textSizeToken={selectDeviceType({ Small: undefined }, 'xs')}
          textColorToken="highlight4"
        >
          {selectedOption}
        </Text>
        <KsIcon iconName="ic_down" size="xxs" color="highlight4" />
      </TouchableOpacity>
      <ModalOverlay isVisible={isOpen} accessibilityLabel={text('uiLibrary.seasons')} onRequestClose={close}>
        <PickerFrame onClose={close}>
          <ListSelector
            headerTitile={text('uiLibrary.seasons')}
            listOptions={options}
            selectedValue={options.find(({ isSelected }) => isSelected)?.value}
            selectedItemTypography={{ typographyToken: 'title.small' }}
            defaultItemTypography={{ typographyToken: 'body.medium' }}
            onOptionSelect={({ value }) => onOptionPress(value)}
            onClose={close}
          />
        </PickerFrame>
      </ModalOverlay>
    </>
  );
}

const useStyles = themedStyles(({ colors, radius, spacings }) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.xs,
    paddingVertical: spacings.xs,
    paddingHorizontal: spacings.sm,
    borderRadius: radius.xs,
    backgroundColor: colors.primary,
  },
  hidden: { opacity: 0 },
}));
