import { useEffect, useLayoutEffect, useState } from 'react';
import { playerContext } from '../context';
import { PlayerLocalEventsType } from '../events';
import { playerStore } from '../store/player-store';
import { PostPlay, type PostPlayOptions } from './post-play';

/** Finds what comes after each item, offers it near the end and starts it when the countdown has run out. */
export function useConfigurePostPlay(options: PostPlayOptions) {
  const [postPlay] = useState(() => new PostPlay());
  useLayoutEffect(() => {
    postPlay.configure(options);
  });
  useEffect(() => {
    const ends = [
      playerStore.subscribe(postPlay.follow),
      playerContext.localEvents.on(PlayerLocalEventsType.CANCEL_UP_NEXT_COUNTDOWN, postPlay.cancel),
      postPlay.dispose,
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [postPlay]);
  const { resetCompleteQueueState, resetCurrentPostPlayState } = postPlay;
  return { resetCompleteQueueState, resetCurrentPostPlayState };
}
