// Says in the page's place that the app's scripts did not come: without them nothing else could, and the start picture would stand for ever.
var trouble = document.getElementById('trouble');
var words = {
  sv: ['Ingen internetanslutning', 'Försök igen'],
  fr: ['Pas de connexion Internet', 'Réessayer'],
  es: ['Sin conexión a internet', 'Intentar de nuevo'],
}[navigator.language.slice(0, 2)];
if (words) {
  trouble.firstElementChild.textContent = words[0];
  trouble.lastElementChild.textContent = words[1];
}
trouble.style.animation = 'none'; // a line that has brought this file may just be slow
addEventListener(
  'error',
  function (event) {
    if (/_expo/.test(event.target.src)) trouble.style.visibility = 'visible';
  },
  true,
);
