namespace Velmont.Wrenfold.Shared.Build;

/// <summary>The version, checksum and size of one of a build's bundles, whether it ships with the program or is downloaded.</summary>
public sealed class AssetBundleVersion
{
    public string? Bundle;

    /// <summary>The version, which identifies the file to download.</summary>
    public long Version;

    /// <summary>The expected checksum of the unpacked file.</summary>
    public string? Checksum;

    /// <summary>The size of the file in bytes; for a bundle that is downloaded, its compressed size.</summary>
    public long Size;
}
