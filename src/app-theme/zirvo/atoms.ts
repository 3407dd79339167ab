/*
 * Styles the small building blocks of this set: image placeholder, buttons, progress bars, tags
 * and list items. The buttons partly grow out of one shared record, while the rest are spelled
 * out. Card footers and overlays reach the progress bars and the play state tag by their keys, so
 * those keys must stay in step with card-footers.ts and card-overlays.ts.
 */
import type { AtomStyles } from '../../components';
import type { Names } from './tokens';

/**
 * Focus swaps the colours: the text goes from 'onPrimary' on 'primary' to 'primary3' on
 * 'onPrimary'. That change alone marks the focus, as showFocusBorder is false. An edit here also
 * reaches passButton, which spreads this record and adds only centring and padding.
 */
const mainButton = {
  borderRadius: 'full',
  textColor: 'onPrimary',
  textSize: 'ml',
  lineHeight: 32,
  backgroundColor: 'primary',
  focusedBackgroundColor: 'onPrimary',
  focusedTextColor: 'primary3',
  typography: 'body.large',
  showFocusBorder: false,
} as const;
/** Leads to a pass or an event. */
const passButton = { ...mainButton, justifyContent: 'center', padding: ['xxs', 'md'] } as const;

/**
 * primaryGradient and freeGradient are the same passButton object and so look alike. primary2
 * shows focus in another way: its background is a gradient and its text stays 'onPrimary', so the
 * border of width 3 has to make the difference. primary3 and primary4 differ in padding, 'xxxl'
 * against 'xxl', and only primary4 turns the focus border off explicitly. The two progress bars
 * differ in margin alone.
 */
export const atoms = {
  image: { placeholderColor: 'secondary7' },
  buttons: {
    primary: mainButton,
    primaryGradient: passButton,
    freeGradient: passButton,
    primary2: {
      borderRadius: 'full',
      textColor: 'onPrimary',
      textSize: 'ml',
      lineHeight: 32,
      backgroundGradient: 'gradients1',
      borderWidth: 3,
      focusedBorderColor: 'onPrimary',
      padding: ['zero', 'xxxl', 'zero', 'xxxl'],
      focusedTextColor: 'onPrimary',
      typography: 'body.xLarge',
      fontWeight: '600',
      showFocusBorder: true,
    },
    primary3: {
      borderRadius: 'full',
      textColor: 'onPrimary',
      textSize: 'ml',
      lineHeight: 32,
      backgroundColor: 'secondary7',
      focusedBackgroundColor: 'onPrimary',
      padding: ['zero', 'xxxl', 'zero', 'xxxl'],
      focusedTextColor: 'primary3',
      typography: 'body.xLarge',
      fontWeight: '600',
    },
    primary4: {
      borderRadius: 'full',
      textColor: 'onPrimary',
      textSize: 'ml',
      lineHeight: 32,
      backgroundColor: 'secondary7',
      focusedBackgroundColor: 'onPrimary',
      padding: ['zero', 'xxl', 'zero', 'xxl'],
      focusedTextColor: 'primary3',
      typography: 'body.xLarge',
      fontWeight: '600',
      showFocusBorder: false,
    },
    secondary: {
      borderRadius: 'full',
      textColor: 'onPrimary',
      textSize: 'ml',
      lineHeight: 32,
      backgroundColor: 'secondary7',
      focusedBackgroundColor: 'onPrimary',
      padding: ['zero', 'md', 'zero', 'md'],
      focusedTextColor: 'primary3',
      typography: 'body.large',
      showFocusBorder: false,
    },
  },
  progressBar: {
    progressBarStyle1: {
      radius: 'xs',
      margin: ['sm', 'zero', 'zero', 'zero'],
      backgroundColor: 'onPrimary',
      fillRadius: 'xs',
      progressColor: 'primary',
      animatedProgressBar: true,
    },
    progressBarStyle2: {
      radius: 'xs',
      margin: ['zero'],
      backgroundColor: 'onPrimary',
      fillRadius: 'xs',
      progressColor: 'primary',
      animatedProgressBar: true,
    },
  },
  tags: {
    playStateTag: {
      radius: ['sm', 'sm', 'sm', 'sm'],
      textColor: 'onPrimary',
      backgroundColor: 'transparent',
      containerBackgroundColor: 'black50',
      padding: ['xs', 'sm'],
      margin: ['xs'],
      position: 'absolute',
      center: true,
      typography: 'body.xLarge',
    },
  },
  // The focus looks as in the menu beside it.
  verticalListItem: {
    listItemStyle: {
      padding: ['sm', 'md', 'sm', 'md'],
      focusedBackgroundColorToken: 'onPrimary',
      borderLeftColorToken: 'primary',
      focusedTextColorToken: 'shadow',
      textSizeToken: 'lg',
    },
  },
} as const satisfies AtomStyles<Names>;
