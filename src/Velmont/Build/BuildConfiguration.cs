namespace Velmont.Wrenfold.Shared.Build;

/// <summary>The configuration in which a build was compiled.</summary>
public enum BuildConfiguration
{
    Release = 0,
    Debug = 1,
    Profile = 2,
}
