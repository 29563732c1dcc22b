using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;
using Tech.FMOD;
using Tech.General;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>Describes one song show: its music, its scene objects, its variables and what happens when.</summary>
public sealed class SongsDocument
{
    private SongsDocument(string name, string directory, object? song, Sequence sequence, PhysicalList physicals, VariableList variables)
    {
        Name = name;
        Directory = directory;
        Song = song;
        Sequence = sequence;
        Physicals = physicals;
        Variables = variables;
    }

    /// <summary>The key in the collection, by which a song's data chunk names its document.</summary>
    public string Name { get; set; }

    /// <summary>The folder chosen in authoring; a running show does not read it.</summary>
    public string Directory { get; set; }

    /// <summary>The audio event key of the music; null if the stored name stands for none.</summary>
    public object? Song { get; set; }

    public Sequence Sequence { get; }

    public PhysicalList Physicals { get; }

    public VariableList Variables { get; }

    /// <summary>The marker keys of the music, which are the choices for a group's section. Not used at present.</summary>
    public List<object> Markers =>
        Song == null ? [] : AssemblyUtil.GetChildObjectsOf(typeof(SongsDocument), EventClassName + "+Markers", FMODEvent.MarkerPrefix);

    /// <summary>The parameter names of the music, which are the choices for the actions that set one. The content build uses them.</summary>
    public List<string> FMODParameters =>
        Song != null && AssemblyUtil.ClassParse(typeof(SongsDocument), EventClassName + "+Parameters") is { } parameters
            ? [.. AssemblyUtil.GetStaticPropertiesOf<FMODEventParameter>(parameters).Values.Select(static parameter => parameter.Key)]
            : [];

    private string EventClassName
    {
        get
        {
            var song = $"{Song}".Replace("bgm_", "");
            return $"Client.FMOD.Generated.BankEvents.FMODBanks+{song}_Bank+bgm_{song}";
        }
    }

    public static SongsDocument Create(string name, string directory, object? song) =>
        new(name, directory, song, new Sequence(), new PhysicalList(), new VariableList());

    public static SongsDocument Load(JObject map) => new(
        map.RequiredText("name"),
        map.RequiredText("directory"),
        DocumentJson.ResolveKey(map.RequiredText("song")),
        Sequence.Create((JArray)map.Required("sequence")),
        PhysicalList.Create((JArray)map.Required("physicals")),
        map["variables"] is { } variables ? VariableList.Create((JArray)variables) : new VariableList());

    public JObject ToObject() => new()
    {
        ["name"] = Name,
        ["directory"] = Directory,
        ["song"] = AssemblyUtil.GetFullNameObject(Song),
        ["sequence"] = Sequence.ToObject(),
        ["physicals"] = Physicals.ToObject(),
        ["variables"] = Variables.ToObject(),
    };

    /// <returns>A message that asks for the first thing that is missing, or null if the document is complete.</returns>
    public string? Validate()
    {
        if (string.IsNullOrEmpty(Name))
            return "Please specify Name!";
        if (string.IsNullOrEmpty(Directory))
            return "Please select Director!";
        return Song == null ? "Please select Song!" : null;
    }

    /// <summary>Not used at present.</summary>
    public void SortSequences() => Sequence.Sort(Physicals);
}
