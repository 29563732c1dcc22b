using System;
using System.Linq;
using Velmont.Curriculum.Data;

namespace Client.Learning;

/// <summary>Converts between topics and the GUIDs that content chunks use for them. Not used at present.</summary>
public static partial class ChunkGuidTopicParser
{
    /// <exception cref="FormatException">The value is not a topic.</exception>
    public static Guid ParseTopic(WrenfoldTopic topic) =>
        ChunkIds.TryGetValue(topic, out var id) ? id : throw new FormatException($"The topic {topic} has no GUID.");

    /// <summary>Returns the topic with this id, or the first topic if there is none.</summary>
    public static WrenfoldTopic ParseChunkId(Guid guid) => ChunkIds.FirstOrDefault(chunk => chunk.Value == guid).Key;
}
