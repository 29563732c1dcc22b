namespace Velmont.Wrenfold.Shared.Build;

/// <summary>Says what this build is. It holds only what the accounts ask for until builds carry a record of their own.</summary>
public sealed class BuildManifest
{
    public Product Product { get; set; }

    public BuildPlatform Platform { get; set; }

    public string VersionNumber { get; set; } = "";

    /// <summary>The domain of the backend; "" if there is none.</summary>
    public string ServerAddress { get; set; } = "";

    public string InitialServerRegion { get; set; } = "";

    public string ProductShortName => Product == Product.WrenfoldTeacherPlatform ? "Classroom" : "World";
}
