/*
 * Builds a details hook for each edition from two functions: one words the primary button, the
 * other makes the row around it. createHook runs once per edition when the module loads, and the
 * hook it returns reads the viewer and language from the store.
 */
import { useCallback } from 'react';
import { useAppSelector } from '../../../store';
import {
  type ActionButtonsInput,
  type GetDetailsActionButtons,
  getDetailsActionButtonsWexa,
  getDetailsActionButtonsZirvo,
} from './action-buttons';
import { type GetPrimaryButtonText, getPrimaryButtonTextWexa, getPrimaryButtonTextZirvo } from './button-texts';

interface Options {
  getisContentEntitledValue: (isFreePreview?: boolean) => boolean;
}

/** The hook with which a details screen of an edition builds its row of buttons. */
const createHook =
  (getPrimaryButtonText: GetPrimaryButtonText, getDetailsActionButtons: GetDetailsActionButtons) =>
  ({ getisContentEntitledValue }: Options) => {
    const user = useAppSelector((state) => state.user);
    const contentLanguage = useAppSelector(({ localization }) => localization.contentLanguage);
    // The callback stays the same only while its dependencies do, so a caller that passes a new
    // getisContentEntitledValue at each render gets a new function each time.
    const getActionButtons = useCallback(
      (input: ActionButtonsInput) => {
        const { resource, percent = 0, isFreePreview } = input;
        // A missing percent counts as 0, so neither shows progress, while 20 does.
        const showProgress = percent > 0;
        const primary = getPrimaryButtonText({
          resource,
          showProgress,
          isFreePreview,
          user,
          contentLanguage,
          getisContentEntitledValue,
        });
        return getDetailsActionButtons(input, { user, primary });
      },
      [user, contentLanguage, getisContentEntitledValue],
    );
    return { getActionButtons };
  };

export const useDetailsActionButtonsZirvo = createHook(getPrimaryButtonTextZirvo, getDetailsActionButtonsZirvo);
export const useDetailsActionButtonsWexa = createHook(getPrimaryButtonTextWexa, getDetailsActionButtonsWexa);
