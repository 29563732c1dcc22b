using System;
using System.Collections;
using System.Collections.Generic;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Serialization;

namespace Velmont.Curriculum.Data.Documents;

/// <summary>A case-insensitive set of tags.</summary>
[JsonConverter(typeof(TagCollectionConverter))]
public sealed class TagCollection : IEnumerable<string>
{
    private readonly HashSet<string> _tags = new(StringComparer.OrdinalIgnoreCase);

    public TagCollection()
    {
    }

    public TagCollection(IEnumerable<string?> tags) => AddRange(tags);

    /// <returns>The stored form of the tag, trimmed and in lower case; "" if it was blank.</returns>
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

    /// <summary>Replaces all tags, without normalising the new ones. Not used at present.</summary>
    public void SetCollection(IEnumerable<string> newTags)
    {
        _tags.Clear();
        _tags.UnionWith(newTags);
    }

    public IEnumerator<string> GetEnumerator() => _tags.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override string ToString() => string.Join(", ", _tags);
}
