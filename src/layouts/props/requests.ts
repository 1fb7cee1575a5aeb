interface OfWorkRequest {
  workRequestId: number;
}

export interface RequestScreenProps {
  "screens.workrequest.create": object;
  "screens.workrequest.edit": OfWorkRequest;
  "screens.workrequest.details": OfWorkRequest;
  "screens.workrequest.reject": OfWorkRequest;
}
