namespace Client.Entities.ActivityLauncher;

/// <summary>A condition that words must meet for an activity to be played with them.</summary>
public abstract class ActivityRequirement;
