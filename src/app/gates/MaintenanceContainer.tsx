/*
 * Polls the service status once a minute and shows the latest notice. The timer and the button run
 * the same check; when it finds the maintenance over, polling stops and the app is initialized
 * again.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { initializeApp } from "#/app/startUp/initializeApp";
import { makeCheckMaintenanceRequest, shouldMaintenanceModeEnd } from "#/app/gates/maintenance";
import { MaintenanceView } from "#/app/gates/MaintenanceView";
import type { StatusDocument } from "#/layouts/props/shell";

const POLL_INTERVAL = 60_000;

/** Takes the place of the app until the service is back. */
export function MaintenanceContainer({ status, eta, message }: StatusDocument) {
  const [maintenanceData, setMaintenanceData] = useState<StatusDocument>({ status, eta, message });
  // Kept in state so that rendering compares with a fixed time, renewed after each check.
  const [checkedAt, setCheckedAt] = useState(() => Date.now());
  const [checkingStatus, setCheckingStatus] = useState(false);
  const [restored, setRestored] = useState(false);

  const checkStatus = async () => {
    // The timer and a tap can coincide: this keeps a second request from starting, and the app
    // from being initialized twice.
    if (checkingStatus || restored) return;
    setCheckingStatus(true);
    const document = await makeCheckMaintenanceRequest();
    setCheckingStatus(false);
    setCheckedAt(Date.now());
    if (shouldMaintenanceModeEnd(document)) {
      setRestored(true);
      await initializeApp({ skipAndroidRaceConditionCheck: true });
    } else if (document) setMaintenanceData(document);
  };

  // The interval outlives many renders. An effect event sees the current checkingStatus and
  // restored, where a plain closure would keep those of the render that set the timer.
  const poll = useEffectEvent(() => void checkStatus());
  useEffect(() => {
    if (restored) return undefined;
    const timer = setInterval(() => poll(), POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [restored]);

  // An expected time that has passed by the last check, or can't be parsed, isn't passed on.
  const { eta: expected, message: note } = maintenanceData;
  return (
    <MaintenanceView
      checkingStatus={checkingStatus}
      eta={expected && Date.parse(expected) > checkedAt ? expected : undefined}
      message={note}
      restored={restored}
      onCheckStatus={() => void checkStatus()}
    />
  );
}
