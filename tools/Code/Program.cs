using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace WrenfoldTools.Code;

/// <summary>Writes generated code: "./tool code [FAMILY ...] [--check]".</summary>
/// <remarks>"./tool code events --from-banks" takes the sounds that are in the content's banks; with "--check" it says where they differ from the table.</remarks>
public static class Program
{
    public static int Main(string[] arguments)
    {
        var check = arguments.Contains("--check");
        var fromBanks = arguments.Contains("--from-banks");
        var wanted = arguments.Where(static argument => argument is not ("--check" or "--from-banks" or "code")).ToArray();
        var families = typeof(Program).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(CodeFamily)) && !type.IsAbstract)
            .Select(static type => (CodeFamily)Activator.CreateInstance(type)!)
            .OrderBy(static family => family.Order).ThenBy(static family => family.Name, StringComparer.Ordinal)
            .ToArray();
        if (wanted.Except(families.Select(static family => family.Name)).FirstOrDefault() is { } unknown)
        {
            Console.Error.WriteLine($"There is no generator \"{unknown}\". There are: {string.Join(", ", families.Select(static family => family.Name))}");
            return 1;
        }

        if (fromBanks && check)
            return CheckBanks(Directory.GetCurrentDirectory());
        foreach (var family in families.OfType<EventsFamily>())
            family.FromBanks = fromBanks;
        var changes = Run(Directory.GetCurrentDirectory(), families, wanted, check);
        return check && changes.Count > 0 ? 1 : 0;
    }

    private static int CheckBanks(string top)
    {
        using var output = new CodeOutput(top, "events", new KnownTypes(top));
        var table = output.Table<EventTable>(EventsFamily.TableFile);
        var wanted = table.Describe().ToHashSet();
        var found = new FMODBanksGenerator(table).Read().Describe().ToHashSet();
        foreach (var missing in wanted.Except(found))
            Console.Error.WriteLine("The banks lack " + missing);
        foreach (var unknown in found.Except(wanted))
            Console.Error.WriteLine("The table lacks " + unknown);
        return wanted.SetEquals(found) ? 0 : 1;
    }

    /// <summary>Runs all families, since later ones name the types of earlier ones, and writes those that are wanted.</summary>
    internal static IReadOnlyList<string> Run(string top, IReadOnlyList<CodeFamily> families, IReadOnlyList<string> wanted, bool check)
    {
        var all = new List<string>();
        var types = new KnownTypes(top);
        foreach (var family in families)
        {
            using var output = new CodeOutput(top, family.Name, types);
            family.Generate(output);
            if (wanted.Count > 0 && !wanted.Contains(family.Name))
                continue;
            var changes = output.Changes();
            all.AddRange(changes);
            foreach (var file in changes)
                Console.WriteLine(check ? $"{file} is out of date: run ./tool code" : file);
            foreach (var waits in check ? [] : output.Waiting.GroupBy(static pair => pair.Value, static pair => pair.Key))
                Console.WriteLine($"{family.Name}: {waits.Count()} types wait for {waits.Key}, among them {waits.First()}");
            if (!check)
                output.Apply();
        }

        return all;
    }
}
