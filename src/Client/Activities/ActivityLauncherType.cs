namespace Client.Activities;

/// <summary>The way in which a launcher's activity gets its content.</summary>
public enum ActivityLauncherType
{
    /// <summary>The learning model chooses what the child should learn next.</summary>
    Dynamic,

    /// <summary>The content is always the same.</summary>
    Static,
}
