/**
 * Supplies the French wording for the first-run flow: demo tutorials, sample tasks by industry,
 * profile, invitation and first-work-order steps. Values are i18next-style templates, so {{name}}
 * tokens, <userName /> tags and $t(...) references must keep their exact spelling when the wording
 * changes. In the tutorials, bulletPointTitle1 pairs with bulletPointSubtitle1 by number, though
 * sorting puts them apart. forOrganizationName starts with a space because postProfileCreation
 * inserts it right after "compte": with "Nord" it ends "compte pour Nord.", and with nothing
 * inserted, "compte." Articles are fixed around tokens, so "d’{{team}}" needs a label starting
 * with a vowel sound, such as "équipe".
 */
export const onboarding = {
  actions: {
    addOrgLogo: "Ajouter le logo de {{organization}}",
    createFirstWorkOrder: "Créer votre premier {{workOrder}}",
    endDemo: "Terminer la démo",
    ignoreInviteLink: "Ignorer le lien d’invitation",
    skipForNow: "Passer pour l’instant",
    useCredentialInstead: "Utiliser plutôt : {{credential}}",
  },
  demoModeTutorials: {
    assetDetailsTutorial: {
      bulletPointSubtitle1:
        "Utilisez des indicateurs de rendement clés pour suivre les défaillances coûteuses de vos équipements.",
      bulletPointSubtitle2: "Créez et numérisez des PON (SOP) pour l’entretien préventif de vos équipements.",
      bulletPointSubtitle3:
        "Accédez, là où se trouve l’équipement, aux instructions et aux procédures de réparation essentielles.",
      bulletPointTitle1: "Utilisez les données des rapports pour réduire les pertes coûteuses",
      bulletPointTitle2: "Numérisez vos bons de travail pour normaliser l’entretien des équipements",
      bulletPointTitle3: "Téléversez les garanties et les schémas des fabricants",
      title: "Suivez vos équipements pour prendre des décisions éclairées d’entretien et d’investissement",
    },
    assetTutorial: {
      bulletPointSubtitle1:
        "Sachez quels équipements sont actifs ou inactifs et suivez le temps entre les défaillances.",
      bulletPointSubtitle2: "Planifiez l’entretien préventif de vos équipements à l’aide de bons de travail.",
      bulletPointSubtitle3:
        "Numérisez les codes QR et les codes barres apposés sur les équipements pour donner aux techniciens un accès rapide aux informations d’entretien.",
      bulletPointTitle1: "Suivez l’entretien et l’historique de vos équipements",
      bulletPointTitle2: "L’entretien préventif simplifié",
      bulletPointTitle3: "Numérisation de codes QR et de codes barres",
      title: "Augmentez la disponibilité de vos équipements en suivant leurs temps d’arrêt",
    },
    genericTutorial: {
      bulletPointSubtitle1:
        "Faites de l’entretien préventif en planifiant des bons de travail récurrents pour régler les problèmes potentiels le plus tôt possible.",
      bulletPointSubtitle2:
        "Permettez aux techniciens de photographier et de commenter le travail à réaliser pour assurer une communication fluide au sein de l’équipe.",
      bulletPointSubtitle3:
        "Utilisez l’information des rapports pour améliorer le rendement de votre organisation.",
      bulletPointTitle1: "Plus que de simples bons de travail",
      bulletPointTitle2: "Collaboration en temps réel",
      bulletPointTitle3: "Un rendement axé sur les données",
      title: "Améliorez vos processus à l’aide de Zelmorant",
    },
    locationTutorial: {
      bulletPointSubtitle1:
        "Définissez tous les emplacements de votre organisation et travaillez plus efficacement que jamais!",
      bulletPointSubtitle2:
        "Ajoutez des sous-emplacements à un emplacement pour aider votre équipe à situer précisément les équipements.",
      bulletPointSubtitle3:
        "Recueillez des informations qui vous aideront à assurer le bon déroulement de l’entretien.",
      bulletPointTitle1: "Gardez votre entreprise bien organisée",
      bulletPointTitle2: "Ajoutez des sous-emplacements aux emplacements principaux",
      bulletPointTitle3: "Recueillez des données pour les rapports",
      title: "Apprenez à tirer le meilleur parti des emplacements!",
    },
    partTutorial: {
      bulletPointSubtitle1:
        "Sachez quelles pièces sont utilisées pour quels bons de travail, calculez les seuils de réapprovisionnement et obtenez une piste de vérification complète de vos pièces et de votre inventaire.",
      bulletPointSubtitle2:
        "Comprenez facilement où vos pièces sont utilisées et prenez des décisions éclairées sur les prévisions et les dépenses en immobilisations.",
      bulletPointSubtitle3:
        "Zelmorant rend la gestion de l’inventaire facile, tant pour la direction que pour les équipes sur le plancher.",
      bulletPointTitle1: "Ne manquez rien au sujet de vos pièces",
      bulletPointTitle2: "Des rapports d’inventaire complets",
      bulletPointTitle3: "Numérisation de codes QR et de codes barres",
      title: "Un inventaire de pièces bien contrôlé, c’est possible",
    },
    procedureTutorial: {
      bulletPointSubtitle1: "Gérez les PON (SOP) de toute votre organisation et collaborez en temps réel.",
      bulletPointSubtitle2:
        "Assurez-vous que tout le monde suit les processus les plus à jour et réalise le travail avec précision.",
      bulletPointSubtitle3:
        "Toutes les PON (SOP) sont collaboratives. Zelmorant permet la messagerie directe afin que tout le monde soit sur la même longueur d’onde!",
      bulletPointTitle1: "Procédures opérationnelles normalisées",
      bulletPointTitle2: "Historique de travail et pistes de vérification complets",
      bulletPointTitle3: "Une communication ouverte grâce au clavardage",
      title: "Transformez vos processus papier en flux de travail numériques",
    },
    teamTutorial: {
      bulletPointSubtitle1:
        "Invitez tous les membres de votre organisation et partagez avec eux vos flux de travail quotidiens.",
      bulletPointSubtitle2:
        "Répartissez les membres de l’organisation en équipes pour leur assigner des flux de travail précis.",
      bulletPointSubtitle3:
        "Grâce à Zelmorant, soyez au courant de qui travaille sur quoi et suivez directement les progrès réalisés.",
      bulletPointTitle1: "Mettez tout le monde sur la même longueur d’onde",
      bulletPointTitle2: "Créez des équipes spécialisées",
      bulletPointTitle3: "Assurez le suivi de vos équipes",
      title: "Votre équipe d’entretien, connectée",
    },
    workOrderDetailsTutorial: {
      bulletPointSubtitle1:
        "Trouvez l’équipement, l’emplacement, la procédure et les fichiers nécessaires pour réaliser le travail.",
      bulletPointSubtitle2:
        "D’une simple pression, indiquez à tout le monde que le travail est en cours, en attente ou complété.",
      bulletPointSubtitle3:
        "Ajoutez des commentaires et des images pour tenir votre équipe au courant pendant la réalisation du travail.",
      bulletPointTitle1: "Toute l’information au même endroit",
      bulletPointTitle2: "Mettez le statut à jour au fur et à mesure",
      bulletPointTitle3: "Collaborez en temps réel",
      title: "Vérifiez un nombre illimité de bons de travail avec Zelmorant",
    },
    workOrderTutorial: {
      bulletPointSubtitle1:
        "Décrivez ce qui doit être réalisé, ajoutez des images et assignez le travail aux bonnes personnes.",
      bulletPointSubtitle2:
        "Définissez des dates d’échéance et planifiez des bons de travail récurrents pour prévenir les pannes.",
      bulletPointSubtitle3:
        "Suivez le statut et la priorité de tous les bons de travail de votre organisation dans une seule liste.",
      bulletPointTitle1: "Créez des bons de travail en quelques secondes",
      bulletPointTitle2: "N’oubliez plus jamais l’entretien préventif",
      bulletPointTitle3: "Sachez où en est chaque tâche",
      title: "Vérifiez un nombre illimité de bons de travail avec Zelmorant",
    },
  },
  hintText: "ex. {{examples}}",
  industryExamples: {
    common: {
      common1: "Inspection des extincteurs",
      common2: "Changement du filtre CVAC",
      common3: "Réparer la machine",
      common4: "Inspection des détecteurs de fumée",
    },
    facilityManagement: {
      facilityManagement1: "Remplacer les ampoules",
    },
    fleetManagement: {
      fleetManagement1: "Remplacer les freins",
      fleetManagement2: "Changement d’huile",
      fleetManagement3: "Inspection de sécurité du véhicule",
    },
    government: {
      government1: "Entretien du parc",
      government2: "Inspection des modules de jeux",
      government3: "Réparer les nids-de-poule",
    },
    healthcare: {
      healthcare1: "Vérifier le compresseur d’air",
      healthcare2: "Désinfecter la machine",
    },
    hospitality: {
      hospitality1: "Vérification des produits chimiques de la piscine",
      hospitality2: "Remplacer la pile de la serrure",
      hospitality3: "Inspection de la chambre",
    },
    manufacturing: {
      manufacturing1: "Remplacer la courroie",
      manufacturing2: "Entretien préventif du chariot élévateur",
      manufacturing3: "Inspection de sécurité du site",
    },
    personal: {
      personal1: "Nettoyer la salle de bain",
      personal2: "Sortir les poubelles",
    },
    propertyManagement: {
      propertyManagement1: "Déboucher l’évier de la cuisine",
      propertyManagement2: "Inspection au départ du locataire",
    },
    retail: {
      retail1: "Nettoyer le piège à graisse",
      retail2: "Réparer la machine à glaçons",
      retail3: "Liste de contrôle d’ouverture du magasin",
    },
    services: {
      services1: "Installer un chauffe-eau",
      services2: "Inspection antiparasitaire",
    },
  },
  industryTypes: {
    commercial: "Services commerciaux",
    facilities: "Gestion d’installations",
    fleet: "Gestion de flotte",
    food: "Aliments et boissons - Vente au détail",
    government: "Gouvernement",
    healthcare: "Soins de santé",
    hospitality: "Hôtellerie",
    manufacturing: "Manufacture et Industriel",
    other: "Autre",
    personal: "Usage personnel",
    property: "Gestion immobilière",
  },
  onboardingAsset: {
    gotAnotherAsset: "Un autre {{asset}} à créer? Continuez à configurer votre organisation.",
  },
  onboardingDemoMode: {
    startModal: {
      startDemo: "Commencer la démo",
      subtitle:
        "Vous vous rapprochez d’un flux de travail mieux organisé, plus efficace et numérique. Chargeons quelques exemples pour vous aider à vous familiariser.",
    },
    stopModal: {
      endDemo: "Devrions-nous garder les exemples?",
      endDemoSubtitle:
        "Nous croyons que les exemples de la démo peuvent vous servir de guide lorsque vous saisirez votre propre contenu.",
      eraseContent: "Effacer les exemples",
      finishDemo: "Terminer la démo",
      keepContent: "Garder le contenu",
      keepSampleContent: "Garder les exemples",
      startAddingEntities: "Vous êtes sur le point d’ajouter des {{entities}}!",
      subtitle:
        "Vous sentez peut-être qu’il est temps de repartir à neuf. Dites-le-nous et nous supprimerons les exemples que nous avons chargés pour vous.",
    },
    title: "Vous êtes en mode démo.",
  },
  onboardingFeatures: {
    additionalFeatures: "Et ces fonctionnalités additionnelles",
    additionalFeatures_plural: "Ainsi que toutes les fonctionnalités du secteur d’activité : {{industry}}",
    createTrackManage:
      "Créer, gérer et assurer le suivi d’un nombre illimité de {{workOrders}}, {{assets}}, {{locations}}, {{teams}} et messages.",
    header: "Toutes les bases de Zelmorant :",
    timeAndCost: "Suivi du temps et des coûts :",
    trackMeters: "Suivre les {{meters}} et leurs {{readings}}.",
    trackParts:
      "Assurer le suivi des {{parts}}, de leurs coûts ainsi que de leur utilisation dans les {{workOrders}}.",
    trackTime:
      "Assurer le suivi du temps utilisé pour compléter les {{workOrders}} et des coûts en matériaux, en {{parts}} ainsi que leurs taux horaires.",
    youCanCustomize:
      "Vous pourrez personnaliser les fonctionnalités avancées plus tard dans les paramètres de votre organisation.",
  },
  onboardingInvite: {
    addDetailsManually: "Ajouter les informations manuellement",
    addTeamMember: "Ajouter un membre d’{{team}}",
    chooseFromContacts: "Choisir parmi vos contacts",
    doneInviting: "J’ai terminé les invitations",
    enteringManually: "Entrer le nom manuellement",
    errorsNoTeam: "Aucun membre d’{{team}} n’a pu être invité. Voir les erreurs ci-dessus.",
    errorsSomeTeam: "Quelques membres d’{{team}} n’ont pu être invités. Voir les erreurs ci-dessus.",
    fullNameRequired: "$t(componentLabels.fullName) (requis)",
    getInviteLink: "Obtenir un lien d’invitation à partager",
    howWouldYouLike: "Comment aimeriez-vous inviter?",
    mobilePhoneRequired: "Numéro de téléphone mobile (requis)",
    sendInvites: "Envoyer les invitations",
    subtitle: "(psst… vous pouvez passer cette étape pour l’instant, en haut à droite)",
    title: "Zelmorant fonctionne mieux quand votre {{team}} travaille avec. Invitons-la!",
  },
  onboardingLocation: {
    gotAnotherLocation: "Un autre {{location}} à créer? Continuez à configurer votre organisation.",
    linkToVendor: "Lier à un {{vendor}}",
  },
  onboardingOrgCreate: {
    namePlaceholder: "Quel est le nom de votre organisation?",
    title: "Maintenant, saisissons les informations de votre organisation",
  },
  onboardingOrgIndustry: {
    title: "Quel est le secteur d’activité de votre organisation?",
    weWillCustomize:
      "Nous personnaliserons les fonctionnalités de l’application selon votre secteur d’activité.",
  },
  onboardingPickFeatures: {
    costTracking: "Suivi des coûts",
    costTrackingDescription: "Suivre les coûts additionnels des {{workOrders}}.",
    meterDescription: "Assurer le suivi des {{meters}} et leurs {{meterReadings}}.",
    partInventory:
      "Assurer le suivi des {{parts}} ainsi que de leurs coûts lorsqu’elles sont utilisées dans les {{workOrders}}.",
    subtitle: "Sélectionnez ci-dessous celles dont vous avez besoin. Vous pourrez aussi le faire plus tard.",
    timeTracking: "Suivi du temps",
    timeTrackingDescription: "Assurer le suivi du temps utilisé pour compléter les {{workOrders}}.",
    title: "Voici quelques fonctionnalités additionnelles qui pourraient vous intéresser.",
    vendorDescription: "Gérer vos {{vendors}} et envoyez-leur facilement des {{workOrders}} par courriel.",
  },
  onboardingProfile: {
    addProfilePicture: "Ajouter votre photo de profil",
    completeProfile: {
      emailPlaceholder: "Quelle est votre adresse courriel professionnelle?",
      helloThere: "Bonjour!",
      namePlaceholder: "Quel est votre nom complet?",
      noAccount:
        "{{credential}} n’a pas encore de compte. Si vous en avez un, revenez en arrière et utilisez son adresse courriel ou son numéro.",
      subtitle: "(Cette étape est facultative)",
      title: "Complétez votre profil",
    },
    forOrganizationName: " pour {{organizationName}}",
    joinOrganization: "Rejoignez {{organizationName}} et réalisez votre travail!",
    moreAboutOrganization: "Parlez-nous de votre organisation",
    organizationNamePlaceholder: "Nom de l’organisation",
    pictureExplanation: "Elle aidera votre équipe à vous reconnaître!",
    postProfileCreation:
      "Après avoir confirmé votre {{credential}} nous l’utiliserons pour créer votre compte{{forOrganizationName}}.",
  },
  onboardingReopenAppModal: {
    addAssetToTrack: "Ajouter un {{asset}}",
    inviteMembersToOrg: "Inviter des membres dans l’organisation",
    moveOn: "Continuons",
    subtitleCompletedAll:
      "Nous avons établi ensemble les bases de votre organisation. Maintenant, au travail!",
    subtitleMoreToDo:
      "Nous avons établi ensemble une feuille de route pour aider à tirer le meilleur parti de Zelmorant.",
  },
  onboardingSuccess: {
    addMore: "Ajoutez plus d’informations pour faciliter le travail!",
    title: "Vous avez créé {{truncatedEntityName}} avec succès!",
  },
  onboardingTour: {
    asset: "Voir l’information et l’histoire de vos {{assets}} et {{locations}}",
    conversation:
      "Plus besoin de courriels, radios ou pigeons-messagers! Clavarder directement avec votre {{team}}",
    startTour: "Commencer la visite",
    subtitle: "Voyons comment transformer vos {{workOrders}} et {{procedures}} en un jeu d’enfant 🎉",
    team: "Quand vous serez prêt, invitez votre {{team}} ici. Prêt? Créons votre premier {{workOrder}}",
    workOrder: "Vous trouverez ici tous les {{workOrders}} pour votre {{team}} et vous",
  },
  onboardingWorkOrder: {
    addAssignee: "Assigner une personne",
    assignToMe: "Assigner ce {{workOrder}} à moi",
    assignWorkOrderSubtitle:
      "<userName /> et l’équipe de <organizationName /> sauront que vous êtes assigné à ce {{workOrder}}",
    createFlow: {
      subtitle: "Créer votre premier {{workOrder}}. C’est aussi simple que cela.",
      title: "Partons du bon pied!",
    },
    createMultipleFlow: {
      assignToPhoneContact: "Assigner à un contact téléphonique",
      placeholder: "Que faut-il faire?",
      status: "Quel est le statut de ce {{workOrder}}?",
      title: "Ajoutons quelques {{workOrders}} à {{orgName}}!",
      yourOrganization: "votre organisation",
    },
    doneSharing: "J’ai terminé le partage",
    firstWorkOrderCreated: "Votre premier {{workOrder}} a été créé!",
    gotMoreWorkOrder:
      "Vous avez d’autres {{workOrders}} en attente? Continuez à ajouter d’autres tâches à compléter.",
    imageTitle: "Voulez-vous ajouter des images à {{workOrder}}?",
    seeReportingDashboard: "Voir le tableau de bord des rapports",
    sendWorkOrderAsLink: "Envoyer ce {{workOrder}} comme lien à vos coéquipiers",
    setAsset: "Ajouter un {{asset}}",
    setDueDate: "Ajouter une date d’échéance",
    setLocation: "Ajouter un {{location}}",
    subtitleShareLink:
      "Ils seront en mesure de rejoindre <orgName /> sur Zelmorant et pourront compléter le {{workOrder}} ci-dessous :",
    unknown: "Inconnu",
    willYouTakeCareOfThisWorkOrder: "Allez-vous vous occuper de ce {{workOrder}}?",
  },
  titles: {
    niceToSeeYouUser: "Ravis de vous compter parmi nous, {{user}}",
    onboardingFeatures: "Nous avons personnalisé Zelmorant pour vous :",
    onboardingJoin: "Vous êtes sur le point de rejoindre {{organization}}",
    onboardingOrgImage: "Ajoutez le logo de votre organisation pour que votre équipe la reconnaisse!",
    onboardingWorkOrderTitle: "Créons votre premier {{workOrder}}",
    welcomeToZelmorant: "Bienvenue sur Zelmorant!",
  },
} as const;
