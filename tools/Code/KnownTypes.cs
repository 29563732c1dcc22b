using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using GameEngine;
using Tech.Flow;

namespace WrenfoldTools.Code;

/// <summary>The types that generated code can use: those of the engine and the foundation, and one for each source file of the program.</summary>
/// <remarks>The program itself may not compile before its code has been generated, so its types are found by their files.</remarks>
internal sealed partial class KnownTypes
{
    private readonly HashSet<string> _names = new(StringComparer.Ordinal);

    public KnownTypes(string top)
    {
        foreach (var assembly in new[] { typeof(SceneObject).Assembly, typeof(Transient).Assembly })
        {
            foreach (var type in assembly.GetTypes())
                _names.Add(PlainName(type.FullName!));
        }

        foreach (var file in Directory.EnumerateFiles(Path.Combine(top, "src"), "*.cs", SearchOption.AllDirectories))
        {
            if (!file.Contains("/Generated/", StringComparison.Ordinal))
                AddFile(file);
        }
    }

    public bool Contains(string name) => _names.Contains(PlainName(name));

    /// <summary>The full name of the type with a short name; null if there is none. Of several, the first one in ordinal order is chosen.</summary>
    public string? Find(string shortName) =>
        _names.Where(name => name == shortName || name.EndsWith("." + shortName, StringComparison.Ordinal)).Min(StringComparer.Ordinal);

    public void Add(string name) => _names.Add(PlainName(name));

    /// <summary>Adds the type that a file is named after, with the namespace that the file declares.</summary>
    private void AddFile(string file)
    {
        var type = Path.GetFileNameWithoutExtension(file);
        using var reader = new StreamReader(file);
        while (reader.ReadLine() is { } line)
        {
            var match = NamespaceLine().Match(line);
            if (!match.Success)
                continue;
            Add(match.Groups[1].Value + "." + type);
            return;
        }

        Add(type);
    }

    /// <summary>A type's name without type parameters, and with a dot before nested types.</summary>
    private static string PlainName(string name)
    {
        var generic = name.IndexOfAny(['`', '<', '{']);
        return (generic < 0 ? name : name[..generic]).Replace('+', '.');
    }

    [GeneratedRegex(@"^namespace\s+([\w.]+)")]
    private static partial Regex NamespaceLine();
}
