using Client.EntrySequence;
using Client.EntrySequence.Build;
using Client.EntrySequence.Platform.Configurations;
using Client.EntrySequence.Product.Configuration;
using Velmont.Wrenfold.Shared.Build;

namespace Client;

/// <summary>What holds for the whole program while it runs. All but the state is null until start-up has read the manifest.</summary>
public static class WrenfoldApp
{
    public static PlatformConfiguration Platform { get; set; } = null!;

    public static ProductConfiguration Product { get; set; } = null!;

    public static IBuildConfiguration Configuration { get; set; } = null!;

    public static BuildManifest BuildManifest { get; set; } = null!;

    public static ApplicationState State { get; set; }

    /// <summary>Whether this is the World edition; the development scenes are no edition.</summary>
    public static bool IsWorld => BuildManifest?.Product == BuildProduct.WrenfoldWorld;
}
