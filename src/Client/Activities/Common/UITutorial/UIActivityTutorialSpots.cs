namespace Client.Activities.Common.UITutorial;

/// <summary>Base of the tutorials of activities: it belongs to the activity that is current.</summary>
public class UIActivityTutorialSpots() : UITutorialSpots(ActivityManager.Instance!.Current!);
