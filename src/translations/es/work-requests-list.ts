/**
 * Holds the Spanish text for the work request list: section headings, empty states and an
 * introduction for people sending requests. The bullet points come as a heading with two
 * alternative bodies, a More and a Subtext version, so a change of meaning has to be made in both.
 * titleWithQuery joins its two parts without a space, which is why containingQuery begins with
 * one: "Solicitudes" and the query "bomba" give "Solicitudes que contengan bomba". The product
 * name in trackMore is written out and does not follow an {{appName}} value. The section headings
 * need a feminine plural noun to agree with "aceptadas" and "rechazadas".
 */
export const workRequestsList = {
  actions: {
    gotIt: "¡Entendido!",
    new: "Nueva {{request}}",
    showPreviousCompleted: "Mostrar completadas anteriormente",
    showPreviousDeclined: "Mostrar rechazadas anteriormente",
  },
  bulletPoints: {
    describe: "Describe lo que hay que hacer.",
    describeMore: "Agrega también imágenes para explicarte mejor.",
    describeSubtext: "Si agregas imágenes, quedará aún más claro.",
    track: "Sigue tu {{request}}.",
    trackMore:
      "¡Zelmorant te permite hacer un seguimiento de tu {{request}} mientras se trabaja en ella! Deja comentarios y colabora con tu {{team}} entretanto.",
    trackSubtext: "Deja comentarios y colabora con tu {{team}} mientras se realiza el trabajo.",
    wait: "Espera a que el administrador la acepte.",
    waitMore:
      "Incluye detalles útiles para que tu administrador entienda tu {{request}} y lo asigne a un miembro del {{team}}.",
    waitSubtext: "Establece su prioridad, fecha de vencimiento y más.",
  },
  emptyAdminRequest: "No hay {{requests}} pendientes.",
  emptyList: "¡Esta lista está vacía!",
  emptyOpenRequest: "No tienes ninguna {{request}} abierta.",
  emptyOpenRequestAction: "Envía una {{request}} presionando este texto o el botón de Crear.",
  sections: {
    accepted: "{{requests}} aceptadas",
    completed: "{{requests}} completadas",
    declined: "{{requests}} rechazadas",
    myAccepted: "Mis {{requests}} aceptadas",
    myPending: "Mis {{requests}} pendientes",
    pending: "{{requests}} pendientes",
  },
  title: {
    containingQuery: " que contengan {{query}}",
    empty: "¡Estás al día!",
    emptySubText: "No tienes ninguna {{requests}} para {{organizationName}}",
    firstRequest: "Enviando tu primer {{request}}",
    titleWithQuery: "{{requests}}{{additionalText}}",
  },
} as const;
