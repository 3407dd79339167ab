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

/** What the buttons of a title's page do on phones and tablets, beside playing it. */
export type HandsetAction = 'add-to-watchlist' | 'share' | 'watch-trailer';

/** What they do on televisions. */
export type DetailsAction =
  | 'upgrade'
  | 'subscribe'
  | 'free-preview'
  | 'start-watching'
  | 'continue-watching'
  | 'play-again'
  | 'watch-trailer'
  | 'add-to-watchlist'
  | 'open-episodes'
  | 'open-recommendations';

export interface DetailsButton {
  text: string;
  action: DetailsAction;
  styleKey: 'primary2' | 'primary3' | 'secondary';
  icon?: ReactNode;
  focusedIcon?: ReactNode;
  /** Points between icon and text. */
  iconSpacing?: number;
  showFocusBorder?: boolean;
  backgroundColorToken?: ColorToken;
  padding?: SpacingToken[];
}

export interface ActionButtonsInput {
  resource: ResourceRecord;
  /** How much the viewer has seen. */
  percent?: number;
  favStatus?: boolean;
  /** No page knows of free previews yet. */
  isFreePreview?: boolean;
}

/** An edition's buttons on the television's page of a title. */
export type UseDetailsActionButtons = (viewer: {
  /** The screen's own test, which free previews pass more easily. */
  getisContentEntitledValue: (isFreePreview?: boolean) => boolean;
}) => { getActionButtons: (input: ActionButtonsInput) => DetailsButton[] };
