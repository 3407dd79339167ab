// Code that got lost on the way would leave the page empty for good.
const startAgain = () => navigator.onLine && location.reload();
const onFailure = ({ target }) => {
  if (target.type !== 'module') return;
  addEventListener('online', startAgain);
  setTimeout(startAgain, 3000);
};
addEventListener('error', onFailure, true);
