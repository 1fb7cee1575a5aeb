import { useEffect, useState } from "react";
import { setSettingsTabBadgeNumber } from "#/layouts/badges";
import { SupportChat } from "#/outside/SupportChat";

/** How many conversations with support are unread. The badge of the More tab shows it too. */
export function useSupportChatCount(): number {
  const [count, setCount] = useState(0);

  useEffect(() => {
    let isCurrent = true;
    function show(received = 0) {
      if (!isCurrent) return;
      setCount(received);
      setSettingsTabBadgeNumber("Intercom", received);
    }
    const subscription = SupportChat.registerNotificationCount((event) => show(event.count));
    void SupportChat.getNotificationCount().then(show);
    return () => {
      isCurrent = false;
      subscription.remove();
    };
  }, []);

  return count;
}
