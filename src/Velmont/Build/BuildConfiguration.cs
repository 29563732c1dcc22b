namespace Velmont.Wrenfold.Shared.Build;

public enum BuildConfiguration
{
    Release = 0,
    Debug = 1,
    Profile = 2,
}
