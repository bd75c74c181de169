import type { Joint, Language } from './records.ts';

interface Texts {
  title: string;
  about: string;
  tip: string;
}
interface ExerciseData {
  joints: Joint[];
  trains: 'balance' | 'mobility' | 'strength';
  /** Held for this long instead of being repeated. */
  seconds?: number;
  texts: { en: Texts; sv: Texts } & Partial<Record<Language, Texts>>;
}

/** The films, pictures and captions in the media folder carry the keys as names. */
export const exercises: Record<string, ExerciseData> = {
  sit_to_stand: {
    joints: ['knee', 'hip'],
    trains: 'strength',
    texts: {
      en: {
        title: 'Stand up from a chair',
        about: 'Sit at the front of a chair with your feet below your knees. <b>Stand up slowly</b> and sit down again with control.',
        tip: 'Lean forward until your nose is above your toes. It makes standing up easier.',
      },
      sv: {
        title: 'Res dig från en stol',
        about: 'Sitt långt fram på en stol med fötterna under knäna. <b>Res dig långsamt</b> och sätt dig igen med kontroll.',
        tip: 'Luta dig fram tills näsan är över tårna. Då blir det lättare att resa sig.',
      },
      fr: {
        title: 'Se lever d’une chaise',
        about:
          'Asseyez-vous au bord d’une chaise, les pieds sous les genoux. <b>Levez-vous lentement</b> puis rasseyez-vous en contrôlant.',
        tip: 'Penchez-vous jusqu’à ce que le nez dépasse les orteils : se lever devient plus facile.',
      },
      es: {
        title: 'Levántese de la silla',
        about:
          'Siéntese en el borde de una silla con los pies debajo de las rodillas. <b>Levántese despacio</b> y vuelva a sentarse con control.',
        tip: 'Inclínese hasta que la nariz quede sobre los dedos de los pies. Así cuesta menos levantarse.',
      },
    },
  },
  heel_slide: {
    joints: ['knee'],
    trains: 'mobility',
    texts: {
      en: {
        title: 'Heel slide',
        about: 'Lie on your back. Slide one heel towards your seat, then stretch the leg out again.',
        tip: 'A towel under the heel lets it glide.',
      },
      sv: {
        title: 'Dra in hälen',
        about: 'Ligg på rygg. Dra ena hälen mot sätet och sträck sedan ut benet igen.',
        tip: 'En handduk under hälen gör att den glider lättare.',
      },
      fr: {
        title: 'Glissement du talon',
        about: 'Allongez-vous sur le dos. Faites glisser un talon vers les fesses, puis tendez la jambe.',
        tip: 'Une serviette sous le talon l’aide à glisser.',
      },
      es: {
        title: 'Deslice el talón',
        about: 'Túmbese boca arriba. Deslice un talón hacia los glúteos y vuelva a estirar la pierna.',
        tip: 'Una toalla debajo del talón ayuda a deslizarlo.',
      },
    },
  },
  one_leg_stand: {
    joints: ['knee', 'hip', 'foot', 'lower_leg'],
    trains: 'balance',
    seconds: 30,
    texts: {
      en: {
        title: 'Stand on one leg',
        about: 'Stand near a worktop and lift one foot. <b>Keep your hips level</b> until the time is up.',
        tip: 'Look at a point in front of you to find your balance.',
      },
      sv: {
        title: 'Stå på ett ben',
        about: 'Stå nära en köksbänk och lyft ena foten. <b>Håll höfterna i nivå</b> tills tiden är slut.',
        tip: 'Titta på en punkt framför dig så blir det lättare att hålla balansen.',
      },
      fr: {
        title: 'Équilibre sur une jambe',
        about: 'Placez-vous près d’un plan de travail et levez un pied. <b>Gardez le bassin droit</b> jusqu’à la fin du temps.',
        tip: 'Fixez un point devant vous pour garder l’équilibre.',
      },
      es: {
        title: 'Equilibrio sobre una pierna',
        about: 'Póngase junto a una encimera y levante un pie. <b>Mantenga las caderas niveladas</b> hasta que acabe el tiempo.',
        tip: 'Mire un punto fijo para mantener el equilibrio.',
      },
    },
  },
  hip_lift: {
    joints: ['hip', 'lower_back'],
    trains: 'strength',
    texts: {
      en: {
        title: 'Hip lift',
        about: 'Lie on your back with bent knees. Lift your hips until body and thighs form a line, then lower them slowly.',
        tip: 'Press your heels into the floor, not your shoulders.',
      },
      sv: {
        title: 'Höftlyft',
        about: 'Ligg på rygg med böjda knän. Lyft höfterna tills kropp och lår bildar en linje och sänk dem långsamt.',
        tip: 'Pressa hälarna mot golvet, inte axlarna.',
      },
      fr: {
        title: 'Lever de bassin',
        about:
          'Allongez-vous sur le dos, genoux pliés. Soulevez le bassin pour aligner le corps et les cuisses, puis redescendez lentement.',
        tip: 'Appuyez sur les talons, pas sur les épaules.',
      },
      es: {
        title: 'Elevación de cadera',
        about: 'Túmbese boca arriba con las rodillas dobladas. Levante la cadera hasta formar una línea y bájela despacio.',
        tip: 'Empuje con los talones, no con los hombros.',
      },
    },
  },
  side_leg_lift: {
    joints: ['hip'],
    trains: 'strength',
    texts: {
      en: {
        title: 'Side leg lift',
        about: 'Stand and hold on to a chair. Lift one leg out to the side without leaning, then lower it.',
        tip: 'A small movement with a straight back does more than a high lift.',
      },
      sv: {
        title: 'Benlyft åt sidan',
        about: 'Stå och håll i en stol. Lyft ena benet åt sidan utan att luta kroppen och sänk det igen.',
        tip: 'En liten rörelse med rak rygg ger mer än ett högt lyft.',
      },
      fr: {
        title: 'Lever de jambe latéral',
        about: 'Debout, tenez une chaise. Levez une jambe sur le côté sans pencher le corps, puis reposez-la.',
        tip: 'Un petit mouvement avec le dos droit vaut mieux qu’un lever haut.',
      },
      es: {
        title: 'Elevación lateral',
        about: 'De pie, apóyese en una silla. Levante una pierna hacia el lado sin inclinarse y vuelva a bajarla.',
        tip: 'Un movimiento pequeño con la espalda recta sirve más que uno alto.',
      },
    },
  },
  cat_stretch: {
    joints: ['lower_back'],
    trains: 'mobility',
    texts: {
      en: {
        title: 'Round and hollow your back',
        about: 'Stand on hands and knees. Round your back towards the ceiling, then let it sink slowly.',
        tip: 'Breathe out while you round your back.',
      },
      sv: {
        title: 'Runda och svanka',
        about: 'Stå på händer och knän. Runda ryggen mot taket och låt den sedan sjunka långsamt.',
        tip: 'Andas ut när du rundar ryggen.',
      },
      fr: {
        title: 'Dos rond, dos creux',
        about: 'À quatre pattes, arrondissez le dos vers le plafond, puis laissez-le descendre lentement.',
        tip: 'Soufflez en arrondissant le dos.',
      },
      es: {
        title: 'Arquee la espalda',
        about: 'A cuatro patas, redondee la espalda hacia el techo y déjela bajar despacio.',
        tip: 'Suelte el aire al redondear la espalda.',
      },
    },
  },
  arm_leg_reach: {
    joints: ['lower_back'],
    trains: 'balance',
    texts: {
      en: {
        title: 'Reach with arm and leg',
        about: 'Stand on hands and knees. Stretch one arm forward and the opposite leg back, then change sides.',
        tip: 'Imagine a glass of water on your back.',
      },
      sv: {
        title: 'Sträck arm och ben',
        about: 'Stå på händer och knän. Sträck en arm framåt och motsatt ben bakåt och byt sedan sida.',
        tip: 'Tänk dig ett glas vatten på ryggen.',
      },
      fr: {
        title: 'Bras et jambe tendus',
        about: 'À quatre pattes, tendez un bras devant et la jambe opposée derrière, puis changez de côté.',
        tip: 'Imaginez un verre d’eau posé sur votre dos.',
      },
      es: {
        title: 'Estire brazo y pierna',
        about: 'A cuatro patas, estire un brazo al frente y la pierna contraria hacia atrás. Después cambie de lado.',
        tip: 'Imagine un vaso de agua sobre la espalda.',
      },
    },
  },
  wall_push: {
    joints: ['shoulder', 'elbow'],
    trains: 'strength',
    texts: {
      en: {
        title: 'Wall push',
        about: 'Lean on a wall with both hands. Bend your arms, then push yourself away again.',
        tip: 'Stand closer to the wall if it hurts.',
      },
      sv: {
        title: 'Armhävning mot vägg',
        about: 'Luta dig mot en vägg med båda händerna. Böj armarna och tryck dig tillbaka igen.',
        tip: 'Stå närmare väggen om det gör ont.',
      },
    },
  },
  arm_slide: {
    joints: ['shoulder'],
    trains: 'mobility',
    texts: {
      en: {
        title: 'Slide your arm up',
        about: 'Put your hand on a wall and slide it upwards as far as it feels comfortable.',
        tip: 'Keep the shoulder low while the arm rises.',
      },
      sv: {
        title: 'Glid uppåt med armen',
        about: 'Lägg handen mot en vägg och låt den glida uppåt så långt det känns bra.',
        tip: 'Håll axeln låg när armen går uppåt.',
      },
    },
  },
  shoulder_squeeze: {
    joints: ['shoulder', 'neck'],
    trains: 'strength',
    texts: {
      en: {
        title: 'Squeeze your shoulder blades',
        about: 'Sit tall and draw your shoulder blades together. Hold for a moment and let go.',
        tip: 'Let your neck stay long and relaxed.',
      },
      sv: {
        title: 'Dra ihop skulderbladen',
        about: 'Sitt rak och dra ihop skulderbladen. Håll kvar en stund och släpp.',
        tip: 'Låt nacken vara lång och avslappnad.',
      },
    },
  },
  head_turn: {
    joints: ['neck'],
    trains: 'mobility',
    texts: {
      en: {
        title: 'Turn your head',
        about: 'Look slowly over one shoulder, come back to the middle and look over the other.',
        tip: 'Stop before it hurts. The movement grows with time.',
      },
      sv: {
        title: 'Vrid huvudet',
        about: 'Titta långsamt över ena axeln, kom tillbaka till mitten och titta över den andra.',
        tip: 'Stanna innan det gör ont. Rörelsen blir större med tiden.',
      },
    },
  },
  neck_press: {
    joints: ['neck'],
    trains: 'strength',
    seconds: 20,
    texts: {
      en: {
        title: 'Press against your hand',
        about: 'Put a hand on your forehead and press lightly against it without moving your head.',
        tip: 'A quarter of your strength is enough.',
      },
      sv: {
        title: 'Pressa mot handen',
        about: 'Lägg en hand mot pannan och pressa lätt mot den utan att huvudet rör sig.',
        tip: 'En fjärdedel av din styrka räcker.',
      },
    },
  },
  grip: {
    joints: ['hand', 'wrist', 'elbow'],
    trains: 'strength',
    texts: {
      en: {
        title: 'Squeeze a soft ball',
        about: 'Hold a soft ball or a rolled sock. Squeeze it with all your fingers and let go slowly.',
        tip: 'Warm your hands in water first if they are stiff.',
      },
      sv: {
        title: 'Krama en mjuk boll',
        about: 'Håll en mjuk boll eller en ihoprullad strumpa. Krama den med alla fingrar och släpp långsamt.',
        tip: 'Värm händerna i vatten först om de är stela.',
      },
    },
  },
  finger_spread: {
    joints: ['hand'],
    trains: 'mobility',
    texts: {
      en: {
        title: 'Spread your fingers',
        about: 'Lay your hand flat on a table. Spread your fingers wide and bring them together again.',
        tip: 'Let the palm rest on the table.',
      },
      sv: {
        title: 'Spreta med fingrarna',
        about: 'Lägg handen platt på ett bord. Spreta med fingrarna och för ihop dem igen.',
        tip: 'Låt handflatan vila mot bordet.',
      },
    },
  },
  wrist_bend: {
    joints: ['hand', 'wrist', 'elbow'],
    trains: 'mobility',
    texts: {
      en: {
        title: 'Bend your wrist',
        about: 'Rest your forearm on a table with the hand over the edge. Move the hand up and down.',
        tip: 'Keep the fingers relaxed.',
      },
      sv: {
        title: 'Böj handleden',
        about: 'Vila underarmen på ett bord med handen utanför kanten. För handen upp och ner.',
        tip: 'Håll fingrarna avslappnade.',
      },
    },
  },
  heel_raise: {
    joints: ['foot', 'lower_leg'],
    trains: 'strength',
    texts: {
      en: {
        title: 'Heel raise',
        about: 'Hold on to a chair and rise on your toes. Lower your heels slowly.',
        tip: 'Let the weight rest on the big toe.',
      },
      sv: { title: 'Tåhävning', about: 'Håll i en stol och res dig på tå. Sänk hälarna långsamt.', tip: 'Låt tyngden vila på stortån.' },
    },
  },
  ankle_circle: {
    joints: ['foot', 'lower_leg'],
    trains: 'mobility',
    texts: {
      en: {
        title: 'Circle your ankle',
        about: 'Sit down and lift one foot. Draw large, slow circles with your toes.',
        tip: 'Change direction halfway.',
      },
      sv: {
        title: 'Cirkla med foten',
        about: 'Sitt ner och lyft ena foten. Rita stora, långsamma cirklar med tårna.',
        tip: 'Byt riktning efter halva tiden.',
      },
    },
  },
  wrist_press: {
    joints: ['wrist', 'elbow'],
    trains: 'strength',
    texts: {
      en: {
        title: 'Press your palms together',
        about: 'Put your palms together in front of your chest. Press lightly and let go.',
        tip: 'Keep the shoulders low.',
      },
      sv: {
        title: 'Pressa ihop handflatorna',
        about: 'Sätt handflatorna mot varandra framför bröstet. Pressa lätt och släpp.',
        tip: 'Håll axlarna låga.',
      },
    },
  },
};

/** Mobility exercises have only one level. */
export const highestLevelOf = (key: string) => (exercises[key]?.trains === 'mobility' ? 1 : 3);
export const exercisesFor = (joint: Joint) =>
  Object.keys(exercises)
    .filter(key => exercises[key]?.joints.includes(joint))
    .slice(0, 3);

const words: Record<Language, { repetitions: string; seconds: string; each: string; slower: string; band: string; tip: string }> = {
  en: {
    repetitions: 'repetitions',
    seconds: 'seconds',
    each: 'On each side',
    slower: 'At a slower pace',
    band: 'With a resistance band',
    tip: 'Good to know',
  },
  sv: {
    repetitions: 'repetitioner',
    seconds: 'sekunder',
    each: 'På varje sida',
    slower: 'I långsammare takt',
    band: 'Med träningsband',
    tip: 'Bra att veta',
  },
  fr: {
    repetitions: 'répétitions',
    seconds: 'secondes',
    each: 'De chaque côté',
    slower: 'Plus lentement',
    band: 'Avec un élastique',
    tip: 'Bon à savoir',
  },
  es: {
    repetitions: 'repeticiones',
    seconds: 'segundos',
    each: 'En cada lado',
    slower: 'A un ritmo más lento',
    band: 'Con banda elástica',
    tip: 'Conviene saber',
  },
};

/** An exercise as the library shows it. */
export function exerciseRecord(key: string, level: number, language: Language) {
  const data = exercises[key];
  if (!data) throw new Error(`no exercise ${key}`);
  const word = words[language];
  const text = data.texts[language] ?? data.texts.en;
  const highestLevel = highestLevelOf(key);
  const band = data.trains === 'strength' && level === highestLevel;
  return {
    name: key,
    level,
    max_level: level === highestLevel ? null : highestLevel,
    equipment: band ? ['resistance_band'] : [],
    primary_function: data.trains,
    title: text.title,
    about: `<p>${text.about}</p>`,
    repetitions: String(data.seconds ?? 8 + 2 * level),
    duration_unit: data.seconds ? 'seconds' : 'repetitions',
    variation_title: level === 1 ? null : band ? word.band : word.slower,
    tip_title: word.tip,
    tip_description: `<p>${text.tip}</p>`,
    image_url: `/media/${key}.svg`,
    video_file_url: `/media/${key}.mp4`,
    caption_file_url: data.seconds ? `/media/${key}.${language}.vtt` : null,
    video_thumbnail_file_url: `/media/${key}.jpg`,
    instructions_icon_name: data.seconds ? 'timer' : 'repetitions',
    instructions_text1: null,
    instructions_text2: data.seconds ? word.seconds : word.repetitions,
    instructions_text3: word.each,
  };
}

/** An exercise as today's list shows it. */
export function assignedExercise(key: string, level: number, firstTime: boolean, language: Language) {
  const highestLevel = highestLevelOf(key);
  const nextNeedsBand = exercises[key]?.trains === 'strength' && level === highestLevel - 1;
  return {
    ...exerciseRecord(key, level, language),
    exercise_level_id: Object.keys(exercises).indexOf(key) * 10 + level,
    next_level_equipment: level === highestLevel ? null : nextNeedsBand ? ['resistance_band'] : [],
    displayed_first_time: firstTime,
  };
}
