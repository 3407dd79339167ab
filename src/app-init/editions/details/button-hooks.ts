import { useCallback, useMemo } from 'react';
import type { ResourceRecord } from '../../../api';
import type { ActionButtonsInput, UseDetailsActionButtons } from '../../../details';
import { useAppSelector } from '../../../store';
import type { RootState } from '../../../types';
import type { GetDetailsActionButtons } from './action-buttons';
import type { GetPrimaryButtonText, GetSecondaryButtonText, PrimaryButtonInput } from './button-texts';

interface Texts {
  /** The texts are looked up when a label is made: others need other functions, or labels would stay as they are. */
  strings?: RootState['localization']['strings'];
}
type Viewer = Pick<PrimaryButtonInput, 'user' | 'contentLanguage' | 'getisContentEntitledValue'>;

interface EditionButtons {
  getPrimaryButtonText: GetPrimaryButtonText;
  getSecondaryButtonText: GetSecondaryButtonText;
  getDetailsActionButtons: GetDetailsActionButtons;
}

/** The hooks with which a details screen of an edition builds its row of buttons. */
export function createButtonHooks(edition: EditionButtons) {
  function useDetailsPrimaryButtonText({ user, contentLanguage, getisContentEntitledValue, strings }: Viewer & Texts) {
    const getPrimaryButtonText = useCallback(
      (resource: ResourceRecord, showProgress: boolean, isFreePreview?: boolean) =>
        edition.getPrimaryButtonText({
          resource,
          showProgress,
          isFreePreview,
          user,
          contentLanguage,
          getisContentEntitledValue,
        }),
      // oxlint-disable-next-line react-hooks/exhaustive-deps -- labels are made of the present texts
      [user, contentLanguage, getisContentEntitledValue, strings],
    );
    return { getPrimaryButtonText };
  }

  function useDeetailsSecondaryButtonText({ strings }: Texts) {
    const getSecondaryButtonText = useCallback(
      (isVotingEnabled: boolean, showProgress: boolean) =>
        edition.getSecondaryButtonText({ isVotingEnabled, showProgress }),
      // oxlint-disable-next-line react-hooks/exhaustive-deps -- as above
      [strings],
    );
    return { getSecondaryButtonText };
  }

  const useDetailsActionButtons: UseDetailsActionButtons = ({ getisContentEntitledValue }) => {
    const user = useAppSelector((state) => state.user);
    const { contentLanguage, strings } = useAppSelector(({ localization }) => localization);
    const viewer = { user, contentLanguage, getisContentEntitledValue };
    const { getPrimaryButtonText } = useDetailsPrimaryButtonText({ ...viewer, strings });
    const { getSecondaryButtonText } = useDeetailsSecondaryButtonText({ strings });
    return useMemo(
      () => ({
        getActionButtons: (input: ActionButtonsInput) =>
          edition.getDetailsActionButtons(input, { user, getPrimaryButtonText, getSecondaryButtonText }),
      }),
      [user, getPrimaryButtonText, getSecondaryButtonText],
    );
  };

  return { useDetailsPrimaryButtonText, useDeetailsSecondaryButtonText, useDetailsActionButtons };
}
