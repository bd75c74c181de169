const { IOSConfig, withXcodeProject } = require('expo/config-plugins');

const microphone = 'Korvana uses the microphone for calls with your physiotherapist.';
const camera = 'Korvana uses the camera for video calls and for photos that you share.';
const photos = 'Korvana shows the photos that you choose to share.';
const motion = 'Korvana turns the exercise film when you turn the phone.';

/** What iOS says when it asks for a right. Naming a language here also lets the system's own words in the app speak it. */
const reasons = (NSMicrophoneUsageDescription, NSCameraUsageDescription, NSPhotoLibraryUsageDescription, NSMotionUsageDescription) => ({
  ios: { NSMicrophoneUsageDescription, NSCameraUsageDescription, NSPhotoLibraryUsageDescription, NSMotionUsageDescription },
});
const locales = {
  en: reasons(microphone, camera, photos, motion),
  sv: reasons(
    'Korvana använder mikrofonen för samtal med din fysioterapeut.',
    'Korvana använder kameran för videosamtal och för bilder som du delar.',
    'Korvana visar de bilder som du väljer att dela.',
    'Korvana vrider övningsfilmen när du vrider telefonen.',
  ),
  fr: reasons(
    'Korvana utilise le micro pour les appels avec votre kinésithérapeute.',
    'Korvana utilise la caméra pour les appels vidéo et les photos que vous partagez.',
    'Korvana affiche les photos que vous choisissez de partager.',
    'Korvana fait pivoter la vidéo de l’exercice lorsque vous tournez le téléphone.',
  ),
  es: reasons(
    'Korvana usa el micrófono para las llamadas con su fisioterapeuta.',
    'Korvana usa la cámara para las videollamadas y las fotos que usted comparte.',
    'Korvana muestra las fotos que usted elige compartir.',
    'Korvana gira el video del ejercicio cuando usted gira el teléfono.',
  ),
};
/** Does what `locales` in app.config.js would do. Its texts would also come with every browser's first page. */
const withReasonsInOwnLanguage = config =>
  withXcodeProject(config, async mod => {
    const { modRequest, modResults } = mod;
    mod.modResults = await IOSConfig.Locales.setLocalesAsync({ locales }, { projectRoot: modRequest.projectRoot, project: modResults });
    return mod;
  });

module.exports = { camera, microphone, motion, photos, withReasonsInOwnLanguage };
