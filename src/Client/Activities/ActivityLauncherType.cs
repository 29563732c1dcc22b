namespace Client.Activities;

/// <summary>Who chooses what an activity is played with.</summary>
public enum ActivityLauncherType
{
    /// <summary>What the child should learn next decides.</summary>
    Dynamic,

    /// <summary>Always the same content.</summary>
    Static,
}
