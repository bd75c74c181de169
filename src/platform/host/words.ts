import { inPageLanguage } from '../inPageLanguage';

const words = {
  en: {
    ok: 'OK',
    close: 'Close',
    copy: 'Copy',
    copied: 'Copied',
    copyFailed: 'Your browser did not allow copying. Select the text and copy it yourself.',
    share: 'Share',
    openLink: 'Open link',
    linkBlocked: 'Your browser held back a new tab. Press the button to open the link.',
    newTab: 'Open in a new tab',
    settings: 'Permissions',
    settingsHelp:
      'Press the sign to the left of the address at the top of your browser. There you can allow the camera, the microphone and notifications.',
    bank: 'Confirm with your bank',
    loading: 'Loading',
  },
  sv: {
    ok: 'OK',
    close: 'Stäng',
    copy: 'Kopiera',
    copied: 'Kopierat',
    copyFailed: 'Webbläsaren tillät inte kopiering. Markera texten och kopiera den själv.',
    share: 'Dela',
    openLink: 'Öppna länken',
    linkBlocked: 'Webbläsaren stoppade en ny flik. Tryck på knappen för att öppna länken.',
    newTab: 'Öppna i en ny flik',
    settings: 'Behörigheter',
    settingsHelp: 'Tryck på symbolen till vänster om adressen högst upp i webbläsaren. Där kan du tillåta kamera, mikrofon och notiser.',
    bank: 'Bekräfta hos din bank',
    loading: 'Laddar',
  },
  fr: {
    ok: 'OK',
    close: 'Fermer',
    copy: 'Copier',
    copied: 'Copié',
    copyFailed: 'Votre navigateur n’a pas autorisé la copie. Sélectionnez le texte et copiez-le vous-même.',
    share: 'Partager',
    openLink: 'Ouvrir le lien',
    linkBlocked: 'Votre navigateur a bloqué un nouvel onglet. Appuyez sur le bouton pour ouvrir le lien.',
    newTab: 'Ouvrir dans un nouvel onglet',
    settings: 'Autorisations',
    settingsHelp:
      'Appuyez sur le symbole à gauche de l’adresse, en haut du navigateur. Vous pourrez y autoriser la caméra, le micro et les notifications.',
    bank: 'Confirmer auprès de votre banque',
    loading: 'Chargement',
  },
  es: {
    ok: 'OK',
    close: 'Cerrar',
    copy: 'Copiar',
    copied: 'Copiado',
    copyFailed: 'Su navegador no permitió copiar. Seleccione el texto y cópielo usted.',
    share: 'Compartir',
    openLink: 'Abrir el enlace',
    linkBlocked: 'Su navegador bloqueó una pestaña nueva. Toque el botón para abrir el enlace.',
    newTab: 'Abrir en una pestaña nueva',
    settings: 'Permisos',
    settingsHelp:
      'Toque el símbolo a la izquierda de la dirección, en la parte superior del navegador. Allí puede permitir la cámara, el micrófono y las notificaciones.',
    bank: 'Confirmar con su banco',
    loading: 'Cargando',
  },
};

export const hostWords = () => inPageLanguage(words);
