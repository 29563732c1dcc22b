using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>The variables of a song document, beginning with the built-in ones that hold the child's four choices.</summary>
public sealed class VariableList
{
    /// <summary>The prefix of the variables that hold the chosen items. The number of the choice follows it.</summary>
    internal const string ItemPrefix = "item";

    /// <summary>The prefix of the variables that hold the chosen items' positions on the board. The number of the choice follows it.</summary>
    internal const string ItemIndexPrefix = "itemIndex";

    private const int ChoiceCount = 4;

    private readonly OrderedDictionary<string, VariableNode> _nodes = [];

    public VariableList()
    {
        for (var i = 0; i < ChoiceCount; i++)
            Add(new VariableNode(ItemPrefix + i, VariableNodeSupportType.STRING, locked: true));
        for (var i = 0; i < ChoiceCount; i++)
            Add(new VariableNode(ItemIndexPrefix + i, VariableNodeSupportType.FLOAT, locked: true));
    }

    /// <summary>Not used at present.</summary>
    public List<VariableNode> Nodes => [.. _nodes.Values];

    public static VariableList Create(JArray list)
    {
        var variables = new VariableList();
        foreach (var map in list.Cast<JObject>())
            variables.Add(VariableNode.Create(map));
        return variables;
    }

    public JArray ToObject() => new(_nodes.Values.Select(static node => node.ToObject()));

    /// <summary>Adds a variable; one of the same name is replaced in its place.</summary>
    public void Add(VariableNode node) => _nodes[node.Name] = node;

    /// <summary>Not used at present.</summary>
    public VariableNode? GetNode(string name) => _nodes.GetValueOrDefault(name);

    /// <summary>Not used at present.</summary>
    public void Remove(VariableNode node) => RemoveByName(node.Name);

    /// <summary>Not used at present.</summary>
    public void RemoveByName(string name) => _nodes.Remove(name);

    /// <summary>A new variable table with the values that a show starts with.</summary>
    internal Dictionary<string, object?> CreateTable() => _nodes.Values.ToDictionary(static node => node.Name, static object? (node) => node.InitialValue);
}
