// Runs where the application can't: in words that every browser knows. README.md names the same versions.
(function () {
  var hasAll = 'inert' in document.documentElement && window.CSS && CSS.supports('width', '1cqw');
  var isDisplay = /[?&]display\b/.test(location.search); // a cast display needs less: it shows films alone
  if (hasAll || isDisplay) return;
  var place = document.getElementById('root');
  place.removeAttribute('id'); // whatever of the application runs finds no room
  place.style.cssText =
    'max-width: 26em; margin: 0 auto; padding: 25vh 2em 0; color: #fff; text-align: center; font: calc(14px + 0.8vw)/1.5 system-ui, sans-serif';
  var sign = document.createElement('img');
  sign.src = document.querySelector('link[rel="icon"]').href;
  sign.alt = '';
  sign.width = sign.height = 64;
  var sentence = document.createElement('p');
  sentence.textContent =
    'This browser is too old for ' +
    document.title +
    '. Please update it, or come back with Chrome 105, Safari 16, Firefox 112 or newer.';
  place.appendChild(sign);
  place.appendChild(sentence);
})();
