import { useMemo } from 'react';
import type { ContainerRecord } from '../api';
import { useAppSelector } from '../store';
import { buildPersonalContainer, type PersonalRailRequest, type PersonalRailResult } from './personal-rails';
import { usePersonalizationStore } from './personalization-store';

/** Follows one rail of the selected profile. */
export function usePersonalContainer({ tag, defaultContainer }: PersonalRailRequest): ContainerRecord | undefined {
  const record = useAppSelector(({ user, personalization }) => {
    const profileId = user.selectedProfile?.contactID;
    return profileId ? personalization.data[profileId]?.[tag] : undefined;
  });
  const containerProps = usePersonalizationStore((state) => state.containerProps);
  return useMemo(
    () => buildPersonalContainer({ tag, defaultContainer }, record, containerProps),
    [tag, defaultContainer, record, containerProps],
  );
}

export function useGetPersonalizationRails(request: PersonalRailRequest): PersonalRailResult {
  const adaptedContainer = usePersonalContainer(request);
  const isLoading = useAppSelector((state) => state.personalization.isLoading);
  const isError = useAppSelector((state) => state.personalization.isError);
  return { adaptedContainer, isLoading, isError };
}
