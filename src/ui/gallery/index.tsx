/**
 * The kit on its own page, in development only: nothing of the app imports it.
 *
 *     node scripts/gallery.mjs                       look at it, with hot reload
 *     node scripts/photographGallery.mjs FOLDER      pictures of all families at phone and tablet size
 *     node scripts/photographGallery.mjs FOLDER Basics --long --large
 *                                                    one family, texts 1.4 times as long, letters 1.3 times as big
 *
 * A family is a file `SomethingGallery.tsx` in this folder with a line in `families.ts`.
 */
import { AppRegistry } from "react-native";
import { waitForAllTexts } from "#/i18n/i18n";
import { Gallery } from "#/ui/gallery/Gallery";

void waitForAllTexts();
AppRegistry.registerComponent("Gallery", () => Gallery);
AppRegistry.runApplication("Gallery", { rootTag: document.getElementById("root") });
