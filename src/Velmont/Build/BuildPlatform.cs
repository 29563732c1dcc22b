namespace Velmont.Wrenfold.Shared.Build;

/// <summary>A build's target platform. Every desktop build uses <see cref="Windows"/>.</summary>
public enum BuildPlatform
{
    iOS = 0,
    Android = 1,
    Mac = 2,
    Windows = 3,
    Windows64 = 4,
}
