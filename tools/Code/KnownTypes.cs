using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using GameEngine;
using Tech.Flow;

namespace WrenfoldTools.Code;

/// <summary>The types that code can name today: those of engine and foundation, and one for each source file of the program.</summary>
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

    public string? Find(string shortName) =>
        _names.FirstOrDefault(name => name == shortName || name.EndsWith("." + shortName, StringComparison.Ordinal));

    public void Add(string name) => _names.Add(PlainName(name));

    // One type per file: the file's name is the type's, and the namespace stands at the head.
    private void AddFile(string file)
    {
        var type = Path.GetFileNameWithoutExtension(file);
        using var reader = new StreamReader(file);
        while (reader.ReadLine() is { } line)
        {
            var match = NamespaceLine().Match(line);
            if (!match.Success)
                continue;
            _names.Add(match.Groups[1].Value + "." + type);
            return;
        }

        _names.Add(type);
    }

    // "Pair`2" and "Outer+Inner" as generators write them.
    private static string PlainName(string name)
    {
        var generic = name.IndexOfAny(['`', '<']);
        return (generic < 0 ? name : name[..generic]).Replace('+', '.');
    }

    [GeneratedRegex(@"^namespace\s+([\w.]+)")]
    private static partial Regex NamespaceLine();
}
