/*
 * Shows the phone number input with and without an error, each example with its own country and
 * number. Typed text passes through `formatPhoneNumberAsTyped` with the current country before it
 * is stored. Choosing another country leaves the stored number as it is until the next edit.
 */
import { useState } from "react";
import { formatPhoneNumberAsTyped } from "#/i18n/phoneNumbers";
import { Example } from "#/ui/gallery/Example";
import { PhoneNumberInput } from "#/ui/inputs/PhoneNumberInput";

function PhoneNumberExample({ errorText }: { errorText?: string }) {
  const [country, setCountry] = useState("CA");
  const [phoneNumber, setPhoneNumber] = useState("");
  return (
    <PhoneNumberInput
      componentId="gallery"
      country={country}
      phoneNumber={phoneNumber}
      errorText={errorText}
      onChangeCountry={setCountry}
      onChangeText={(text) => setPhoneNumber(formatPhoneNumberAsTyped(text, country))}
    />
  );
}

export const PhoneNumbersGallery = () => (
  <>
    <Example title="PhoneNumberInput" padded>
      <PhoneNumberExample />
    </Example>
    <Example title="With an error" padded>
      <PhoneNumberExample errorText="You need to provide a valid phone number." />
    </Example>
  </>
);
