import type { Language } from './records.ts';

interface Question {
  title: string;
  tip: string;
  right: string;
  wrong: string[];
}
interface LessonTexts {
  title: string;
  text: [heading: string, first: string, second: string];
  questions: Question[];
}
interface LessonData {
  part: number;
  of: number;
  texts: Record<Language, LessonTexts>;
}

export const lessons: Record<string, LessonData> = {
  why_movement_helps: {
    part: 1,
    of: 2,
    texts: {
      en: {
        title: 'Why movement helps',
        text: [
          'Joints like to move',
          'Cartilage has no blood vessels. It is fed when you load and unload the joint, a little like a sponge in water.',
          'Strong muscles carry some of the load. That is why a few exercises <b>every day</b> do more than many once a week.',
        ],
        questions: [
          { title: 'What feeds the cartilage?', tip: 'Think of the sponge.', right: 'Movement', wrong: ['Rest', 'Cold'] },
          {
            title: 'How often should you exercise?',
            tip: 'A little and often.',
            right: 'A little every day',
            wrong: ['A lot once a week', 'Only when it does not hurt'],
          },
        ],
      },
      sv: {
        title: 'Därför hjälper rörelse',
        text: [
          'Leder mår bra av att röra sig',
          'Brosk har inga blodkärl. Det får näring när du belastar och avlastar leden, ungefär som en svamp i vatten.',
          'Starka muskler bär en del av belastningen. Därför gör några övningar <b>varje dag</b> mer nytta än många en gång i veckan.',
        ],
        questions: [
          { title: 'Vad ger brosket näring?', tip: 'Tänk på svampen.', right: 'Rörelse', wrong: ['Vila', 'Kyla'] },
          {
            title: 'Hur ofta bör du träna?',
            tip: 'Lite och ofta.',
            right: 'Lite varje dag',
            wrong: ['Mycket en gång i veckan', 'Bara när det inte gör ont'],
          },
        ],
      },
      fr: {
        title: 'Pourquoi bouger aide',
        text: [
          'Les articulations aiment bouger',
          'Le cartilage n’a pas de vaisseaux sanguins. Il se nourrit quand l’articulation est chargée puis relâchée, comme une éponge dans l’eau.',
          'Des muscles forts portent une partie du poids. Quelques exercices <b>chaque jour</b> sont donc plus utiles que beaucoup une fois par semaine.',
        ],
        questions: [
          {
            title: 'Qu’est-ce qui nourrit le cartilage ?',
            tip: 'Pensez à l’éponge.',
            right: 'Le mouvement',
            wrong: ['Le repos', 'Le froid'],
          },
          {
            title: 'À quelle fréquence faire les exercices ?',
            tip: 'Un peu, souvent.',
            right: 'Un peu chaque jour',
            wrong: ['Beaucoup une fois par semaine', 'Seulement sans douleur'],
          },
        ],
      },
      es: {
        title: 'Por qué ayuda moverse',
        text: [
          'A las articulaciones les gusta moverse',
          'El cartílago no tiene vasos sanguíneos. Se alimenta al cargar y descargar la articulación, como una esponja en el agua.',
          'Los músculos fuertes llevan parte de la carga. Por eso unos pocos ejercicios <b>cada día</b> ayudan más que muchos una vez por semana.',
        ],
        questions: [
          { title: '¿Qué alimenta el cartílago?', tip: 'Piense en la esponja.', right: 'El movimiento', wrong: ['El reposo', 'El frío'] },
          {
            title: '¿Con qué frecuencia conviene hacer ejercicio?',
            tip: 'Poco y a menudo.',
            right: 'Un poco cada día',
            wrong: ['Mucho una vez por semana', 'Solo cuando no duele'],
          },
        ],
      },
    },
  },
  pain_while_exercising: {
    part: 2,
    of: 2,
    texts: {
      en: {
        title: 'Pain while you exercise',
        text: [
          'Some pain is allowed',
          'Pain up to five on a scale from zero to ten is fine while you exercise. It does not mean that something breaks.',
          'It should be back to normal <b>the next day</b>. If it is not, do an easier variation for a while.',
        ],
        questions: [
          {
            title: 'How much pain is fine during an exercise?',
            tip: 'Half of the scale.',
            right: 'Up to five of ten',
            wrong: ['None at all', 'Ten of ten'],
          },
          {
            title: 'The pain is still stronger the next day. What do you do?',
            tip: 'You need not stop.',
            right: 'Choose an easier variation',
            wrong: ['Stop for good', 'Do twice as much'],
          },
        ],
      },
      sv: {
        title: 'Smärta när du tränar',
        text: [
          'Lite smärta är tillåtet',
          'Smärta upp till fem på en skala från noll till tio är okej när du tränar. Det betyder inte att något går sönder.',
          'Den bör vara som vanligt igen <b>dagen efter</b>. Om den inte är det kan du göra en lättare variant ett tag.',
        ],
        questions: [
          {
            title: 'Hur mycket smärta är okej under en övning?',
            tip: 'Halva skalan.',
            right: 'Upp till fem av tio',
            wrong: ['Ingen alls', 'Tio av tio'],
          },
          {
            title: 'Smärtan är starkare även dagen efter. Vad gör du?',
            tip: 'Du behöver inte sluta.',
            right: 'Väljer en lättare variant',
            wrong: ['Slutar helt', 'Gör dubbelt så mycket'],
          },
        ],
      },
      fr: {
        title: 'La douleur pendant l’exercice',
        text: [
          'Un peu de douleur est permis',
          'Une douleur jusqu’à cinq sur dix est acceptable pendant l’exercice. Elle ne veut pas dire que quelque chose s’abîme.',
          'Elle doit revenir à la normale <b>le lendemain</b>. Sinon, faites une variante plus facile pendant quelque temps.',
        ],
        questions: [
          {
            title: 'Quelle douleur est acceptable pendant un exercice ?',
            tip: 'La moitié de l’échelle.',
            right: 'Jusqu’à cinq sur dix',
            wrong: ['Aucune', 'Dix sur dix'],
          },
          {
            title: 'La douleur reste plus forte le lendemain. Que faire ?',
            tip: 'Inutile d’arrêter.',
            right: 'Choisir une variante plus facile',
            wrong: ['Tout arrêter', 'En faire deux fois plus'],
          },
        ],
      },
      es: {
        title: 'Dolor durante el ejercicio',
        text: [
          'Se permite algo de dolor',
          'Un dolor de hasta cinco en una escala de cero a diez está bien durante el ejercicio. No significa que algo se rompa.',
          'Debería volver a lo normal <b>al día siguiente</b>. Si no es así, haga una variante más fácil por un tiempo.',
        ],
        questions: [
          {
            title: '¿Cuánto dolor está bien durante un ejercicio?',
            tip: 'La mitad de la escala.',
            right: 'Hasta cinco de diez',
            wrong: ['Ninguno', 'Diez de diez'],
          },
          {
            title: 'El dolor sigue siendo más fuerte al día siguiente. ¿Qué hace?',
            tip: 'No hace falta parar.',
            right: 'Elegir una variante más fácil',
            wrong: ['Dejarlo del todo', 'Hacer el doble'],
          },
        ],
      },
    },
  },
  sleep_and_pain: {
    part: 1,
    of: 1,
    texts: {
      en: {
        title: 'Sleep and pain',
        text: [
          'A good night makes pain smaller',
          'After a bad night the same joint often hurts more. The nervous system is tired and turns the volume up.',
          'Go to bed at <b>the same time</b> each evening and leave the screen in another room.',
        ],
        questions: [
          {
            title: 'What helps you to sleep well?',
            tip: 'The body likes habits.',
            right: 'A fixed bedtime',
            wrong: ['A film in bed', 'Coffee in the evening'],
          },
        ],
      },
      sv: {
        title: 'Sömn och smärta',
        text: [
          'En god natt gör smärtan mindre',
          'Efter en dålig natt gör samma led ofta ondare. Nervsystemet är trött och höjer volymen.',
          'Gå och lägg dig vid <b>samma tid</b> varje kväll och låt skärmen ligga i ett annat rum.',
        ],
        questions: [
          {
            title: 'Vad hjälper dig att sova bra?',
            tip: 'Kroppen gillar vanor.',
            right: 'En fast läggtid',
            wrong: ['En film i sängen', 'Kaffe på kvällen'],
          },
        ],
      },
      fr: {
        title: 'Sommeil et douleur',
        text: [
          'Une bonne nuit réduit la douleur',
          'Après une mauvaise nuit, la même articulation fait souvent plus mal. Le système nerveux est fatigué et monte le volume.',
          'Couchez-vous à <b>la même heure</b> chaque soir et laissez l’écran dans une autre pièce.',
        ],
        questions: [
          {
            title: 'Qu’est-ce qui aide à bien dormir ?',
            tip: 'Le corps aime les habitudes.',
            right: 'Une heure de coucher fixe',
            wrong: ['Un film au lit', 'Un café le soir'],
          },
        ],
      },
      es: {
        title: 'Sueño y dolor',
        text: [
          'Una buena noche reduce el dolor',
          'Después de una mala noche, la misma articulación suele doler más. El sistema nervioso está cansado y sube el volumen.',
          'Acuéstese a <b>la misma hora</b> cada noche y deje la pantalla en otra habitación.',
        ],
        questions: [
          {
            title: '¿Qué ayuda a dormir bien?',
            tip: 'Al cuerpo le gustan los hábitos.',
            right: 'Una hora fija para acostarse',
            wrong: ['Una película en la cama', 'Café por la noche'],
          },
        ],
      },
    },
  },
};
export const lessonKeys = Object.keys(lessons);

export function lessonRecord(key: string, language: Language, origin: string) {
  const data = lessons[key];
  if (!data) throw new Error(`no lesson ${key}`);
  const { title, text, questions } = data.texts[language];
  const [heading, first, second] = text;
  return {
    name: key,
    part: data.part,
    total_parts: data.of,
    title,
    image_url: `/media/${key}.svg`,
    content: [
      { type: 'heading', content: heading },
      { type: 'paragraph', content: `<p>${first}</p>` },
      { type: 'image', content: `${origin}/media/${key}.jpg` },
      { type: 'paragraph', content: `<p>${second}</p>` },
    ],
    questions: questions.map((question, index) => {
      const answers = [{ text: question.right, correct: true }, ...question.wrong.map(wrong => ({ text: wrong, correct: false }))];
      // The right answer stands in another place each time.
      return {
        title: question.title,
        tip_description: `<p>${question.tip}</p>`,
        answers: [...answers.slice(index + 1), ...answers.slice(0, index + 1)],
      };
    }),
  };
}

const chairTest: Record<Language, { title: string; tip: string; text: string; content: [string, string] }> = {
  en: {
    title: 'Stand up for 30 seconds',
    tip: 'Before you start',
    text: 'Use a firm chair without wheels and put it against a wall.',
    content: ['This is how it works', 'Stand up and sit down as often as you can in 30 seconds, with your arms crossed.'],
  },
  sv: {
    title: 'Res dig i 30 sekunder',
    tip: 'Innan du börjar',
    text: 'Använd en stadig stol utan hjul och ställ den mot en vägg.',
    content: ['Så går det till', 'Res dig och sätt dig så många gånger du kan på 30 sekunder med armarna i kors.'],
  },
  fr: {
    title: 'Se lever pendant 30 secondes',
    tip: 'Avant de commencer',
    text: 'Prenez une chaise stable sans roulettes et placez-la contre un mur.',
    content: ['Comment faire', 'Levez-vous et rasseyez-vous autant de fois que possible en 30 secondes, les bras croisés.'],
  },
  es: {
    title: 'Levántese durante 30 segundos',
    tip: 'Antes de empezar',
    text: 'Use una silla firme sin ruedas y apóyela contra una pared.',
    content: ['Cómo se hace', 'Levántese y siéntese tantas veces como pueda en 30 segundos, con los brazos cruzados.'],
  },
};

export function functionalTestRecord(language: Language) {
  const { title, tip, text, content } = chairTest[language];
  return {
    name: 'chair_stand',
    title,
    tip_title: tip,
    tip_description: text,
    image_url: '/media/chair_stand.svg',
    video_file_url: '/media/chair_stand.mp4',
    video_thumbnail_file_url: '/media/chair_stand.jpg',
    content: [
      { type: 'heading', content: content[0] },
      { type: 'paragraph', content: content[1] },
    ],
  };
}
