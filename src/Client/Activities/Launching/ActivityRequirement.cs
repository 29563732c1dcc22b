namespace Client.Entities.ActivityLauncher;

/// <summary>A condition that learning content must meet for an activity to be played with it.</summary>
public abstract class ActivityRequirement;
