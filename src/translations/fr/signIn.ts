/**
 * Holds the French texts of the sign-in screens. Each title in `carouselSlides` has a
 * `<titleShowcase />` tag marking where the slide's own `titleShowcase` text goes, so slide 1 ends
 * in "des Bons de travail préventifs". Tag names and `\n` breaks must survive any rewording.
 */
export const signIn = {
  carousel: {
    firstPage: {
      title: "Voici comment nous aidons votre équipe",
    },
  },
  carouselSlides: {
    slide1: {
      title: "Simplifier votre quotidien avec des <titleShowcase />",
      titleShowcase: "Bons de travail préventifs",
    },
    slide2: {
      title: "Suivre vos <titleShowcase />",
      titleShowcase: "Inspections et \nActions correctives",
    },
    slide3: {
      title: "Assurer le suivi de vos <titleShowcase />",
      titleShowcase: "Équipements et \nInventaire de pièces",
    },
    slide4: {
      title: "Contrôler vos \n<titleShowcase />",
      titleShowcase: "Opérations quotidiennes",
    },
  },
  getStarted: "Commencer!",
  tryForFree: "Essayer gratuitement",
  welcomeToJoinOrg: "Bienvenue! <creator/> vous a invité à rejoindre <organization/>",
} as const;
