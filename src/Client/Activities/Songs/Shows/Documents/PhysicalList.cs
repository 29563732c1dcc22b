/*
 * Keeps the physicals in document order, converts them from and to a JSON array, and finds them by
 * id or name with a linear search.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>The physicals of a song document.</summary>
public sealed class PhysicalList
{
    public List<PhysicalNode> Nodes { get; } = [];

    public static PhysicalList Create(JArray list)
    {
        var physicals = new PhysicalList();
        // An array entry that is not a JSON object makes the cast throw, so loading stops there.
        physicals.Nodes.AddRange(list.Cast<JObject>().Select(PhysicalNode.Create));
        return physicals;
    }

    public JArray ToObject() => new(Nodes.Select(static node => node.ToObject()));

    public PhysicalNode? GetNode(Guid id) => Nodes.Find(node => node.Id == id);

    /// <summary>
    /// The comparison is case-sensitive, and the first match wins.
    /// </summary>
    public PhysicalNode? GetNode(string name) => Nodes.Find(node => node.Name == name);

    /// <summary>Not used at present.</summary>
    public void Remove(PhysicalNode node) => Nodes.Remove(node);

    /// <summary>Not used at present.</summary>
    public void RemoveById(Guid id) => Nodes.RemoveAll(node => node.Id == id);
}
