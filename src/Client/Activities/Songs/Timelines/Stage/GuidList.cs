/*
 * Keeps GUIDs as text: the indexer parses an entry on each read, while enumeration yields the
 * stored strings.
 */
using System;
using System.Collections;
using System.Collections.Generic;

namespace Client.Activities.Songs.Timelines.Stage;

/// <summary>A list of GUIDs that a scene stores as texts.</summary>
public sealed class GuidList : IEnumerable<string>
{
    private readonly List<string> _guids = [];

    public GuidList()
    {
    }

    /// <summary>
    /// Copies the texts, so later changes to one list leave the other alone.
    /// </summary>
    public GuidList(GuidList other) => _guids.AddRange(other);

    public int Count => _guids.Count;

    public Guid this[int index]
    {
        get => Guid.Parse(_guids[index]);
        set => _guids[index] = value.ToString();
    }

    /// <summary>
    /// Comparing text works because entries come from Guid.ToString, which gives equal GUIDs equal
    /// strings.
    /// </summary>
    public bool Contains(Guid guid) => _guids.Contains(guid.ToString());

    public void Add(Guid guid) => _guids.Add(guid.ToString());

    public bool Remove(Guid guid) => _guids.Remove(guid.ToString());

    public IEnumerator<string> GetEnumerator() => _guids.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
