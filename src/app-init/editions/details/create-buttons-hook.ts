import { useMemo } from 'react';
import type { UseDetailsActionButtons } from '../../../details';
import { useAppSelector } from '../../../store';
import type { GetDetailsActionButtons } from './action-buttons';

/** The hook with which a television's page of a title asks its edition for the buttons. */
export const createButtonsHook =
  (getDetailsActionButtons: GetDetailsActionButtons): UseDetailsActionButtons =>
  ({ getisContentEntitledValue }) => {
    const user = useAppSelector((state) => state.user);
    const { contentLanguage, strings } = useAppSelector(({ localization }) => localization);
    return useMemo(
      () => ({
        getActionButtons: (input) =>
          getDetailsActionButtons(input, { user, contentLanguage, getisContentEntitledValue }),
      }),
      // oxlint-disable-next-line react-hooks/exhaustive-deps -- labels are made of the present texts
      [user, contentLanguage, getisContentEntitledValue, strings],
    );
  };
