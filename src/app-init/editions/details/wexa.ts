/*
 * Hands the wexa texts and buttons to createButtonHooks when the module loads and exports the
 * resulting hooks beside the wexa tab sections.
 */
import { getDetailsActionButtonsWexa } from './action-buttons';
import { createButtonHooks } from './button-hooks';
import { getPrimaryButtonTextWexa, getSecondaryButtonTextWexa } from './button-texts';

export const { useDetailsPrimaryButtonText, useDeetailsSecondaryButtonText, useDetailsActionButtons } =
  createButtonHooks({
    getPrimaryButtonText: getPrimaryButtonTextWexa,
    getSecondaryButtonText: getSecondaryButtonTextWexa,
    getDetailsActionButtons: getDetailsActionButtonsWexa,
  });
export { getTabSectionWexa as getTabSection } from './tab-sections';
