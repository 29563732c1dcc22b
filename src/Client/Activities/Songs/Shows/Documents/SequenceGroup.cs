using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>Actions of a song document that run together, at one moment of a section of the music.</summary>
public sealed class SequenceGroup(Guid id, string name, string section, float timeline, bool repeat, string script)
{
    public Guid Id { get; } = id;

    public string Name { get; set; } = name;

    /// <summary>The marker of the music that begins the section, by its name in the event's generated <c>Markers</c> enumeration.</summary>
    public string Section { get; set; } = section;

    /// <summary>The moment within the section, in the notation of <see cref="SongsTimeline"/>.</summary>
    public float Timeline { get; set; } = timeline;

    /// <summary>Whether the group fires again each time its section starts again.</summary>
    public bool Repeat { get; set; } = repeat;

    /// <summary>A script that has to succeed for the actions to run.</summary>
    public string Script { get; set; } = script;

    public List<SequenceNode> Nodes { get; } = [];

    /// <summary>Says in short for authors whether the group has a script ([S]) and whether it repeats ([R]). Not used at present.</summary>
    public string Remarks => (string.IsNullOrEmpty(Script) ? "" : "[S] ") + (Repeat ? "[R] " : "");

    public static SequenceGroup Create(JObject map)
    {
        var group = new SequenceGroup(
            map.RequiredGuid("id"),
            map.RequiredText("name"),
            map.RequiredText("section"),
            DocumentJson.ParseNumber(map.RequiredText("timeline")),
            map.ContainsKey("repeat") && bool.Parse(map.RequiredText("repeat")),
            JsonMembers.TextOf(map["script"]));
        group.Nodes.AddRange(((JArray)map.Required("nodes")).Cast<JObject>().Select(SequenceNode.Create));
        return group;
    }

    public JObject ToObject() => new()
    {
        ["id"] = Id.ToString(),
        ["name"] = Name,
        ["section"] = Section,
        ["timeline"] = Timeline,
        ["repeat"] = Repeat,
        ["script"] = Script,
        ["nodes"] = new JArray(Nodes.Select(static node => node.ToObject())),
    };

    /// <summary>Not used at present.</summary>
    public void Update(string name, string section, float timeline, bool repeat, string script)
    {
        Name = name;
        Section = section;
        Timeline = timeline;
        Repeat = repeat;
        Script = script;
    }

    /// <summary>Not used at present.</summary>
    public SequenceNode? GetLastNode() => Nodes.LastOrDefault();

    /// <summary>Orders the nodes by action type, and then by the name of their physical, which must exist. Not used at present.</summary>
    public void Sort(PhysicalList physicals) => Nodes.Sort((a, b) => a.Action.Type != b.Action.Type
        ? a.Action.Type.CompareTo(b.Action.Type)
        : string.Compare(physicals.GetNode(a.PhysicalId)!.Name, physicals.GetNode(b.PhysicalId)!.Name, StringComparison.CurrentCulture));
}
