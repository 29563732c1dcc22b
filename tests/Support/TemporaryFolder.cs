using System;
using System.IO;

namespace Tests.Support;

/// <summary>An empty folder, which is deleted with its contents when it is disposed of.</summary>
internal sealed class TemporaryFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("wrenfold-test-").FullName;

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
