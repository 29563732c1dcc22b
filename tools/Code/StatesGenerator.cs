/*
 * Turns animators.json into classes that hold the states of each animator as Animation fields and
 * its parameter names as constants. Generate writes the shared ActorAnimations table first and
 * then the others, which need its type because their Parameters classes derive from the one inside
 * it. WriteTable emits states, layers and parameters in that order, and WriteStates serves both
 * the class itself and its nested layer classes.
 */
using System.Collections.Generic;
using System.Globalization;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Generates the classes with the states and parameters of all animators.</summary>
public sealed class StatesGenerator : CodeGenerator
{
    private const string Animation = "Client.Animation";
    private const string BaseParameters = "ActorAnimations.Parameters";

    public override string Name => "states";

    public override void Generate(CodeSources sources, CodeOutput output)
    {
        var tables = sources.Table<AnimatorTables>("animators.json");
        output.Write("Client/Animations", tables.ActorAnimations.Type, [Animation], writer =>
            WriteTable(writer, tables.ActorAnimations));
        foreach (var table in tables.Tables)
            output.Write("Client/Animations", table.Type, [Animation, tables.ActorAnimations.Type], writer => WriteTable(writer, table));
    }

    private static void WriteTable(CodeFileWriter writer, StateTable table)
    {
        // A table without a namespace is treated as the base: its class lands in the global
        // namespace, where BaseParameters refers to it, and its own Parameters class derives from
        // nothing.
        var isBase = table.Namespace == null;
        if (!isBase)
        {
            writer.WriteLine($"namespace {table.Namespace};");
            writer.WriteLine();
        }

        writer.WriteLine($"public class {CodeText.ShortName(table.Type)}{(table.Base == null ? "" : " : " + CodeText.Global(table.Base))}");
        writer.WriteOpeningBrace();
        WriteStates(writer, table.States);
        foreach (var layer in table.Layers ?? [])
        {
            writer.WriteLine();
            writer.WriteLine($"public static class {layer.Class}");
            writer.WriteOpeningBrace();
            writer.WriteLine($"public const int Index = {layer.Index.ToString(CultureInfo.InvariantCulture)};");
            WriteStates(writer, layer.States);
            writer.WriteClosingBrace();
        }

        // Null writes no Parameters class, while an empty list still writes one without constants.
        if (table.Parameters != null)
        {
            writer.WriteLine();
            // A class with a Base may inherit a nested Parameters class, and "new" marks the
            // hiding as intended. The modifier depends on Base but the inheritance on the
            // namespace, so a table with a namespace and no Base derives from the base parameters
            // without "new".
            writer.WriteLine($"public {(table.Base == null ? "" : "new ")}class Parameters{(isBase ? "" : " : " + CodeText.Global(BaseParameters))}");
            writer.WriteOpeningBrace();
            foreach (var parameter in table.Parameters)
                writer.WriteLine($"public const string {parameter.Member} = {CodeText.Literal(parameter.Name)};");
            writer.WriteClosingBrace();
        }

        writer.WriteClosingBrace();
    }

    /// <summary>
    /// A state is an object that is built at run time, so it becomes a static readonly field and
    /// not a constant like a parameter name.
    /// </summary>
    private static void WriteStates(CodeFileWriter writer, IReadOnlyList<NamedMember> states)
    {
        foreach (var state in states)
            writer.WriteLine($"public static readonly {CodeText.Global(Animation)} {state.Member} = new({CodeText.Literal(state.Name)});");
    }

    private sealed record AnimatorTables(StateTable ActorAnimations, IReadOnlyList<StateTable> Tables);

    private sealed record StateTable(
        string Type, string? Namespace, string? Base,
        IReadOnlyList<NamedMember> States, IReadOnlyList<LayerTable>? Layers, IReadOnlyList<NamedMember>? Parameters);

    private sealed record LayerTable(string Class, int Index, IReadOnlyList<NamedMember> States);

    private sealed record NamedMember(string Member, string Name);
}
