using System;
using System.Linq;
using Velmont.Curriculum.Data;

namespace Client.Learning;

/// <summary>Each topic has a GUID, by which chunks of content name it.</summary>
public static partial class ChunkGuidTopicParser
{
    public static Guid ParseTopic(WrenfoldTopic topic) => ChunkIds[topic];

    /// <summary>The very first topic when there is none with that id.</summary>
    public static WrenfoldTopic ParseChunkId(Guid guid) => ChunkIds.FirstOrDefault(chunk => chunk.Value == guid).Key;
}
