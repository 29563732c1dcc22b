/*
 * Times two readers against generated input and yields a figure for each. Both inputs are built
 * outside the timed lambdas, so the medians cover DeSerialize and Load alone. As Measure is an
 * iterator, the language table is built after the caller has taken the first figure.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.Assets;
using Client.Localisation;
using Tech.General;
using WrenfoldTools.Content;

namespace WrenfoldTools.Bench;

/// <summary>Measures reading made-up tables, which are like those that the program loads at its start and whenever the language changes.</summary>
public sealed class TableBenchmark : Benchmark
{
    private const int Keys = 5000;
    private const int Texts = 738;

    public override string Area => "framework";

    public override IEnumerable<Figure> Measure()
    {
        var keys = typeof(Shaders).Assembly.GetTypes()
            .Where(static type => type.IsEnum && type.FullName!.StartsWith(KeyTable.Root, StringComparison.Ordinal))
            .SelectMany(static type => Enum.GetValues(type).Cast<object>());
        // ToDictionary throws if the comparer finds two of the keys equal.
        var mappings = ObjectSerialize.Serialize(keys.Take(Keys)
            .ToDictionary(static key => key, static key => new[] { $"Activities/{key.GetType().Name}/{key}" }, KeyComparer.Instance));
        yield return new Figure(
            $"Mappings with {Keys:N0} keys read", Stopwatches.MedianMilliseconds(() => ObjectSerialize.DeSerialize(mappings)), 15, "ms");

        const string Text = "Tap the picture, then say the word aloud.\\nWell done!";
        // The 738 texts spread over 190 groups, so groups 0 to 167 get four texts and the others
        // three.
        var table = string.Concat(Enumerable.Range(0, Texts).Select(static i => $"Group{i % 190}/Text{i},\"{Text}\",\n"));
        yield return new Figure($"Language table with {Texts} texts read", Stopwatches.MedianMilliseconds(() => LocalisationManager.Load(table)), 4, "ms");
    }
}
