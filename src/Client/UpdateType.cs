namespace Client.VersionCheck;

/// <summary>How urgent a newer version is.</summary>
public enum UpdateType
{
    None,

    /// <summary>The program can't be used without it.</summary>
    Force,
    Optional,
}
