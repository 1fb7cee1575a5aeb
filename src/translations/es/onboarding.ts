/**
 * Spanish text for first-time setup: profile, organization, industry, features, invitations, first
 * work order, guided tour and demo mode. Most sentences take entity names through {{…}}, while
 * tags such as <userName /> are slots for rendered elements; renaming either breaks the match with
 * its caller. Some strings are built from others: forOrganizationName starts with a space because
 * postProfileCreation places it directly after "cuenta", so "Acme" gives "tu cuenta para Acme."
 * and an omitted name leaves no stray gap. fullNameRequired pulls its label through $t(), so it
 * follows changes to that label. Only the _plural form of additionalFeatures needs {{industry}}.
 */
export const onboarding = {
  actions: {
    addOrgLogo: "Añade el logo de {{organization}}",
    createFirstWorkOrder: "Crea tu primer {{workOrder}}",
    endDemo: "Finalizar Demo",
    ignoreInviteLink: "Ignorar Link de Invitación",
    skipForNow: "Omitir por ahora",
    useCredentialInstead: "Usar {{credential}} en su lugar",
  },
  demoModeTutorials: {
    assetDetailsTutorial: {
      bulletPointSubtitle1:
        "Utilice indicadores clave de rendimiento para dar seguimiento a las fallas costosas de los equipos.",
      bulletPointSubtitle2:
        "Cree y digitalice procedimientos operativos estándar para el mantenimiento preventivo de sus activos.",
      bulletPointSubtitle3:
        "Acceda desde la ubicación del activo a instrucciones y procedimientos de reparación fundamentales.",
      bulletPointTitle1: "Utilice las métricas de los informes para reducir ineficiencias costosas",
      bulletPointTitle2: "Digitalice las órdenes de trabajo para estandarizar el mantenimiento de activos",
      bulletPointTitle3: "Cargue las garantías y los diagramas del fabricante",
      title: "Dé seguimiento a sus activos para tomar decisiones sólidas de mantenimiento e inversión",
    },
    assetTutorial: {
      bulletPointSubtitle1:
        "Sepa qué maquinarias están activas e inactivas y realice un seguimiento del tiempo entre fallas.",
      bulletPointSubtitle2:
        "Programe órdenes de trabajo de mantenimiento preventivo para atender los equipos antes de que fallen.",
      bulletPointSubtitle3:
        "Escanee los códigos QR y de barras adjuntos para que los técnicos accedan rápidamente a la información de mantenimiento de los activos.",
      bulletPointTitle1: "Seguimiento del mantenimiento y el historial de los activos",
      bulletPointTitle2: "Mantenimiento preventivo simplificado",
      bulletPointTitle3: "Escaneo de códigos QR y de barras",
      title: "Aumente la disponibilidad de sus activos dando seguimiento al tiempo de inactividad",
    },
    genericTutorial: {
      bulletPointSubtitle1:
        "Realiza mantenimiento preventivo programando órdenes de trabajo recurrentes para resolver posibles problemas cuanto antes.",
      bulletPointSubtitle2:
        "Permite que los técnicos tomen fotos y comenten el trabajo por hacer para mantener una comunicación fluida en el equipo.",
      bulletPointSubtitle3:
        "Utiliza la información de los informes para mejorar el desempeño de tu organización.",
      bulletPointTitle1: "Más que órdenes de trabajo",
      bulletPointTitle2: "Colaboración en tiempo real",
      bulletPointTitle3: "Desempeño basado en datos",
      title: "Haz que todo funcione sin problemas con Zelmorant",
    },
    locationTutorial: {
      bulletPointSubtitle1:
        "¡Define todas las ubicaciones de tu organización y trabaja con más fluidez que nunca!",
      bulletPointSubtitle2:
        "Añade sububicaciones a una ubicación para que tu equipo sepa exactamente dónde está cada activo.",
      bulletPointSubtitle3: "Recopila información que te ayude a que el mantenimiento marche sin problemas.",
      bulletPointTitle1: "Mantén tu empresa organizada",
      bulletPointTitle2: "Añade sububicaciones a las ubicaciones principales",
      bulletPointTitle3: "Recopila datos para los informes",
      title: "¡Aprende a sacar el máximo partido a las ubicaciones!",
    },
    partTutorial: {
      bulletPointSubtitle1:
        "Conoce qué piezas se usan en cada orden de trabajo, calcula los puntos de reorden y obtén un registro completo de tus piezas e inventario.",
      bulletPointSubtitle2:
        "Entiende fácilmente dónde se usan tus piezas y toma decisiones informadas sobre pronósticos e inversiones.",
      bulletPointSubtitle3:
        "Hacemos que la gestión del inventario sea fácil tanto para la dirección como para los equipos en primera línea.",
      bulletPointTitle1: "No pierdas detalle de tus piezas",
      bulletPointTitle2: "Informes completos de inventario",
      bulletPointTitle3: "Escaneo de códigos QR y de barras",
      title: "Es posible tener control total del inventario de piezas",
    },
    procedureTutorial: {
      bulletPointSubtitle1:
        "Gestiona procedimientos operativos estándar y colabora en ellos en tiempo real en toda tu organización.",
      bulletPointSubtitle2:
        "Asegúrate de que todos sigan los procesos más actualizados y realicen el trabajo con precisión.",
      bulletPointSubtitle3:
        "Todos los procedimientos operativos estándar son colaborativos, y Zelmorant permite la mensajería directa para tener a todo el mundo de acuerdo.",
      bulletPointTitle1: "Procedimientos operativos estándar",
      bulletPointTitle2: "Historial completo de trabajo y registros de auditoría",
      bulletPointTitle3: "Comunicación abierta por chat",
      title: "Transforma los procesos en papel en flujos de trabajo digitales",
    },
    teamTutorial: {
      bulletPointSubtitle1:
        "Invita a todos los miembros de tu organización y comparte con ellos tus flujos de trabajo diarios.",
      bulletPointSubtitle2:
        "Distribuye a los miembros de la organización en equipos para asignarles flujos de trabajo específicos.",
      bulletPointSubtitle3:
        "Conoce en qué se está trabajando y sigue el progreso directamente desde Zelmorant.",
      bulletPointTitle1: "Pon a todos en sintonía",
      bulletPointTitle2: "Crea equipos especializados",
      bulletPointTitle3: "Da seguimiento a tus equipos",
      title: "Tu equipo de mantenimiento, conectado",
    },
    workOrderDetailsTutorial: {
      bulletPointSubtitle1:
        "Encuentra el activo, la ubicación, el procedimiento y los archivos necesarios para hacer el trabajo.",
      bulletPointSubtitle2:
        "Avisa a todos con un solo toque cuando el trabajo esté en progreso, en espera o completo.",
      bulletPointSubtitle3:
        "Deja comentarios y fotos para mantener informado a tu equipo mientras se realiza el trabajo.",
      bulletPointTitle1: "Toda la información en un solo lugar",
      bulletPointTitle2: "Actualiza el estado sobre la marcha",
      bulletPointTitle3: "Colabora en tiempo real",
      title: "Echa un vistazo a las órdenes de trabajo ilimitadas con Zelmorant",
    },
    workOrderTutorial: {
      bulletPointSubtitle1:
        "Describe lo que hay que hacer, añade fotos y asigna el trabajo a las personas adecuadas.",
      bulletPointSubtitle2:
        "Establece fechas de vencimiento y programa órdenes de trabajo recurrentes para adelantarte a las fallas.",
      bulletPointSubtitle3:
        "Sigue el estado y la prioridad de todas las órdenes de trabajo de tu organización en una sola lista.",
      bulletPointTitle1: "Crea órdenes de trabajo en segundos",
      bulletPointTitle2: "No dejes pasar ningún mantenimiento preventivo",
      bulletPointTitle3: "Conoce en qué va cada cosa",
      title: "Echa un vistazo a las órdenes de trabajo ilimitadas con Zelmorant",
    },
  },
  hintText: "p. ej. {{examples}}",
  industryExamples: {
    common: {
      common1: "Inspección de extintores",
      common2: "Cambio de filtro del aire acondicionado",
      common3: "Reparar máquina",
      common4: "Inspección de detectores de humo",
    },
    facilityManagement: {
      facilityManagement1: "Cambiar focos",
    },
    fleetManagement: {
      fleetManagement1: "Cambiar frenos",
      fleetManagement2: "Cambio de aceite",
      fleetManagement3: "Inspección de seguridad del vehículo",
    },
    government: {
      government1: "Mantenimiento de parques",
      government2: "Inspección de juegos infantiles",
      government3: "Reparar baches",
    },
    healthcare: {
      healthcare1: "Revisar compresor de aire",
      healthcare2: "Desinfectar máquina",
    },
    hospitality: {
      hospitality1: "Revisión de químicos de la alberca",
      hospitality2: "Cambiar batería de la puerta",
      hospitality3: "Inspección de habitación",
    },
    manufacturing: {
      manufacturing1: "Cambiar banda",
      manufacturing2: "Mantenimiento preventivo del montacargas",
      manufacturing3: "Inspección de seguridad de la planta",
    },
    personal: {
      personal1: "Limpiar el baño",
      personal2: "Sacar la basura",
    },
    propertyManagement: {
      propertyManagement1: "Destapar el drenaje de la cocina",
      propertyManagement2: "Inspección de salida del inquilino",
    },
    retail: {
      retail1: "Limpiar trampa de grasa",
      retail2: "Reparar máquina de hielo",
      retail3: "Lista de apertura de la tienda",
    },
    services: {
      services1: "Instalar calentador de agua",
      services2: "Inspección de control de plagas",
    },
  },
  industryTypes: {
    commercial: "Servicios comerciales",
    facilities: "Gestión de instalaciones",
    fleet: "Gestión de flotillas",
    food: "Alimentos y bebidas - Venta al por menor",
    government: "Gobierno",
    healthcare: "Salud",
    hospitality: "Hotelería",
    manufacturing: "Fabricación/Industrial",
    other: "Otro",
    personal: "Uso personal",
    property: "Administración de propiedades",
  },
  onboardingAsset: {
    gotAnotherAsset: "¿Tienes otro {{asset}} que crear? Sigue configurando tu organización.",
  },
  onboardingDemoMode: {
    startModal: {
      startDemo: "Comenzar demostración",
      subtitle:
        "Estás cada vez más cerca de un flujo de trabajo más organizado, eficiente y digital. Vamos a cargar contenido de muestra para ayudarte a descubrirlo.",
    },
    stopModal: {
      endDemo: "¿Conservamos el contenido de muestra?",
      endDemoSubtitle:
        "Creemos que el contenido de la demostración puede servirte de guía cuando ingreses tu propio contenido.",
      eraseContent: "Borrar contenido de muestra",
      finishDemo: "Terminar demostración",
      keepContent: "Conservar contenido",
      keepSampleContent: "Conservar contenido de muestra",
      startAddingEntities: "¡Estás a punto de empezar a añadir {{entities}}!",
      subtitle:
        "Tal vez sientas que es hora de empezar de cero. Avísanos y eliminaremos el contenido de muestra que cargamos para ti.",
    },
    title: "Estás en modo de demostración.",
  },
  onboardingFeatures: {
    additionalFeatures: "Más estas funciones adicionales",
    additionalFeatures_plural: "Además de todas estas funciones de {{industry}}",
    createTrackManage:
      "Crea, sigue y gestiona un número ilimitado de {{workOrders}}, {{assets}}, {{locations}}, {{teams}} y mensajes.",
    header: "Todos los básicos de Zelmorant:",
    timeAndCost: "Seguimiento de tiempo y costes:",
    trackMeters: "Rastrea los {{meters}} y sus {{readings}}.",
    trackParts:
      "Realiza un seguimiento de las {{parts}} y sus costes a medida que se utilizan en las {{workOrders}}.",
    trackTime:
      "Realiza un seguimiento del tiempo dedicado a completar {{workOrders}} y de los costes relacionados con los materiales, las {{parts}} o las tarifas por hora.",
    youCanCustomize:
      "Podrás personalizar las funciones avanzadas más tarde en la configuración de tu organización.",
  },
  onboardingInvite: {
    addDetailsManually: "Añadir datos manualmente",
    addTeamMember: "Añadir miembro de {{team}}",
    chooseFromContacts: "Elegir de tus contactos",
    doneInviting: "Terminé de invitar",
    enteringManually: "Introduciendo manualmente",
    errorsNoTeam: "No se ha podido invitar a ningún miembro del {{team}}, ver errores arriba.",
    errorsSomeTeam: "Algunos miembros de {{team}} no han podido ser invitados, ver errores arriba.",
    fullNameRequired: "$t(componentLabels.fullName) (obligatorio)",
    getInviteLink: "Consigue un enlace de invitación para compartir",
    howWouldYouLike: "¿Cómo te gustaría enviar la invitación?",
    mobilePhoneRequired: "Número de teléfono celular (obligatorio)",
    sendInvites: "Enviar invitaciones",
    subtitle: "(psst... puedes omitir esto por ahora en la esquina superior derecha)",
    title: "Zelmorant funciona mejor con tu {{team}} en él. ¡Vamos a invitarlos!",
  },
  onboardingLocation: {
    gotAnotherLocation: "¿Tienes otra {{location}} que crear? Sigue configurando tu organización.",
    linkToVendor: "Enlazar a un {{vendor}}",
  },
  onboardingOrgCreate: {
    namePlaceholder: "¿Cuál es el nombre de tu organización?",
    title: "Ahora, vamos a ingresar los datos de tu organización",
  },
  onboardingOrgIndustry: {
    title: "¿Cuál es la industria de tu organización?",
    weWillCustomize: "Personalizaremos las funciones de la aplicación según tu industria.",
  },
  onboardingPickFeatures: {
    costTracking: "Seguimiento de costes",
    costTrackingDescription: "Realiza un seguimiento de los costes adicionales de las {{workOrders}}.",
    meterDescription: "Realiza un seguimiento de los {{meters}} y sus {{meterReadings}}.",
    partInventory:
      "Realiza un seguimiento de las {{parts}} y sus costes a medida que se utilizan en las {{workOrders}}.",
    subtitle: "Selecciona abajo las que necesites. También puedes hacerlo más tarde.",
    timeTracking: "Seguimiento de tiempo",
    timeTrackingDescription: "Registra el tiempo dedicado a completar {{workOrders}}.",
    title: "Estas son algunas funciones adicionales que podrían interesarte.",
    vendorDescription:
      "Gestiona tus {{vendors}} y envíales fácilmente {{workOrders}} por correo electrónico.",
  },
  onboardingProfile: {
    addProfilePicture: "Añade tu foto de perfil",
    completeProfile: {
      emailPlaceholder: "¿Cuál es tu correo electrónico laboral?",
      helloThere: "¡Hola!",
      namePlaceholder: "¿Cuál es tu nombre completo?",
      noAccount:
        "{{credential}} aún no tiene cuenta. Si ya tienes una, vuelve atrás e inicia sesión con su correo o su número.",
      subtitle: "(Este paso es opcional)",
      title: "Completa tu perfil",
    },
    forOrganizationName: " para {{organizationName}}",
    joinOrganization: "¡Únete a {{organizationName}} para comenzar el trabajo!",
    moreAboutOrganization: "Cuéntanos sobre tu organización",
    organizationNamePlaceholder: "Nombre de la organización",
    pictureExplanation: "¡Ayudará a tu equipo a reconocerte!",
    postProfileCreation:
      "Después de confirmar tu {{credential}}, lo utilizaremos para crear tu cuenta{{forOrganizationName}}.",
  },
  onboardingReopenAppModal: {
    addAssetToTrack: "Añadir {{asset}} al seguimiento",
    inviteMembersToOrg: "Invitar miembros a la organización",
    moveOn: "Sigamos adelante",
    subtitleCompletedAll: "Juntos sentamos las bases de tu organización. ¡Ahora, a trabajar!",
    subtitleMoreToDo:
      "Hemos trazado una hoja de ruta para ponerte al día y ayudarte a sacar el máximo partido a Zelmorant.",
  },
  onboardingSuccess: {
    addMore: "¡Añade más información para ayudar a que se haga el trabajo!",
    title: "¡Creaste {{truncatedEntityName}} con éxito!",
  },
  onboardingTour: {
    asset: "Ve toda la información y el historial de tus {{assets}} y {{locations}} aquí",
    conversation:
      "Se acabaron los correos electrónicos, las radios y las palomas mensajeras. Habla con tu {{team}} desde aquí",
    startTour: "Iniciar recorrido",
    subtitle:
      "Vamos a aprender a hacer que tus {{workOrders}} y tus\n{{procedures}} sean un juego de niños 🎉",
    team: "Cuando estés listo, invita a tu {{team}} aquí. ¿Todo listo? Vamos a crear tu primera {{workOrder}}",
    workOrder: "Aquí puedes encontrar todas tus {{workOrders}} y las de tu {{team}}",
  },
  onboardingWorkOrder: {
    addAssignee: "Añadir un asignado",
    assignToMe: "Asignarme esta {{workOrder}} a mí",
    assignWorkOrderSubtitle:
      "<userName /> y el equipo de <organizationName /> sabrán que estás asignado a esta {{workOrder}}",
    createFlow: {
      subtitle: "Crea tu primera {{workOrder}}. Es así de sencillo.",
      title: "¡Empecemos con el pie derecho!",
    },
    createMultipleFlow: {
      assignToPhoneContact: "Asignar a un contacto del teléfono",
      placeholder: "¿Qué hay que hacer?",
      status: "¿Cuál es el estado de esta {{workOrder}}?",
      title: "¡Vamos a añadir algunas {{workOrders}} a {{orgName}}!",
      yourOrganization: "tu organización",
    },
    doneSharing: "Terminé de compartir",
    firstWorkOrderCreated: "¡Hecho, tu primera {{workOrder}} ha sido creada!",
    gotMoreWorkOrder: "¿Tienes más {{workOrders}} pendientes? Sigue añadiendo lo que hay que hacer.",
    imageTitle: "¿Quieres añadir algunas imágenes a {{workOrder}}?",
    seeReportingDashboard: "Ver panel de informes",
    sendWorkOrderAsLink: "Envía esta {{workOrder}} como un enlace a tus compañeros de equipo",
    setAsset: "Establecer un {{asset}}",
    setDueDate: "Establecer una fecha de vencimiento",
    setLocation: "Establecer una {{location}}",
    subtitleShareLink:
      "Podrán unirse a <orgName /> en Zelmorant y completar la {{workOrder}} a continuación:",
    unknown: "Desconocido",
    willYouTakeCareOfThisWorkOrder: "¿Vas a encargarte de {{workOrder}}?",
  },
  titles: {
    niceToSeeYouUser: "Qué gusto tenerte a bordo, {{user}}",
    onboardingFeatures: "Hemos personalizado Zelmorant para ti:",
    onboardingJoin: "Estás a punto de unirte a {{organization}}",
    onboardingOrgImage: "¡Añade el logo de tu organización para que tu equipo la reconozca!",
    onboardingWorkOrderTitle: "Vamos a crear tu primera {{workOrder}}",
    welcomeToZelmorant: "¡Bienvenido a Zelmorant!",
  },
} as const;
