using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Collects the files of one generator, compares them with the existing ones, and replaces those.</summary>
/// <remarks>A type is left out while one that its generator names as needed is missing, because it would not compile.</remarks>
public sealed class CodeOutput : IDisposable
{
    private readonly string _top;
    private readonly string _generator;
    private readonly KnownTypes _types;
    private readonly string _temporaryFolder = Directory.CreateTempSubdirectory("wrenfold-code-").FullName;
    private readonly SortedDictionary<string, string> _omitted = new(StringComparer.Ordinal);
    private readonly SortedDictionary<string, string> _files = new(StringComparer.Ordinal);

    internal CodeOutput(string top, string generator, KnownTypes types)
    {
        _top = top;
        _generator = generator;
        _types = types;
    }

    /// <summary>The types that were left out, each with the missing type that it needs.</summary>
    public IReadOnlyDictionary<string, string> Omitted => _omitted;

    /// <summary>The full name of the type with a short name; null if there is none.</summary>
    public string? TypeNamed(string shortName) => _types.Find(shortName);

    /// <summary>Adds a file, unless one of the types that it needs does not exist.</summary>
    /// <param name="folder">The folder below <c>src</c> whose subfolder "Generated" receives the file.</param>
    /// <param name="name">The full name of the type, or the namespace of a bank's sound keys. It is also the file's name.</param>
    /// <param name="needs">The full names of the types, or namespaces of sound keys, without which the file is left out.</param>
    /// <param name="write">Writes the code.</param>
    public void Write(string folder, string name, IEnumerable<string> needs, Action<CodeFileWriter> write)
    {
        if (needs.FirstOrDefault(type => !_types.Contains(type)) is { } missing)
        {
            _omitted[name] = missing;
            return;
        }

        _types.Add(name);
        var file = Path.Combine("src", folder, "Generated", _generator, name + ".cs");
        var temporaryFile = Path.Combine(_temporaryFolder, file);
        var writer = new CodeFileWriter(temporaryFile);
        writer.WriteLine("#nullable enable");
        // The compiler warns of type names in lower case, which some tables contain.
        writer.WriteLine("#pragma warning disable CS8981");
        writer.WriteLine();
        write(writer);
        writer.Close();
        _files[file] = temporaryFile;
    }

    /// <summary>The files that are new, changed or no longer generated.</summary>
    public IReadOnlyList<string> Changes()
    {
        var changed = _files
            .Where(file => !File.Exists(Path.Combine(_top, file.Key)) || !SameText(Path.Combine(_top, file.Key), file.Value))
            .Select(static file => file.Key);
        return [.. changed.Concat(Obsolete()).Order(StringComparer.Ordinal)];
    }

    /// <summary>Writes all changes to the source folder.</summary>
    public void Apply()
    {
        foreach (var file in Changes())
        {
            var target = Path.Combine(_top, file);
            if (!_files.TryGetValue(file, out var temporaryFile))
            {
                File.Delete(target);
                continue;
            }

            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(temporaryFile, target, overwrite: true);
        }
    }

    public void Dispose() => Directory.Delete(_temporaryFolder, recursive: true);

    private IEnumerable<string> Obsolete() =>
        Directory.EnumerateDirectories(Path.Combine(_top, "src"), "Generated", SearchOption.AllDirectories)
            .Select(folder => Path.Combine(folder, _generator))
            .Where(Directory.Exists)
            .SelectMany(static folder => Directory.EnumerateFiles(folder, "*.cs"))
            .Select(file => Path.GetRelativePath(_top, file))
            .Where(file => !_files.ContainsKey(file));

    private static bool SameText(string a, string b) => File.ReadAllText(a) == File.ReadAllText(b);
}
