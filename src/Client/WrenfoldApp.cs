using Velmont.Wrenfold.Shared.Build;

namespace Client;

/// <summary>What holds for the whole program while it runs.</summary>
public static class WrenfoldApp
{
    /// <summary>Null until start-up has read it.</summary>
    public static BuildManifest BuildManifest { get; set; } = null!;
}
