/*
 * Derives the tablet's buttons, containers, tags, inputs, progress bars and switches from the
 * handset atoms. The nested object lists just what differs, and withDifferences combines it with
 * the handset base. Types are checked twice: the inner satisfies tests the differences, and the
 * outer one tests the combined result against the tablet's token names. A handset edit can
 * therefore break the tablet build even when nothing here changes.
 */
import type { AtomStyles } from '../../components';
import { type Differences, withDifferences } from '../differences';
import { atoms as handsetAtoms } from '../wexa-handset/atoms';
import type { Names } from './tokens';

/**
 * Keys set to undefined are listed on purpose and are not the same as keys left out, so do not
 * tidy them away. The rad3 and rad4 tokens exist in the tablet radius scale (3 and 4) but not in
 * the handset one. Token names also change value between devices: xs is a radius of 6 here and 4
 * on the handset. primaryGradient and freeGradient share their size, spacing and padding values,
 * so keep them in step if the two buttons should match.
 */
export const atoms = withDifferences(handsetAtoms, {
  buttons: {
    playerControlIconButton: undefined,
    infoHeroCardButton: undefined,
    primary: { lineHeight: 24, borderRadius: 'xs', padding: ['xxs', 'sm'] },
    primary1: { borderRadius: 'xs', padding: ['xxxxs', 'msm', 'xxxxs', 'xxs'] },
    secondary: { lineHeight: 24, borderRadius: 'xs', padding: ['xxxxs', 'msm', 'xxxxs', 'xxs'] },
    detailsSecondary: { borderRadius: 'xs' },
    playerControlButton: { gap: 'xxxs' },
    tertiary: { lineHeight: 24 },
    primary2: { lineHeight: 24, borderRadius: 'xs', padding: ['xxs', 'sm'] },
    primaryGradient: {
      textColor: 'background2',
      typography: 'label.small',
      textSize: 'sm',
      letterSpacing: 0.8,
      lineHeight: 26,
      borderRadius: 'xs',
      padding: ['xxs', 'sm'],
    },
    freeGradient: {
      typography: 'label.small',
      textSize: 'sm',
      letterSpacing: 0.8,
      lineHeight: 26,
      borderRadius: 'xs',
      padding: ['xxs', 'sm'],
    },
  },
  containerStyle: {
    sponsoredContainerStyle: { margin: ['space40', 'zero'], padding: ['ml', 'zero', 'xxl', 'zero'] },
    defaultContainerStyle: { padding: ['zero', 'zero', 'lg', 'zero'] },
  },
  tags: {
    defaultBottomTag: {
      typography: 'label.small',
      textSize: 'text11',
      padding: ['space3', 'xxxxs', 'space3', 'xxxxs'],
      margin: ['xxs', 'xxxs'],
      radius: ['rad4', 'rad4', 'rad4', 'rad4'],
    },
    runtimeTag: {
      radius: 'rad4',
      backgroundColor: 'background2',
      padding: ['space4', 'xxxxs'],
      margin: ['xxs', 'xxxs'],
      textSize: 'xxxs',
      additionalTextStyles: { letterSpacing: 0.48, fontWeight: '700' },
    },
    detailsRuntimeTag: { margin: ['space10', 'space4'] },
    detailsContentBadgeStyle: {
      textSize: 'xxxs',
      padding: ['space3', 'xxxxs', 'space3', 'xxxxs'],
      margin: ['zero', 'space10', 'zero', 'zero'],
      radius: ['rad3', 'rad3', 'rad3', 'rad3'],
    },
    detailsFooterBadgeStyle: {
      borderWidth: 'xxxs',
      textSize: 'xxxs',
      padding: ['space3', 'xxxxs', 'space2', 'xxxxs'],
      margin: ['zero', 'space10', 'zero', 'zero'],
      radius: ['rad3', 'rad3', 'rad3', 'rad3'],
    },
    tagStyle1: { margin: ['msm'], textTransformStyle: 'uppercase', position: 'absolute' },
    deviceTagStyle: { padding: ['space3', 'xxxs', 'space3', 'xxxs'], radius: ['rad3', 'rad3', 'rad3', 'rad3'] },
  },
  textInputs: {
    filled: { typography: 'body.medium', padding: ['xs'], inputColor: undefined },
    outlined: { inputColor: 'text1', textSize: 'xs', padding: ['space4', 'xxxs'] },
  },
  progressBar: {
    vodProgressBarStyle: { height: undefined },
    vodProgressBarStyleDetails: { radius: 'rad4', height: 4 },
  },
  switches: {
    defaultSwitch: { width: 48, thumbSize: 22 },
  },
} as const satisfies Differences<AtomStyles<Names>>) satisfies AtomStyles<Names>;
