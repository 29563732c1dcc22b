/*
 * Generates one C# class for each area listed in areas/areas.json. Generate reads the area's own
 * table, collects the types that its code will name, and lets WriteArea write the class: a
 * constructor that fills the mappings and object lists, two enums of names, and a static class for
 * each group of records. AreaSettings supplies the class and the changed settings of each record.
 * The private and internal records at the end mirror the JSON tables, so their property names have
 * to match the keys there.
 */
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Writes what the program knows about each area of the world: the records of all that has a place in it.</summary>
/// <remarks>Where they stand is no part of the code: it comes with the scene, and each group of records reads it when it is first used.</remarks>
public sealed class AreasGenerator : CodeGenerator
{
    private const string Space = "Client.Areas.Generated";
    /// <summary>
    /// The base class of the generated classes; their constructors assign members such as SceneName
    /// and TriggerMapping without declaring them.
    /// </summary>
    private const string Base = "Client.Physicals.WorldData.AreaData";
    private const string Places = "Client.Areas.AreaPlaces";

    public override string Name => "areas";

    /// <summary>The records name keys, sounds, animations and lessons.</summary>
    public override int Order => 30;

    public override void Generate(CodeOutput output)
    {
        var common = output.Table<AreaTables>("areas/areas.json");
        // One instance serves all areas, so type lookups made for one area are reused for the
        // next.
        var settings = new AreaSettings(common.RecordClasses, output);
        foreach (var row in common.Areas)
        {
            var area = output.Table<AreaTable>($"areas/{row.File}");
            // The base class, the places class and the area's class are named by every generated
            // file, even if the area has no records. Distinct removes the repetitions that come
            // from records of the same class.
            var needs = area.Records.SelectMany(settings.TypesOf).Prepend(area.AreaClass).Prepend(Places).Prepend(Base).Distinct();
            output.Write("Client/Areas", area.DataClass, needs, writer => WriteArea(writer, area, settings));
        }
    }

    /// <summary>
    /// The constructor refers to the enums Triggers and FMODEvents by name. Both are written from
    /// the same lists as its mappings, so each nameof in it has a matching member.
    /// </summary>
    private static void WriteArea(CodeFileWriter writer, AreaTable area, AreaSettings settings)
    {
        writer.WriteLine($"namespace {Space};");
        writer.WriteLine();
        writer.WriteLine($"public sealed class {CodeText.ShortName(area.DataClass)} : {CodeText.Global(Base)}");
        writer.WriteOpeningBrace();
        WriteConstructor(writer, area);
        WriteNames(writer, "Triggers", area.Triggers);
        WriteNames(writer, "FMODEvents", area.Sounds);
        foreach (var group in area.Groups)
            WriteGroup(writer, area, group.Name, settings);
        writer.WriteClosingBrace();
    }

    /// <summary>
    /// Records are copied into the code as the table spells them. An entry with the key Door and
    /// the record Things.Door becomes "TriggerMapping[nameof(Triggers.Door)] = Things.Door;".
    /// </summary>
    private static void WriteConstructor(CodeFileWriter writer, AreaTable area)
    {
        writer.WriteLine($"public {CodeText.ShortName(area.DataClass)}()");
        writer.WriteOpeningBrace();
        writer.WriteLine($"ClassType = typeof({CodeText.Global(area.AreaClass)});");
        writer.WriteLine($"SceneName = {CodeText.Literal(area.SceneName)};");
        foreach (var trigger in area.Triggers)
            writer.WriteLine($"TriggerMapping[nameof(Triggers.{trigger.Key})] = {trigger.Record};");
        foreach (var sound in area.Sounds)
            writer.WriteLine($"FMODEventMapping[nameof(FMODEvents.{sound.Key})] = {sound.Record};");
        foreach (var thing in area.LearningObjects)
            writer.WriteLine($"InteractiveObjects.Add({thing});");
        foreach (var prop in area.Props)
            writer.WriteLine($"NewInteractiveObjects.Add({prop});");
        writer.WriteClosingBrace();
    }

    /// <summary>
    /// The enum is written even if the list is empty. Its numeric values follow the order of the
    /// list, starting at 0.
    /// </summary>
    private static void WriteNames(CodeFileWriter writer, string name, IReadOnlyList<MapEntry> entries)
    {
        writer.WriteLine();
        writer.WriteLine($"public enum {name}");
        writer.WriteOpeningBrace();
        foreach (var entry in entries)
            writer.WriteLine(entry.Key, ",");
        writer.WriteClosingBrace();
    }

    private static void WriteGroup(CodeFileWriter writer, AreaTable area, string group, AreaSettings settings)
    {
        // Only groups listed in the area's table are written, so a record with another group name
        // gets no field.
        var records = area.Records.Where(record => record.Group == group).ToArray();
        writer.WriteLine();
        writer.WriteLine($"public static class {group}");
        writer.WriteOpeningBrace();
        // All fields are created before the static constructor's body runs. A setting can
        // therefore refer to a record further down in the group, and two groups can refer to each
        // other, without finding null.
        foreach (var record in records)
            writer.WriteLine($"public static readonly {CodeText.Global(settings.ClassOf(record))} {record.Name} = new();");
        if (records.Length > 0)
        {
            // Without a constructor of their own the fields might be filled earlier, when no content is there yet.
            writer.WriteLine();
            writer.WriteLine($"static {group}()");
            writer.WriteOpeningBrace();
            writer.WriteLine($"var places = {CodeText.Global(Places)}.Of({CodeText.Literal(area.Area)}, {CodeText.Literal(group)});");
            foreach (var record in records)
            {
                // Put has to come before the settings: a setting can be written as the record's
                // own Position or Rotation, and one that assigns a member after Put has the last
                // word.
                writer.WriteLine($"places.Put({record.Name}, nameof({record.Name}));");
                foreach (var (name, value) in settings.Of(record, area.Area))
                    writer.WriteLine($"{record.Name}.{name} = {value};");
            }

            writer.WriteClosingBrace();
        }

        writer.WriteClosingBrace();
    }

    internal sealed record AreaTable(
        string Area, string DataClass, string AreaClass, string SceneName, IReadOnlyList<GroupRow> Groups, IReadOnlyList<MapEntry> Triggers,
        IReadOnlyList<MapEntry> Sounds, IReadOnlyList<string> LearningObjects, IReadOnlyList<string> Props, IReadOnlyList<RecordRow> Records);

    internal sealed record GroupRow(string Name);

    internal sealed record MapEntry(string Key, string Record);

    /// <summary>
    /// Settings is keyed by the names in the class's list of settings; a name that is not in that
    /// list is ignored.
    /// </summary>
    internal sealed record RecordRow(string Group, string Name, string Class, JObject Settings);

    internal sealed record RecordClass(string Name, string Namespace, IReadOnlyList<Setting> Settings);

    /// <summary>
    /// Form selects the way in which AreaSettings writes the value, and Type is used only by the
    /// forms "member" and "animation". NewRecord is the value that a new record already has; an
    /// equal value produces no code.
    /// </summary>
    internal sealed record Setting(string Name, string Form, string? Type, JToken? NewRecord);

    private sealed record AreaTables(IReadOnlyList<AreaRow> Areas, IReadOnlyList<RecordClass> RecordClasses);

    /// <summary>
    /// The file's path is relative to the folder "areas".
    /// </summary>
    private sealed record AreaRow(string File);
}
