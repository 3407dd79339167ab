import type { ReactNode } from 'react';
import type { ResourceRecord } from '../api';
import type { ColorToken, SpacingToken } from '../components';

/** How an action that needs a decision is presented. */
export interface ActionPresentation {
  type: 'modal' | 'screen';
  headline?: string;
  supportingText?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
}

export type DetailsAction =
  | 'upgrade'
  | 'subscribe'
  | 'free-preview'
  | 'start-watching'
  | 'continue-watching'
  | 'play-again'
  | 'vote-now'
  | 'watch-trailer'
  | 'add-to-watchlist'
  | 'open-episodes'
  | 'open-recommendations'
  | 'share';

export interface DetailsButton {
  text: string;
  action: DetailsAction;
  styleKey: 'primary' | 'primary2' | 'primary3' | 'secondary';
  icon?: ReactNode;
  focusedIcon?: ReactNode;
  /** Points between icon and text. */
  iconSpacing?: number;
  showFocusBorder?: boolean;
  presentation?: ActionPresentation;
  backgroundColorToken?: ColorToken;
  padding?: SpacingToken[];
}

export interface ActionButtonsInput {
  resource: ResourceRecord;
  /** How much the viewer has seen. */
  percent?: number;
  favStatus?: boolean;
  isFreePreview?: boolean;
}

/** An edition's row of buttons on the details screen. */
export type UseDetailsActionButtons = (viewer: {
  /** The screen's own test, which free previews pass more easily. */
  getisContentEntitledValue: (isFreePreview?: boolean) => boolean;
}) => { getActionButtons: (input: ActionButtonsInput) => DetailsButton[] };
