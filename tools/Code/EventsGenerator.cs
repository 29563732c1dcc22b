/*
 * Writes C# source from the event table in parts that depend on each other's names. For each bank,
 * Generate writes the enumerations whose members serve as sound keys, and static classes with the
 * parameters and markers of its events. One registry for all banks then maps the keys to event
 * ids. It refers to the enumeration members by full name, so both must come from the same table.
 */
using System;
using System.Linq;
using GameEngine;
using Tech.General;

namespace WrenfoldTools.Code;

/// <summary>Generates the keys of all sounds, the registry that maps them to events, and their parameters and markers.</summary>
public sealed class EventsGenerator : CodeGenerator
{
    public const string TableFile = "audio.json";

    private const string BankKeys = "Client.Assets.FMODBanks_.Desktop";
    private const string Parameter = "Tech.FMOD.FMODEventParameter";
    private const string Pair = "Tech.General.Pair";
    private const string Comparer = "Tech.General.KeyComparer";

    public override string Name => "events";

    /// <summary>Whether to read the sounds from the built banks instead of the table.</summary>
    public bool FromBanks { get; set; }

    public override void Generate(CodeSources sources, CodeOutput output)
    {
        var table = sources.Table<EventTable>(TableFile);
        // The loaded table is still needed: it supplies the banks to read, the key namespace and
        // the main bus, while sounds, parameters and markers are replaced. Read throws if the
        // content pack does not exist.
        if (FromBanks)
            table = new FMODBanksGenerator(table).Read();
        foreach (var bank in table.Banks)
        {
            // A null Namespace or EventClass means that the bank gets no file of that kind. Its
            // sounds still reach the registry below.
            if (bank.Namespace != null)
                output.Write("Client/FMOD", bank.Namespace, [], writer => WriteKeys(writer, table, bank));
            if (bank.EventClass != null)
            {
                var typeName = "Client.FMOD.Generated.BankEvents.FMODBanks." + bank.EventClass;
                output.Write("Client/FMOD", typeName, [Parameter], writer => WriteEvents(writer, table, bank));
            }
        }

        output.Write("Client/FMOD", "Client.FMOD.FMODSoundBanks", [BankKeys, Pair, Comparer], writer => WriteRegistry(writer, table));
    }

    private static void WriteKeys(CodeFileWriter writer, EventTable table, EventTable.Bank bank)
    {
        // Each enumeration gets a namespace block of its own, because a file can have just one
        // file-scoped namespace and a bank may have enumerations in several.
        foreach (var enumeration in table.Enumerations.Where(enumeration => enumeration.Bank == bank.Key))
        {
            writer.WriteLine($"namespace {CodeText.Namespace(enumeration.Type)}");
            writer.WriteOpeningBrace();
            writer.WriteLine($"public enum {CodeText.ShortName(enumeration.Type)}");
            writer.WriteOpeningBrace();
            foreach (var member in enumeration.Members)
                writer.WriteLine(member, ",");
            writer.WriteClosingBrace();
            writer.WriteClosingBrace();
            writer.WriteLine();
        }
    }

    private static void WriteEvents(CodeFileWriter writer, EventTable table, EventTable.Bank bank)
    {
        // Two enumerations of a bank may share a member name: Menu.Click and Game.Click must give
        // a single class Click, because a second one would not compile. Distinct sees to that.
        var events = table.Enumerations.Where(enumeration => enumeration.Bank == bank.Key)
            .SelectMany(static enumeration => enumeration.Members)
            .Concat(table.ExtraEventClasses.Where(extra => extra.Bank == bank.Key).Select(static extra => extra.Event))
            .Distinct(StringComparer.Ordinal);
        // ToDictionary throws if a bank lists the same event twice. An entry whose event is not
        // among the names above is left out without a message, because the loop looks up those
        // names.
        var parameters = table.ParameterClasses.Where(type => type.Bank == bank.Key).ToDictionary(static type => type.Event);
        var markers = table.MarkerEnumerations.Where(type => type.Bank == bank.Key).ToDictionary(static type => type.Event);

        writer.WriteLine("namespace Client.FMOD.Generated.BankEvents;");
        writer.WriteLine();
        writer.WriteLine("public static partial class FMODBanks");
        writer.WriteOpeningBrace();
        writer.WriteLine($"public static class {bank.EventClass}");
        writer.WriteOpeningBrace();
        foreach (var name in events)
        {
            writer.WriteLine($"public static class {name}");
            writer.WriteOpeningBrace();
            if (parameters.TryGetValue(name, out var parameterClass))
                WriteParameters(writer, parameterClass);
            if (markers.TryGetValue(name, out var markerClass))
                WriteMarkers(writer, markerClass);
            writer.WriteClosingBrace();
        }

        writer.WriteClosingBrace();
        writer.WriteClosingBrace();
    }

    private static void WriteParameters(CodeFileWriter writer, EventTable.ParameterClass type)
    {
        writer.WriteLine("public static class Parameters");
        writer.WriteOpeningBrace();
        foreach (var parameter in type.Parameters)
        {
            // Name becomes the C# field and Key stays the raw string: a bank parameter "Song
            // Speed" gives the field Song_Speed with the key "Song Speed".
            writer.WriteLine(
                $"public static readonly {CodeText.Global(Parameter)} {parameter.Name} = new({CodeText.Literal(parameter.Key)}, "
                + $"{CodeText.Literal(parameter.Min)}, {CodeText.Literal(parameter.Max)}, {CodeText.Literal(parameter.Default)});");
        }

        writer.WriteClosingBrace();
    }

    private static void WriteMarkers(CodeFileWriter writer, EventTable.MarkerEnumeration type)
    {
        writer.WriteLine("public enum Markers");
        writer.WriteOpeningBrace();
        // Raw is not written: the bank marker "Intro 1.5" appears just as Marker_Intro_1__5.
        foreach (var marker in type.Members)
            writer.WriteLine(marker.Name, ",");
        writer.WriteClosingBrace();
    }

    private static void WriteRegistry(CodeFileWriter writer, EventTable table)
    {
        var value = $"{CodeText.Global(Pair)}<global::System.Guid, object>";
        writer.WriteLine("namespace Client.FMOD;");
        writer.WriteLine();
        writer.WriteLine("/// <summary>Finds the event and the bank of every sound by its key.</summary>");
        writer.WriteLine("public static class FMODSoundBanks");
        writer.WriteOpeningBrace();
        writer.WriteLine($"public static readonly global::System.Guid MainBusGUID = new({CodeText.Literal(NameGuid.From(table.MainBus).ToString())});");
        writer.WriteLine();
        // The keys are typed as object because they are members of different enumerations.
        writer.WriteLine($"public static readonly global::System.Collections.Generic.Dictionary<object, {value}> FMODEvents =");
        writer.IncreaseIndent();
        writer.WriteLine($"new({CodeText.Global(Comparer)}.Instance)");
        writer.WriteOpeningBrace();
        foreach (var sound in table.Events)
        {
            // A sound with keys in two banks yields two entries with the same id, each with its
            // own bank. In this indexer form a repeated key replaces the earlier entry, where Add
            // would throw.
            foreach (var (key, bank) in sound.Keys.Zip(sound.Banks))
                writer.WriteLine($"[{CodeText.Global(key)}] = new(new({CodeText.Literal(sound.Id.ToString())}), {CodeText.Global(BankKeys)}.{bank}),");
        }

        writer.WriteClosingBrace(";");
        writer.DecreaseIndent();
        writer.WriteClosingBrace();
    }
}
