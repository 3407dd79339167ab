import { useEffect } from 'react';
import { useText } from '../../../localization';
import { hideSplash, useAppDispatch } from '../../../store';
import { ErrorDisplayTemplate } from './ErrorDisplayTemplate';

interface Props {
  onTryAgain: () => void;
  /** Leaves the page; not given where there's no other to go to. */
  onGoBack?: () => void;
}

/** Stands in for what couldn't be drawn. */
export function FailureNotice({ onTryAgain, onGoBack }: Props) {
  const dispatch = useAppDispatch();
  const text = useText();
  useEffect(() => {
    dispatch(hideSplash()); // a first page that fails doesn't take the loader away
  }, [dispatch]);
  return (
    <ErrorDisplayTemplate
      title={text('errorBoundaryComponent.title')}
      description={text('errorBoundaryComponent.description')}
      primaryButtonText={text('errorBoundaryComponent.tryAgain')}
      onPrimaryButtonPress={onTryAgain}
      secondaryButtonText={onGoBack && text('errorBoundaryComponent.noContentFound.primaryButtonText')}
      onSecondaryButtonPress={onGoBack}
    />
  );
}
