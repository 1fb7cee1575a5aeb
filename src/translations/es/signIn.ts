/**
 * Spanish text for the welcome screen, its slides and the invitation greeting. Each slide splits
 * its heading in two: title holds the sentence with a <titleShowcase /> slot, and the sibling
 * titleShowcase key holds the words for that slot, which lets them be styled apart. Slide 2 thus
 * reads "Seguimiento de Inspecciones y acciones correctivas", while slides 1 and 4 put \n before
 * the slot to start it on a new line.
 */
export const signIn = {
  carousel: {
    firstPage: {
      title: "Así es como ayudamos a tu equipo",
    },
  },
  carouselSlides: {
    slide1: {
      title: "Simplifica tu día a día \n<titleShowcase />",
      titleShowcase: "Órdenes de trabajo de mantenimiento",
    },
    slide2: {
      title: "Seguimiento de <titleShowcase />",
      titleShowcase: "Inspecciones y acciones correctivas",
    },
    slide3: {
      title: "Gestionar <titleShowcase />",
      titleShowcase: "Equipos e inventario de piezas",
    },
    slide4: {
      title: "Controla tu \n<titleShowcase />",
      titleShowcase: "Operaciones diarias",
    },
  },
  getStarted: "¡Empezar!",
  tryForFree: "Probar gratis",
  welcomeToJoinOrg: "¡Bienvenido! <creator /> te ha invitado a unirte a <organization />",
} as const;
