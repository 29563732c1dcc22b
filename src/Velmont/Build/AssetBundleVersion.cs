namespace Velmont.Wrenfold.Shared.Build;

/// <summary>One bundle of a build, as it lies on the server.</summary>
public sealed class AssetBundleVersion
{
    public string? Bundle;

    /// <summary>Names the file to download.</summary>
    public long Version;

    /// <summary>What the digest of the unpacked file must be.</summary>
    public string? Checksum;

    /// <summary>The bytes to download.</summary>
    public long Size;
}
