using System;

namespace Tests.Support;

/// <summary>Replaces the user's folder for application data by an empty one until it is disposed of.</summary>
internal sealed class ApplicationDataFolder : IDisposable
{
    /// <summary>The variable from which .NET takes the folder on Linux.</summary>
    private const string Variable = "XDG_CONFIG_HOME";

    private readonly string? _original = Environment.GetEnvironmentVariable(Variable);
    private readonly TemporaryFolder _folder = new();

    public ApplicationDataFolder()
    {
        // A subfolder, because LogWriter appends a name with backslashes, which on Linux gives a folder beside this one.
        Path = System.IO.Directory.CreateDirectory(System.IO.Path.Combine(_folder.Path, "data")).FullName;
        Environment.SetEnvironmentVariable(Variable, Path);
    }

    public string Path { get; }

    public void Dispose()
    {
        Environment.SetEnvironmentVariable(Variable, _original);
        _folder.Dispose();
    }
}
