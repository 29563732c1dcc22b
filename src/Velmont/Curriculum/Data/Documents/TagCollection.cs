using System;
using System.Collections;
using System.Collections.Generic;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Serialization;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>A set of tags, for which small and capital letters are the same.</summary>
[JsonConverter(typeof(TagCollectionConverter))]
public sealed class TagCollection : IEnumerable<string>
{
    private readonly HashSet<string> _tags = new(StringComparer.OrdinalIgnoreCase);

    public TagCollection()
    {
    }

    public TagCollection(IEnumerable<string?> tags) => AddRange(tags);

    /// <returns>The tag as it is kept: in small letters, without blanks around it. "" when there was nothing to keep.</returns>
    public string Add(string? tag)
    {
        if (string.IsNullOrWhiteSpace(tag))
            return "";
        tag = tag.ToLowerInvariant().Trim();
        _tags.Add(tag);
        return tag;
    }

    public void AddRange(IEnumerable<string?> tags)
    {
        foreach (var tag in tags)
            Add(tag);
    }

    /// <summary>Replaces all tags, and keeps the new ones as they are.</summary>
    public void SetCollection(IEnumerable<string> newTags)
    {
        _tags.Clear();
        _tags.UnionWith(newTags);
    }

    public IEnumerator<string> GetEnumerator() => _tags.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override string ToString() => string.Join(", ", _tags);
}
