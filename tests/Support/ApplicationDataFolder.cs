using System;

namespace Tests.Support;

/// <summary>Replaces the user's folder for application data by an empty one until it is disposed of.</summary>
internal sealed class ApplicationDataFolder : IDisposable
{
    /// <summary>The variable from which .NET takes the folder on Linux.</summary>
    private const string Variable = "XDG_CONFIG_HOME";

    private readonly string? _original = Environment.GetEnvironmentVariable(Variable);
    private readonly TemporaryFolder _folder = new();

    public ApplicationDataFolder() => Environment.SetEnvironmentVariable(Variable, Path);

    public string Path => _folder.Path;

    public void Dispose()
    {
        Environment.SetEnvironmentVariable(Variable, _original);
        _folder.Dispose();
    }
}
