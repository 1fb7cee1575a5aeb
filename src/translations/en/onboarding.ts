/**
 * Holds the English onboarding texts, from demo mode to the first work order. Each tutorial has a
 * `title` and three bullets, where `bulletPointTitle1` belongs with `bulletPointSubtitle1`, and so
 * on. Keys in `industryExamples` are the group name plus a number from 1, and groups differ in
 * length: `common` has four, `facilityManagement` one. `forOrganizationName` starts with a space
 * because `postProfileCreation` appends it straight after "account", giving "account for Acme."
 * `fullNameRequired` nests the text of `componentLabels.fullName`, so it depends on that key.
 * Translations must keep tags such as `<userName />` and the placeholder names unchanged.
 */
export const onboarding = {
  actions: {
    addOrgLogo: "Add {{organization}}’s logo",
    createFirstWorkOrder: "Create your first {{workOrder}}",
    endDemo: "End Demo",
    ignoreInviteLink: "Ignore Invite Link",
    skipForNow: "Skip for now",
    useCredentialInstead: "Use {{credential}} instead",
  },
  demoModeTutorials: {
    assetDetailsTutorial: {
      bulletPointSubtitle1: "Use Key Performance Indicators to track costly equipment failures.",
      bulletPointSubtitle2:
        "Create and digitize standard operating procedures for preventive asset maintenance.",
      bulletPointSubtitle3: "Access from the asset location crucial repair instructions and procedures.",
      bulletPointTitle1: "Use Reporting Metrics to Reduce Costly Inefficiencies",
      bulletPointTitle2: "Digitize Work Orders to Standardize Asset Maintenance",
      bulletPointTitle3: "Upload Asset Manufacturer Warranties and Diagrams",
      title: "Track Assets to Make Robust Maintenance and Capital Decisions",
    },
    assetTutorial: {
      bulletPointSubtitle1: "Know which Assets are active and inactive and track time between failures.",
      bulletPointSubtitle2:
        "Schedule preventive maintenance Work Orders to service equipment before it breaks down.",
      bulletPointSubtitle3:
        "Scan attached QR and Bar Codes to provide technicians quick access to Asset maintenance information.",
      bulletPointTitle1: "Track Asset Maintenance and History",
      bulletPointTitle2: "Preventive Maintenance Made Easy",
      bulletPointTitle3: "QR and Bar Code Scanning",
      title: "Increase Asset Uptime by Tracking Downtime",
    },
    genericTutorial: {
      bulletPointSubtitle1:
        "Perform preventive maintenance by scheduling recurring Work Orders to address potential issues sooner than later.",
      bulletPointSubtitle2:
        "Let technicians take photos of and comment on the work to be done to ensure fluent team communication.",
      bulletPointSubtitle3: "Use Reporting information to wisely design your Organization’s performance.",
      bulletPointTitle1: "More Than Just Work Orders",
      bulletPointTitle2: "Real-Time Collaboration",
      bulletPointTitle3: "Data-Driven Performance",
      title: "Make Everything Run Smoothly with Zelmorant",
    },
    locationTutorial: {
      bulletPointSubtitle1:
        "Set all Locations for your organization and perform work more smoothly than ever before!",
      bulletPointSubtitle2:
        "Add Sub Locations to a Location to help your team pinpoint Asset locations exactly.",
      bulletPointSubtitle3: "Collect information to help you keep maintenance running smoothly.",
      bulletPointTitle1: "Keep Your Company Organized",
      bulletPointTitle2: "Add Sub Locations to Main Locations",
      bulletPointTitle3: "Collect Data for Reporting",
      title: "Learn How to Get the Most out of Locations!",
    },
    partTutorial: {
      bulletPointSubtitle1:
        "Know what Parts are being used for which Work Orders, calculate reorder points, and gain full audit trail of your Parts and Inventory.",
      bulletPointSubtitle2:
        "Easily understand where your parts are being used and make informed decisions on forecasting and capital expenditures.",
      bulletPointSubtitle3: "We make inventory management easy for both management and frontline teams.",
      bulletPointTitle1: "Don’t Miss a Thing about Parts",
      bulletPointTitle2: "Full Inventory Reporting",
      bulletPointTitle3: "QR and Bar Code Scanning",
      title: "Parts Inventory Accountability Is Possible",
    },
    procedureTutorial: {
      bulletPointSubtitle1: "Manage and collaborate on SOPs across your Organization in real-time.",
      bulletPointSubtitle2:
        "Ensure everyone is using the most up-to-date processes and performing work accurately.",
      bulletPointSubtitle3:
        "All SOPs are collaborative, and Zelmorant enables direct messaging to keep everyone on the same page.",
      bulletPointTitle1: "Standard Operating Procedures",
      bulletPointTitle2: "Full Work History and Audit Trails",
      bulletPointTitle3: "Open Communication with Chat",
      title: "Transform Paper Processes into Digital Workflows",
    },
    teamTutorial: {
      bulletPointSubtitle1:
        "Invite all members of your Organization and share your daily workflows with them.",
      bulletPointSubtitle2: "Distribute Organization members into Teams to assign specific workflows.",
      bulletPointSubtitle3:
        "Know what is being worked on and follow up on progress directly within Zelmorant.",
      bulletPointTitle1: "Get Everyone on the Same Page",
      bulletPointTitle2: "Create Specialized Teams",
      bulletPointTitle3: "Keep Track of Your Teams",
      title: "Your Maintenance Team Connected",
    },
    workOrderDetailsTutorial: {
      bulletPointSubtitle1:
        "Find the Asset, the Location, the Procedure and the files needed to get the job done.",
      bulletPointSubtitle2: "Let everyone know when work is in progress, on hold or done with a single tap.",
      bulletPointSubtitle3:
        "Leave comments and pictures to keep your team informed while the work is being done.",
      bulletPointTitle1: "All the Information in One Place",
      bulletPointTitle2: "Update the Status as You Go",
      bulletPointTitle3: "Collaborate in Real Time",
      title: "Check Off Unlimited Work Orders with Zelmorant",
    },
    workOrderTutorial: {
      bulletPointSubtitle1:
        "Describe what needs to be done, add pictures and assign the work to the right people.",
      bulletPointSubtitle2: "Set due dates and schedule recurring Work Orders to stay ahead of breakdowns.",
      bulletPointSubtitle3:
        "Follow the status and priority of all Work Orders of your Organization in one list.",
      bulletPointTitle1: "Create Work Orders in Seconds",
      bulletPointTitle2: "Never Miss Preventive Maintenance",
      bulletPointTitle3: "Know Where Everything Stands",
      title: "Check Off Unlimited Work Orders with Zelmorant",
    },
  },
  hintText: "e.g. {{examples}}",
  industryExamples: {
    common: {
      common1: "Fire extinguisher inspection",
      common2: "HVAC filter change",
      common3: "Repair machine",
      common4: "Smoke detector inspection",
    },
    facilityManagement: {
      facilityManagement1: "Replace lightbulbs",
    },
    fleetManagement: {
      fleetManagement1: "Replace brakes",
      fleetManagement2: "Oil change",
      fleetManagement3: "Vehicle safety inspection",
    },
    government: {
      government1: "Park maintenance",
      government2: "Playground equipment inspection",
      government3: "Repair potholes",
    },
    healthcare: {
      healthcare1: "Check air compressor",
      healthcare2: "Disinfect machine",
    },
    hospitality: {
      hospitality1: "Pool chemical check",
      hospitality2: "Replace door battery",
      hospitality3: "Room inspection",
    },
    manufacturing: {
      manufacturing1: "Replace belt",
      manufacturing2: "Forklift PM",
      manufacturing3: "Site safety inspection",
    },
    personal: {
      personal1: "Clean the bathroom",
      personal2: "Take out trash",
    },
    propertyManagement: {
      propertyManagement1: "Unclog kitchen drain",
      propertyManagement2: "Move-out inspection",
    },
    retail: {
      retail1: "Clean grease trap",
      retail2: "Fix ice machine",
      retail3: "Store opening checklist",
    },
    services: {
      services1: "Install water heater",
      services2: "Pest control inspection",
    },
  },
  industryTypes: {
    commercial: "Commercial Services",
    facilities: "Facilities Management",
    fleet: "Fleet Management",
    food: "Food & Beverage - Retail",
    government: "Government",
    healthcare: "Healthcare",
    hospitality: "Hospitality",
    manufacturing: "Manufacturing/Industrial",
    other: "Other",
    personal: "Personal Use",
    property: "Property Management",
  },
  onboardingAsset: {
    gotAnotherAsset: "Got another {{asset}} to create? Keep setting up your Organization.",
  },
  onboardingDemoMode: {
    startModal: {
      startDemo: "Start Demo",
      subtitle:
        "You’re getting closer to a more organized, empowered, and digitized workflow. Let’s load some sample content to help you figure it out.",
    },
    stopModal: {
      endDemo: "Should we keep the sample content?",
      endDemoSubtitle: "We think the Demo content can serve as a guide for when you input your own content.",
      eraseContent: "Erase Sample Content",
      finishDemo: "Finish Demo",
      keepContent: "Keep Content",
      keepSampleContent: "Keep Sample Content",
      startAddingEntities: "You’re about to start adding {{entities}}!",
      subtitle:
        "Maybe you feel it’s time for a fresh start. Let us know, and we’ll get rid of the sample content we loaded for you.",
    },
    title: "You’re on Demo Mode.",
  },
  onboardingFeatures: {
    additionalFeatures: "Plus These Additional Features",
    additionalFeatures_plural: "Plus All These {{industry}} Features",
    createTrackManage:
      "Create, track and manage unlimited {{workOrders}}, {{assets}}, {{locations}}, {{teams}} and Messages.",
    header: "All the Zelmorant Basics:",
    timeAndCost: "Time & Cost Tracking:",
    trackMeters: "Track {{meters}} and their {{readings}}.",
    trackParts: "Track {{parts}} and their costs as they are used in {{workOrders}}.",
    trackTime:
      "Track time spent completing {{workOrders}} and costs related to materials, {{parts}} or hourly rates.",
    youCanCustomize: "You can customize advanced features later in your Organization Settings.",
  },
  onboardingInvite: {
    addDetailsManually: "Add details manually",
    addTeamMember: "Add {{team}} Member",
    chooseFromContacts: "Choose from your Contacts",
    doneInviting: "I’m done inviting",
    enteringManually: "By entering manually",
    errorsNoTeam: "No {{team}} members could be invited, see errors above.",
    errorsSomeTeam: "Some {{team}} members could not be invited, see errors above.",
    fullNameRequired: "$t(componentLabels.fullName) (required)",
    getInviteLink: "Get an invite link to share",
    howWouldYouLike: "How would you like to invite?",
    mobilePhoneRequired: "Mobile Phone Number (required)",
    sendInvites: "Send Invites",
    subtitle: "(psst… you can skip this for now in the top right)",
    title: "Zelmorant works better with your {{team}} on it. Let’s invite them!",
  },
  onboardingLocation: {
    gotAnotherLocation: "Got another {{location}} to create? Keep setting up your Organization.",
    linkToVendor: "Link to a {{vendor}}",
  },
  onboardingOrgCreate: {
    namePlaceholder: "What’s your organization name?",
    title: "Now, let’s enter your organization details",
  },
  onboardingOrgIndustry: {
    title: "What’s your Organization’s Industry?",
    weWillCustomize: "We will customize the app features to match your industry.",
  },
  onboardingPickFeatures: {
    costTracking: "Cost Tracking",
    costTrackingDescription: "Track additional costs on {{workOrders}}.",
    meterDescription: "Track {{meters}} and their {{meterReadings}}.",
    partInventory: "Track {{parts}} and their costs as they are used in {{workOrders}}.",
    subtitle: "Select the ones you need below — You can also do this later.",
    timeTracking: "Time Tracking",
    timeTrackingDescription: "Track the time spent completing {{workOrders}}.",
    title: "Here are some additional features that might interest you.",
    vendorDescription: "Manage your {{vendors}} and easily send them {{workOrders}} by email.",
  },
  onboardingProfile: {
    addProfilePicture: "Add your profile picture",
    completeProfile: {
      emailPlaceholder: "What’s your work email address?",
      helloThere: "Hello there!",
      namePlaceholder: "What is your full name?",
      noAccount:
        "{{credential}} has no account yet. If you have one, go back and log in with its email address or number.",
      subtitle: "(This step is optional)",
      title: "Complete your profile",
    },
    forOrganizationName: " for {{organizationName}}",
    joinOrganization: "Join {{organizationName}} and get your work done!",
    moreAboutOrganization: "Tell us about your Organization",
    organizationNamePlaceholder: "Organization Name",
    pictureExplanation: "It will help your team recognize you!",
    postProfileCreation:
      "After confirming your {{credential}} we’ll use it to create your account{{forOrganizationName}}.",
  },
  onboardingReopenAppModal: {
    addAssetToTrack: "Add {{asset}} to track",
    inviteMembersToOrg: "Invite Members to Organization",
    moveOn: "Let’s keep going",
    subtitleCompletedAll: "We’ve set together the basis of your Organization. Now let’s get work done!",
    subtitleMoreToDo:
      "We’ve laid out a roadmap to get you up to speed and help you make the most of Zelmorant.",
  },
  onboardingSuccess: {
    addMore: "Add more information to help get work done!",
    title: "You’ve created {{truncatedEntityName}} successfully!",
  },
  onboardingTour: {
    asset: "View all the information & history of your {{assets}} and {{locations}} here",
    conversation: "No more emails, radios or carrier pigeons. Chat with your {{team}} by heading here",
    startTour: "Start Tour",
    subtitle: "Let’s learn how to make your {{workOrders}} and\n{{procedures}} a breeze 🎉",
    team: "When you’re ready, invite your {{team}} here. All set? Let’s create your first {{workOrder}}",
    workOrder: "This is where you can find all the {{workOrders}} for you and your {{team}}",
  },
  onboardingWorkOrder: {
    addAssignee: "Add an Assignee",
    assignToMe: "Assign This {{workOrder}} To Me",
    assignWorkOrderSubtitle:
      "<userName /> and the <organizationName /> team will know that you are assigned to this {{workOrder}}",
    createFlow: {
      subtitle: "Create your first {{workOrder}}. It’s that easy.",
      title: "Let’s hit the ground running!",
    },
    createMultipleFlow: {
      assignToPhoneContact: "Assign to a Phone Contact",
      placeholder: "What needs to be done?",
      status: "What’s the status of this {{workOrder}}?",
      title: "Let’s add some {{workOrders}} to {{orgName}}!",
      yourOrganization: "your organization",
    },
    doneSharing: "I’m done sharing",
    firstWorkOrderCreated: "Done, your first {{workOrder}} was created!",
    gotMoreWorkOrder: "Got more pending {{workOrders}}? Keep adding what needs to be done.",
    imageTitle: "Want to add some images to {{workOrder}}?",
    seeReportingDashboard: "See Reporting Dashboard",
    sendWorkOrderAsLink: "Send this {{workOrder}} as a link to your teammates",
    setAsset: "Set an {{asset}}",
    setDueDate: "Set a Due Date",
    setLocation: "Set a {{location}}",
    subtitleShareLink:
      "They will be able to join <orgName /> on Zelmorant and complete the {{workOrder}} below:",
    unknown: "Unknown",
    willYouTakeCareOfThisWorkOrder: "Will you take care of this {{workOrder}}?",
  },
  titles: {
    niceToSeeYouUser: "Nice to see you on board {{user}}",
    onboardingFeatures: "We have customized Zelmorant for you:",
    onboardingJoin: "You are about to join {{organization}}",
    onboardingOrgImage: "Add your organization’s logo so your team will recognize it!",
    onboardingWorkOrderTitle: "Let’s create your first {{workOrder}}",
    welcomeToZelmorant: "Welcome to Zelmorant!",
  },
} as const;
