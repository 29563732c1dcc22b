namespace Client.Activities.Common.UITutorial;

/// <summary>Base of the tutorials of activities. A tutorial belongs to the activity that is current when it is created.</summary>
public class UIActivityTutorialSpots() : UITutorialSpots(ActivityManager.Instance!.Current!);
