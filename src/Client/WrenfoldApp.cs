using Client.EntrySequence;
using Client.EntrySequence.Build;
using Client.EntrySequence.Platform.Configurations;
using Client.EntrySequence.Product.Configuration;
using Velmont.Wrenfold.Shared.Build;

namespace Client;

/// <summary>The configuration and state of the running program. Except for the state, all of it is null until the build manifest has been read.</summary>
public static class WrenfoldApp
{
    public static PlatformConfiguration Platform { get; set; } = null!;

    public static ProductConfiguration Product { get; set; } = null!;

    public static IBuildConfiguration Configuration { get; set; } = null!;

    public static BuildManifest BuildManifest { get; set; } = null!;

    public static ApplicationState State { get; set; }

    /// <summary>Whether this is the World edition. False if no build manifest has been read.</summary>
    public static bool IsWorld => BuildManifest?.Product == BuildProduct.WrenfoldWorld;
}
