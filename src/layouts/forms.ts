import { getTree } from "#/platform/navigation/navigation";
import { stacksOf } from "#/platform/navigation/tree";

export const isForm = ({ name }: { name: string }): boolean => /\.(create|edit)$/.test(name);

/** What opens by itself waits meanwhile: it would cover what the person is typing, or scanning for the form. */
export const isFillingForm = (): boolean => stacksOf(getTree()).some(({ screens }) => screens.some(isForm));
