/**
 * Holds the Spanish labels and validation messages for a vendor's contacts. The errors encode the
 * form's rules: a name is asked for, a phone number or an email is enough on its own, and an
 * extension needs a phone number beside it. The phone message differs from the rest because it
 * ends in a question, so it suits a prompt that lets the user go on with the number as typed. The
 * email message has no such way out.
 */
export const vendorsContacts = {
  contactColor: "Color del contacto",
  contactDetails: "Detalles del contacto",
  contactInformation: "Información de contacto",
  contactList: "Lista de contactos",
  createVendorContactTitle: "Crear contacto de {{vendor}}",
  deleteContact: "Eliminar contacto",
  errors: {
    email: "Por favor, introduce un correo electrónico válido.",
    extension: "Se requiere un número de teléfono para añadir una extensión.",
    name: "Por favor, introduce un nombre.",
    none: "Por favor, introduce un número de teléfono o un correo electrónico.",
    phone: "El número de teléfono introducido no es válido. ¿Quieres continuar de todos modos?",
    update: "No se pudo actualizar el contacto",
  },
  extension: "Extensión",
  newContact: "Nuevo contacto",
  roleArea: "Función / Área",
} as const;
