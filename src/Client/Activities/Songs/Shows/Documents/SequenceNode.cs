using System;
using Newtonsoft.Json.Linq;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>One action of a song document, with the physical that it acts on and the group that holds it.</summary>
public sealed class SequenceNode(Guid id, Guid groupId, Guid physicalId, ActionNode action)
{
    public Guid Id { get; } = id;

    public Guid GroupId { get; set; } = groupId;

    public Guid PhysicalId { get; set; } = physicalId;

    public ActionNode Action { get; set; } = action;

    public static SequenceNode Create(JObject map) =>
        new(map.RequiredGuid("id"), map.RequiredGuid("group_id"), map.RequiredGuid("physical_id"), ActionNode.Create((JObject)map.Required("action")));

    public JObject ToObject() => new()
    {
        ["id"] = Id.ToString(),
        ["group_id"] = GroupId.ToString(),
        ["physical_id"] = PhysicalId.ToString(),
        ["action"] = Action.ToObject(),
    };
}
