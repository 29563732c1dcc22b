namespace Velmont.Wrenfold.Shared.Build;

/// <summary>What a build was made for. Every desktop build says <see cref="Windows"/>.</summary>
public enum BuildPlatform
{
    iOS = 0,
    Android = 1,
    Mac = 2,
    Windows = 3,
    Windows64 = 4,
}
