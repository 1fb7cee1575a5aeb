/**
 * Spanish text for the list of procedure templates, with its empty state, an explanation of
 * procedures and an introduction to creating the first one. In learnMore and onboarding, each
 * bulletTitle belongs with the bulletSubtext of the same number, so reordering one without the
 * other would put an answer under the wrong question. <contactUs /> opens a sentence after a line
 * break, so the text rendered there needs a capital letter and has to read on into "y podemos
 * ayudarte". The lowercase formatter is applied where the noun falls mid-sentence, as in "un único
 * {{procedure, lowercase}}".
 */
export const proceduresList = {
  deletedTemplateTitle: "Eliminado {{title}}",
  emptyListStateAction: "¿Tienes muchos {{procedures}}?\n<contactUs /> y podemos ayudarte a importarlos.",
  emptyListStateText: "¡Tu organización aún no tiene ninguna plantilla de {{procedure}}!",
  emptyListStateTitle: "¿Listo para crear el primer {{procedure}} de tu equipo?",
  learnMore: {
    bulletSubtext1:
      "Los {{procedures}} ayudan a tu {{team}} a digitalizar todo lo que de otro modo estaría en una carpeta.\n\n¡Desde listas de comprobación de seguridad e inspecciones de control de calidad hasta procedimientos de mantenimiento, inspecciones y mucho más!",
    bulletSubtext2:
      "Desde simples listas de comprobación y preguntas de opción múltiple hasta campos numéricos y más.",
    bulletSubtext3: "Ponte en contacto con nosotros y te ayudaremos a importarlos.",
    bulletTitle1: "¿Qué son los {{procedures}}?",
    bulletTitle2: "¿Qué puede contener un {{procedure}}?",
    bulletTitle3: "¿Tu {{team}} tiene muchos {{procedures}}?",
  },
  onboarding: {
    bulletSubtext1:
      "Crea fácilmente {{procedures, lowercase}} de varios pasos, listas de comprobación y lecturas de calibre.",
    bulletSubtext2: "¡Usa cualquiera de nuestros versátiles tipos de campo!",
    bulletSubtext3: "Guarda {{procedures}} en tu biblioteca para reutilizarlos tantas veces como necesites.",
    bulletTitle1: "¿Por qué son útiles los {{procedures}}?",
    bulletTitle2: "Pregunta exactamente lo que necesitas saber.",
    bulletTitle3: "¡Desde un único {{procedure, lowercase}} a una plantilla!",
    title: "Crea tu primera plantilla de {{procedure}}",
  },
  templatesContainingQuery: "Plantillas que contienen {{query}}",
} as const;
