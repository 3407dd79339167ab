/*
 * Exports the same names as the wexa module, made from zirvo's texts, buttons and tab sections, so
 * an importer can exchange them by path.
 */
import { getDetailsActionButtonsZirvo } from './action-buttons';
import { createButtonHooks } from './button-hooks';
import { getPrimaryButtonTextZirvo, getSecondaryButtonTextZirvo } from './button-texts';

export const { useDetailsPrimaryButtonText, useDeetailsSecondaryButtonText, useDetailsActionButtons } =
  createButtonHooks({
    getPrimaryButtonText: getPrimaryButtonTextZirvo,
    getSecondaryButtonText: getSecondaryButtonTextZirvo,
    getDetailsActionButtons: getDetailsActionButtonsZirvo,
  });
export { getTabSectionZirvo as getTabSection } from './tab-sections';
