namespace Client.VersionCheck;

/// <summary>The urgency of installing a newer version.</summary>
public enum UpdateType
{
    None,

    /// <summary>The program can't be used without the update.</summary>
    Force,
    Optional,
}
