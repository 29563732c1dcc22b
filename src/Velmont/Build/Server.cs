namespace Velmont.Wrenfold.Shared.Build;

/// <summary>The environment of the backend.</summary>
public enum Server
{
    Test = 0,
    Live = 1,
}
