/*
 * Builds classes from animation-events.json that tie animation events to sounds and effects, and
 * animation curves to face materials. Each table becomes one class: WriteClass writes its frame
 * with a Make method that returns a filled collection, and a callback writes the rows, through
 * WriteClips with Sound or Effect, or through Face. Each class names the types that it needs, and
 * CodeOutput leaves it out if one is missing, so the generators of those keys have to run before
 * this one.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Generates the tables of the sounds and effects that animation events trigger, and of the faces that change with animations.</summary>
public sealed class CuesGenerator : CodeGenerator
{
    private const string Space = "Client.Animations";
    /// <summary>
    /// Data stays unqualified, unlike the other types, so the generated class must be able to see a
    /// type of that name through its base class or its namespace.
    /// </summary>
    private const string Table = "global::System.Collections.Generic.Dictionary<string, global::System.Collections.Generic.Dictionary<string, Data>>";

    public override string Name => "cues";

    /// <summary>The rows refer to generated event keys and asset keys.</summary>
    public override int Order => 20;

    public override void Generate(CodeSources sources, CodeOutput output)
    {
        var tables = sources.Table<CueTables>("animation-events.json");
        foreach (var table in tables.SoundTables)
        {
            // Sound keys are known to the output by the namespace of their bank, so the need is
            // only the first four parts of the key type: A.B.C.D.Step gives A.B.C.D.
            var banks = table.Rows.Select(static row => BankOf(row.KeyType));
            WriteClass(output, table.Class, table.Base, banks, Table, writer => WriteClips(writer, table.Rows, Sound));
        }

        foreach (var table in tables.EffectTables)
            WriteClass(output, table.Class, table.Base, table.Rows.Select(static row => row.KeyType), Table, writer => WriteClips(writer, table.Rows, Effect));
        foreach (var table in tables.TextureAnimationTables)
        {
            var needs = table.Bindings.SelectMany(static binding => new[] { binding.CurveKeyType, binding.MaterialGroupType });
            WriteClass(output, table.Class, table.Base, needs, "global::System.Collections.Generic.List<Data>", writer =>
            {
                foreach (var binding in table.Bindings)
                    writer.WriteLine(Face(binding));
            });
        }
    }

    /// <summary>
    /// The parent class comes first among the needs, so if it is missing, it is the one that is
    /// reported.
    /// </summary>
    private static void WriteClass(
        CodeOutput output, string name, string parent, IEnumerable<string> needs, string result, Action<CodeFileWriter> writeRows)
    {
        var parentName = $"{Space}.{parent}";
        output.Write("Client/Animations", $"{Space}.{name}", needs.Prepend(parentName), writer =>
        {
            writer.WriteLine($"namespace {Space};");
            writer.WriteLine();
            writer.WriteLine($"public sealed class {name} : {CodeText.Global(parentName)}");
            writer.WriteOpeningBrace();
            // This line has no semicolon because the braces after it are the collection
            // initializer of new().
            writer.WriteLine($"public override {result} Make() => new()");
            writer.WriteOpeningBrace();
            writeRows(writer);
            writer.WriteClosingBrace(";");
            writer.WriteClosingBrace();
        });
    }

    private static void WriteClips(CodeFileWriter writer, IReadOnlyList<Row> rows, Func<Row, string> write)
    {
        // The generated initializer calls Add, which throws on a repeated key. All rows of a clip
        // therefore go into one entry even if they are apart in the table: Walk/Step, Run/Step,
        // Walk/Stop give Walk with two events and Run with one. For the same reason, an event may
        // occur only once in a clip.
        foreach (var clip in rows.GroupBy(static row => row.Clip))
        {
            writer.WriteLine($"{{ {CodeText.Literal(clip.Key)}, new()");
            writer.WriteOpeningBrace();
            foreach (var row in clip)
                writer.WriteLine($"{{ {CodeText.Literal(row.Event)}, new() {{ {write(row)} }} }},");
            writer.WriteClosingBrace(" },");
        }
    }

    private static string Sound(Row row)
    {
        var parameters = (row.Parameters ?? []).Select(static parameter =>
            $"new() {{ Type = ParameterType.{parameter.Type}, Name = {CodeText.Literal(parameter.Name)}, Value = {Value(parameter)} }}");
        return $"FMODEventKey = {Member(row)}{OneOff(row)}"
            + (row.StopEventAfterAnimation ? ", StopEventAfterAnimation = true" : "")
            + (row.Parameters is { Count: > 0 } ? $", Parameters = [{string.Join(", ", parameters)}]" : "");
    }

    private static string Effect(Row row) =>
        $"AssetKey = {Member(row)}{OneOff(row)}, SpawnBone = {CodeText.Literal(row.SpawnBone ?? "")}";

    private static string Face(Binding binding) =>
        $"new() {{ Name = {CodeText.Literal(binding.Name)}, SkinnedMeshRendererPath = {CodeText.Literal(binding.SkinnedMeshRendererPath)}, "
        + $"CurveAssetKey = {CodeText.Global(binding.CurveKeyType)}.{binding.CurveKeyMember}, "
        + $"MaterialGroupAssetKey = typeof({CodeText.Global(binding.MaterialGroupType)}), "
        + $"MaterialPrefixName = {CodeText.Literal(binding.MaterialPrefixName)} }},";

    private static string Member(Row row) => $"{CodeText.Global(row.KeyType)}.{row.KeyMember}";

    private static string OneOff(Row row) => row.OneOff ? ", OneOff = true" : "";

    /// <summary>
    /// A fixed value must be a number, and 0.5 becomes 0.5f. For any other type, the value is the
    /// name of a RuntimeValue member.
    /// </summary>
    private static string Value(Parameter parameter) =>
        parameter.Type == "FloatFixedValue" ? CodeText.Literal((double)parameter.Value) : $"RuntimeValue.{parameter.Value}";

    /// <summary>The namespace of a bank, which stands for all its keys because they are generated as one file.</summary>
    private static string BankOf(string keyType) => string.Join('.', keyType.Split('.').Take(4));

    private sealed record CueTables(
        IReadOnlyList<ModelTable> SoundTables, IReadOnlyList<ModelTable> EffectTables, IReadOnlyList<FaceTable> TextureAnimationTables);

    private sealed record ModelTable(string Class, string Base, IReadOnlyList<Row> Rows);

    /// <summary>
    /// Sound and effect tables share this row: Sound reads StopEventAfterAnimation and Parameters,
    /// Effect reads SpawnBone. Null stands for no parameters or an empty bone name.
    /// </summary>
    private sealed record Row(
        string Clip, string Event, string KeyType, string KeyMember, bool OneOff,
        bool StopEventAfterAnimation, IReadOnlyList<Parameter>? Parameters, string? SpawnBone);

    private sealed record Parameter(string Name, string Type, JValue Value);

    private sealed record FaceTable(string Class, string Base, IReadOnlyList<Binding> Bindings);

    private sealed record Binding(
        string Name, string SkinnedMeshRendererPath, string CurveKeyType, string CurveKeyMember, string MaterialGroupType, string MaterialPrefixName);
}
