using System.Collections.Generic;
using Client.Activities.Songs.Legacy.Data;
using SongsData = Client.Activities.Songs.Legacy.Data.Data;

namespace Client.Activities.Songs.Shows.Hello;

/// <summary>Makes the items of a Hello show from its data chunk, and chooses at random those that the chunk leaves open.</summary>
public static class HelloShowContent
{
    /// <returns>The six items of each parameter that the chunk has.</returns>
    public static List<List<string>> CreateContentList(LegacySongSerializableChunk chunk)
    {
        List<List<string>> lists = [Resolve(chunk, chunk.Param1, chunk.Items1)];
        if (chunk.Param2 != "")
            lists.Add(Resolve(chunk, chunk.Param2, chunk.Items2));
        if (chunk.Param3 != "")
            lists.Add(Resolve(chunk, chunk.Param3, chunk.Items3));
        return lists;
    }

    /// <summary>The item itself, or for "*" a random item of the parameter that is not excluded.</summary>
    public static string C2SV(LegacySongSerializableChunk chunk, string parameter, string item, List<string> exclude) =>
        item == LegacySongSerializableChunk.RandomItem ? SongsData.GetRandomItem(chunk.Song, parameter, exclude) : item;

    private static List<string> Resolve(LegacySongSerializableChunk chunk, string parameter, IReadOnlyList<string> items)
    {
        var list = new List<string>();
        foreach (var item in items)
            list.Add(C2SV(chunk, parameter, item, list));
        return list;
    }
}
