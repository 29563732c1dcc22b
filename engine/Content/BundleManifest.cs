using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json;

namespace GameEngine;

/// <summary>Lists the bundles of a build, and their dependencies.</summary>
/// <remarks>A bundle whose name has a dot is a variant: "a.english" is the English form of "a".</remarks>
public sealed class BundleManifest : EngineObject
{
    private readonly Dictionary<string, string[]> _needs;

    /// <param name="bundles">All bundles in build order, each with those that its assets refer to.</param>
    public BundleManifest(IEnumerable<(string Name, string[] Needs)> bundles) : base(nameof(BundleManifest))
    {
        var all = bundles.ToArray();
        Bundles = [.. all.Select(static bundle => bundle.Name)];
        _needs = all.ToDictionary(static bundle => bundle.Name, static bundle => bundle.Needs);
    }

    public IReadOnlyList<string> Bundles { get; }

    public IEnumerable<string> Variants => Bundles.Where(static bundle => bundle.Contains('.'));

    /// <summary>Returns all of a bundle's direct and indirect dependencies, in build order.</summary>
    public IReadOnlyList<string> DependenciesOf(string bundle)
    {
        var needed = LinkSearch.FindLinked([bundle], name => _needs.GetValueOrDefault(name) ?? []);
        needed.Remove(bundle);
        return [.. Bundles.Where(needed.Contains)];
    }

    public byte[] Write() =>
        JsonSerializer.SerializeToUtf8Bytes(Bundles.Select(bundle => new Row(bundle, _needs[bundle])));

    internal static BundleManifest Read(string path, byte[] bytes) =>
        new((JsonSerializer.Deserialize<Row[]>(bytes) ?? []).Select(static row => (row.Name, row.Needs)));

    private sealed record Row(string Name, string[] Needs);
}
