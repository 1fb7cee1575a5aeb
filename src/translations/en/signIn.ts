/**
 * Provides the welcome carousel and invitation texts, shipped with `enFirst`; a `$t` reference to
 * an `enLater` namespace could not resolve before that is loaded. Within a slide, `<titleShowcase
 * />` in `title` marks the place for the sibling `titleShowcase` text, so slide 2 reads "Track
 * Inspections & Corrective Actions".
 */
export const signIn = {
  carousel: {
    firstPage: {
      title: "Here’s how we help your team",
    },
  },
  carouselSlides: {
    slide1: {
      title: "Simplify your day-to-day \n<titleShowcase />",
      titleShowcase: "Maintenance Work Orders",
    },
    slide2: {
      title: "Track <titleShowcase />",
      titleShowcase: "Inspections & \nCorrective Actions",
    },
    slide3: {
      title: "Manage <titleShowcase />",
      titleShowcase: "Equipment and \nParts Inventory",
    },
    slide4: {
      title: "Control your \n<titleShowcase />",
      titleShowcase: "Daily Operations",
    },
  },
  getStarted: "Get Started!",
  tryForFree: "Try for Free",
  welcomeToJoinOrg: "Welcome! <creator /> has invited you to join <organization />",
} as const;
