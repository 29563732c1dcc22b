using System;
using System.Linq;
using Velmont.Curriculum.Data;

namespace Client.Learning;

/// <summary>Converts between topics and the GUIDs that content chunks use for them.</summary>
public static partial class ChunkGuidTopicParser
{
    public static Guid ParseTopic(WrenfoldTopic topic) => ChunkIds[topic];

    /// <summary>Returns the topic with this id, or the first topic if there is none.</summary>
    public static WrenfoldTopic ParseChunkId(Guid guid) => ChunkIds.FirstOrDefault(chunk => chunk.Value == guid).Key;
}
