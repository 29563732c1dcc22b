namespace Velmont.Wrenfold.Shared.Build;

/// <summary>Describes one of a build's bundles on the server.</summary>
public sealed class AssetBundleVersion
{
    public string? Bundle;

    /// <summary>The version, which identifies the file to download.</summary>
    public long Version;

    /// <summary>The expected checksum of the unpacked file.</summary>
    public string? Checksum;

    /// <summary>The download size in bytes.</summary>
    public long Size;
}
