import "#/app/startUp/load";
import { createElement } from "react";
import { createRoot } from "react-dom/client";
import { NavigationRoot } from "#/platform/navigation/NavigationRoot";

const container = document.getElementById("root");
if (container) createRoot(container).render(createElement(NavigationRoot));
