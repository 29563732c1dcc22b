/*
 * Writes one C# enumeration from the InGameFlags list in curriculum.json, with the constant Type
 * as both the output name and the source of the namespace and the enumeration's name.
 */
using System.Collections.Generic;

namespace WrenfoldTools.Code;

/// <summary>Generates the enumeration of the in-game flags, the numbers that are stored with an account.</summary>
public sealed class FlagsGenerator : CodeGenerator
{
    public override string Name => "flags";

    public override void Generate(CodeSources sources, CodeOutput output)
    {
        const string Type = "Velmont.Wrenfold.API.Models.Shared.InGameFlags";
        output.Write("Velmont/API/Shared", Type, [], writer =>
        {
            writer.WriteLine($"namespace {CodeText.Namespace(Type)};");
            writer.WriteLine();
            writer.WriteLine("/// <summary>The keys of the numbers that are stored with an account, such as coins or finished tutorials.</summary>");
            writer.WriteLine($"public enum {CodeText.ShortName(Type)}");
            writer.WriteOpeningBrace();
            // Explicit values keep the other numbers unchanged when the table is reordered or
            // gains a flag. Changing a flag's Value would detach it from numbers already stored
            // with accounts.
            foreach (var flag in sources.Table<FlagTable>("curriculum.json").InGameFlags)
                writer.WriteLine($"{flag.Name} = {flag.Value},");
            writer.WriteClosingBrace();
        });
    }

    private sealed record FlagTable(IReadOnlyList<Flag> InGameFlags);

    private sealed record Flag(string Name, int Value);
}
