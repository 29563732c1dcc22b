namespace Velmont.Wrenfold.Shared.Build;

/// <summary>Whether a build is for users or for developers, who get the debug menu and cheats. Profile builds lack a few features of debug builds.</summary>
public enum BuildConfiguration
{
    Release = 0,
    Debug = 1,
    Profile = 2,
}
