/*
 * Times three readers on generated input: name lookup in an enumeration of 4,800 members, asset
 * mappings with 30,000 keys, and a table with a line of 5 MB. Measure is an iterator, so each
 * input is built only when the caller asks for the next figure, and outside the timed call.
 * MakeEnumerations emits the types at run time for the first two.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Reflection.Emit;
using Client;
using Tech.General;

namespace WrenfoldTools.Bench;

/// <summary>Measures the readers of tables with tables that are far larger than the program's own.</summary>
public sealed class LargeTableBenchmark : Benchmark
{
    private const int Members = 4800;

    public override string Area => "framework";

    public override IEnumerable<Figure> Measure()
    {
        var enumeration = MakeEnumerations(1, Members)[0];
        // Steps of 7 avoid declaration order: MEMBER0, MEMBER7, and at i = 686 MEMBER2, as 4802 %
        // 4800 = 2. Since 7 and 4800 share no factor, the first 4,800 names cover each member
        // once. The upper case differs from the declared "Member", so a lookup has to ignore case.
        var names = Enumerable.Range(0, 10_000).Select(static i => $"MEMBER{i * 7 % Members}").ToArray();
        yield return new Figure(
            $"10,000 names through EnumUtil.TryParse, {Members:N0} members, any letter case",
            Stopwatches.MedianMilliseconds(() => ParseAll(enumeration, names), calls: 20, warmUp: 3),
            10,
            "ms");

        // Member0 exists in all 300 types with the value 0, so the comparer must tell keys apart
        // by type as well; ToDictionary throws on equal keys.
        var mappings = MakeEnumerations(300, 100).SelectMany(static type => Enum.GetValues(type).Cast<object>())
            .ToDictionary(static key => key, static key => new[] { $"Activities/{key.GetType().Name}/{key}.png" }, KeyComparer.Instance);
        var packed = ObjectSerialize.Serialize(mappings);
        var assembly = mappings.Keys.First().GetType().Assembly;
        // Timed once and without a warm-up, because a repeated read would no longer be the first.
        // Decompression is part of the time.
        yield return new Figure(
            "Reading asset mappings of 30,000 keys, the first time",
            Stopwatches.Milliseconds(() => MappingsFormat.Read(ObjectSerialize.Decompress(packed), assembly, out _)),
            150,
            "ms");

        // With a quote, the parser reads the line character by character.
        var line = "\"" + new string('a', 5_000_000);
        yield return new Figure(
            "Reading a table with one line of 5 MB", Stopwatches.MedianMilliseconds(() => CsvParser.Parse(line), calls: 10, warmUp: 3), 100, "ms");
    }

    private static void ParseAll(Type type, string[] names)
    {
        foreach (var name in names)
        {
            // Throws on a miss, so that failed lookups cannot pass as a fast result.
            if (!EnumUtil.TryParse(type, name, out _))
                throw new InvalidOperationException($"There is no {name}.");
        }
    }

    /// <summary>Creates enumerations like those of the generated asset keys.</summary>
    private static List<Type> MakeEnumerations(int count, int members)
    {
        // All types of one call share an assembly, which is why Measure can pass the assembly of
        // any one key to the reader.
        var module = AssemblyBuilder.DefineDynamicAssembly(new AssemblyName($"Keys{members}"), AssemblyBuilderAccess.Run)
            .DefineDynamicModule("Keys");
        var types = new List<Type>(count);
        for (var i = 0; i < count; i++)
        {
            var type = module.DefineEnum($"Client.Assets.Folder{i}", TypeAttributes.Public, typeof(int));
            for (var member = 0; member < members; member++)
                type.DefineLiteral($"Member{member}", member);
            // Enum.GetValues needs the finished type, not its builder.
            types.Add(type.CreateType());
        }

        return types;
    }
}
