using System;
using Velmont.Wrenfold.Shared.Build;

namespace Client.EntrySequence.Product.Configuration;

/// <summary>Creates the configuration of the edition and platform that a build manifest names.</summary>
public static class ProductConfigurationFactory
{
    /// <exception cref="NotImplementedException">The product is neither of the two editions.</exception>
    public static ProductConfiguration Create(BuildManifest buildManifest) => (buildManifest.Product, buildManifest.Platform) switch
    {
        (BuildProduct.WrenfoldWorld, BuildPlatform.iOS) => new GameWorldiOSProductConfiguration(),
        (BuildProduct.WrenfoldWorld, BuildPlatform.Android) when buildManifest.PlayStoreBuild => new GameWorldPlayStoreProductConfiguration(),
        (BuildProduct.WrenfoldWorld, BuildPlatform.Android) => new GameWorldWebsiteApkProductConfiguration(),
        (BuildProduct.WrenfoldWorld, BuildPlatform.Windows) => new GameWorldPCProductConfiguration(),
        (BuildProduct.WrenfoldWorld, _) => new GameWorldProductConfiguration(),
        (BuildProduct.WrenfoldTeacherPlatform, BuildPlatform.iOS) => new ClassroomiOSProductConfiguration(),
        (BuildProduct.WrenfoldTeacherPlatform, BuildPlatform.Android) => new ClassroomWebsiteApkProductConfiguration(),
        (BuildProduct.WrenfoldTeacherPlatform, BuildPlatform.Windows) => new ClassroomPCProductConfiguration(),
        (BuildProduct.WrenfoldTeacherPlatform, _) => new ClassroomProductConfiguration(),
        _ => throw new NotImplementedException($"No {nameof(ProductConfiguration)} implemented for {buildManifest.Product}"),
    };
}
