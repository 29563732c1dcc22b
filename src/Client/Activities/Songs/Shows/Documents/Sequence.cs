using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>The groups of actions of a song document.</summary>
public sealed class Sequence
{
    public List<SequenceGroup> Groups { get; } = [];

    private IEnumerable<SequenceNode> AllNodes => Groups.SelectMany(static group => group.Nodes);

    public static Sequence Create(JArray list)
    {
        var sequence = new Sequence();
        sequence.Groups.AddRange(list.Cast<JObject>().Select(SequenceGroup.Create));
        return sequence;
    }

    public JArray ToObject() => new(Groups.Select(static group => group.ToObject()));

    /// <summary>Puts a node at the end of the group that it names, taking it from wherever it was. Not used at present.</summary>
    public void Upsert(SequenceNode node)
    {
        RemoveById(node.Id);
        var group = GetGroup(node.GroupId) ?? throw new InvalidOperationException("Tried to add node into non-exist group!");
        group.Nodes.Add(node);
    }

    /// <summary>Not used at present.</summary>
    public void RemoveById(Guid id)
    {
        foreach (var group in Groups)
        {
            if (group.Nodes.Find(node => node.Id == id) is { } found)
                group.Nodes.Remove(found);
        }
    }

    /// <summary>Not used at present.</summary>
    public SequenceNode? GetNode(Guid id) => AllNodes.FirstOrDefault(node => node.Id == id);

    public SequenceGroup? GetGroup(Guid groupId) => Groups.Find(group => group.Id == groupId);

    /// <summary>Not used at present.</summary>
    public SequenceGroup? GetFirstGroup() => Groups.FirstOrDefault();

    /// <summary>Not used at present.</summary>
    public SequenceGroup? GetLastGroup() => Groups.LastOrDefault();

    /// <summary>Not used at present.</summary>
    /// <returns>Null also if the last group is empty while earlier ones are not.</returns>
    public SequenceNode? GetLastNode() => GetLastGroup()?.GetLastNode();

    /// <summary>Not used at present.</summary>
    public void UpdateGroupSection(Guid groupId, string section) => GetGroup(groupId)?.Section = section;

    /// <summary>Not used at present.</summary>
    public void UpdateGroupTimeline(Guid groupId, float timeline) => GetGroup(groupId)?.Timeline = timeline;

    /// <summary>Not used at present.</summary>
    public void UpdateGroupName(Guid groupId, string name) => GetGroup(groupId)?.Name = name;

    /// <summary>Orders the groups by section, time and name, and then the nodes of each. Not used at present.</summary>
    public void Sort(PhysicalList physicals)
    {
        Groups.Sort(Compare);
        foreach (var group in Groups)
            group.Sort(physicals);
    }

    /// <summary>Removes all nodes that act on a physical or attach something to it. Not used at present.</summary>
    public void RemoveAllAssociated(PhysicalNode physical)
    {
        foreach (var group in Groups)
            group.Nodes.RemoveAll(node => node.PhysicalId == physical.Id || node.Action.ContainsReference(physical));
    }

    /// <summary>Not used at present.</summary>
    public bool HasActionNodeType(Guid physicalId, ActionNodeType type) => AllNodes.Any(node => node.PhysicalId == physicalId && node.Action.Type == type);

    private static int Compare(SequenceGroup a, SequenceGroup b)
    {
        if (a.Section != b.Section)
            return string.Compare(a.Section, b.Section, StringComparison.CurrentCulture);
        return a.Timeline != b.Timeline ? a.Timeline.CompareTo(b.Timeline) : string.Compare(a.Name, b.Name, StringComparison.CurrentCulture);
    }
}
