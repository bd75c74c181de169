// Says in the page's place that the app's scripts did not come, or that the browser is too old for them: without them nothing else
// could, and the start picture would stand for ever. It is itself written as the oldest browsers read it.
var trouble = document.getElementById('trouble');
var tooOld = 'Your browser is too old. Update it or use another one.';
var words = {
  sv: ['Ingen internetanslutning', 'Försök igen', 'Din webbläsare är för gammal. Uppdatera den eller använd en annan.'],
  fr: ['Pas de connexion Internet', 'Réessayer', 'Votre navigateur est trop ancien. Mettez-le à jour ou utilisez-en un autre.'],
  es: ['Sin conexión a internet', 'Intentar de nuevo', 'Su navegador es demasiado antiguo. Actualícelo o use otro.'],
}[navigator.language.slice(0, 2)];
if (words) {
  trouble.firstElementChild.textContent = words[0];
  trouble.lastElementChild.textContent = words[1];
  tooOld = words[2];
}
trouble.style.animation = 'none'; // a line that has brought this file may just be slow
function show(text) {
  if (text) trouble.textContent = text; // and no button: another try would end alike
  trouble.style.visibility = 'visible';
}
function tell(event) {
  var isUnreadable = /_expo/.test(event.filename) && /syntax/i.test(event.message);
  // Some hosts send a page in place of a script that is gone: that is not the browser's fault.
  if (isUnreadable && !/</.test(event.message)) show(tooOld);
  else if (isUnreadable || /_expo/.test(event.target.src)) show();
}
addEventListener('error', tell, true);
// The youngest thing that the app asks of browsers. Without its place in the page it does not start: it would only break down.
if (![].findLastIndex) {
  show(tooOld);
  document.getElementById('root').id = '';
}
