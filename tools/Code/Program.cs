/*
 * Runs the code generators from the command line and reports the outcome by exit code. Main
 * separates flags from generator names, finds the generators by reflection and passes them to Run,
 * which lets each one generate, collects the changed files and applies them unless it is only
 * checking. All outputs share one KnownTypes, so the order of the generators matters. With both
 * flags, Main calls CheckBanks instead, which compares the event table with the built banks.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Code;

/// <summary>Generates C# code from the tables and other content: "./tool code [GENERATOR ...] [--check]".</summary>
/// <remarks>
/// "./tool code events --from-banks" reads the sounds from the built banks. With "--check" it reports where they differ from the table.
/// </remarks>
public static class Program
{
    public static int Main(string[] arguments)
    {
        var check = arguments.Contains("--check");
        var fromBanks = arguments.Contains("--from-banks");
        var wanted = arguments.Where(static argument => argument is not ("--check" or "--from-banks")).ToArray();
        // Every concrete subclass in this assembly takes part without being registered, but it
        // needs a public constructor without parameters. The name breaks ties in Order, so the
        // sequence does not depend on reflection.
        var generators = typeof(Program).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(CodeGenerator)) && !type.IsAbstract)
            .Select(static type => (CodeGenerator)Activator.CreateInstance(type)!)
            .OrderBy(static generator => generator.Order).ThenBy(static generator => generator.Name, StringComparer.Ordinal)
            .ToArray();
        // Everything but the two flags counts as a generator name, so a mistyped flag such as
        // "--chek" also ends here instead of starting a run that writes files.
        if (wanted.Except(generators.Select(static generator => generator.Name)).FirstOrDefault() is { } unknown)
        {
            var known = string.Join(", ", generators.Select(static generator => generator.Name));
            Console.Error.WriteLine($"There is no generator \"{unknown}\". There are: {known}");
            return 1;
        }

        foreach (var generator in generators.OfType<EventsGenerator>())
            generator.FromBanks = fromBanks;
        try
        {
            if (fromBanks && check)
                return CheckBanks(Directory.GetCurrentDirectory());
            var changes = Run(Directory.GetCurrentDirectory(), generators, wanted, check);
            return check && changes.Count > 0 ? 1 : 0;
        }
        catch (ContentException fault)
        {
            Console.Error.WriteLine($"content/{fault.File}({fault.Line}): {fault.Message}");
            return 1;
        }
        catch (Exception fault) when (fault is FormatException or InvalidDataException)
        {
            Console.Error.WriteLine(fault.Message);
            return 1;
        }
    }

    private static int CheckBanks(string top)
    {
        var table = new CodeSources(top).Table<EventTable>(EventsGenerator.TableFile);
        // As sets, the two sides are compared without regard to order or duplicates, and the
        // surplus of each is reported separately.
        var wanted = table.Describe().ToHashSet();
        var found = new FMODBanksGenerator(table).Read().Describe().ToHashSet();
        foreach (var missing in wanted.Except(found))
            Console.Error.WriteLine("The banks lack " + missing);
        foreach (var unknown in found.Except(wanted))
            Console.Error.WriteLine("The table lacks " + unknown);
        return wanted.SetEquals(found) ? 0 : 1;
    }

    /// <summary>Runs all generators, since later ones use the types of earlier ones, and writes the files of the wanted ones.</summary>
    /// <returns>The files that changed, or with "--check" those that would change.</returns>
    internal static IReadOnlyList<string> Run(string top, IReadOnlyList<CodeGenerator> generators, IReadOnlyList<string> wanted, bool check)
    {
        var all = new List<string>();
        var types = new KnownTypes(top);
        foreach (var generator in generators)
        {
            using var output = new CodeOutput(top, generator.Name, types);
            generator.Generate(new CodeSources(top), output);
            // An empty list of wanted names selects all generators.
            if (wanted.Count > 0 && !wanted.Contains(generator.Name))
                continue;
            var changes = output.Changes();
            all.AddRange(changes);
            foreach (var file in changes)
                Console.WriteLine(check ? $"{file} is out of date: run ./tool code" : file);
            if (check)
                continue;
            // Omitted maps each left-out type to the one it waits for. Grouping by the latter
            // prints one line per missing type, so three types that wait for the same one give a
            // count of 3 and the first name.
            foreach (var omitted in output.Omitted.GroupBy(static pair => pair.Value, static pair => pair.Key))
                Console.WriteLine($"{generator.Name}: {omitted.Count()} types are left out until {omitted.Key} exists, among them {omitted.First()}");
            output.Apply();
        }

        return all;
    }
}
