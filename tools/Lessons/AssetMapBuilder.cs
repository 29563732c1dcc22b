using System.Collections.Generic;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using Newtonsoft.Json.Linq;
using Velmont.Curriculum.Data.Documents;
using WrenfoldTools.Content;

namespace WrenfoldTools.Lessons;

/// <summary>Writes a mapping from each document to its pictures and sounds, and the list in which the program finds these mappings.</summary>
internal sealed class AssetMapBuilder(ContentContext context)
{
    private const string Folder = "Curriculum/Assets/";

    private readonly List<object> _paths = [];

    /// <summary>Adds the mapping of a document.</summary>
    /// <param name="fields">All fields of the mapping except for the document's id.</param>
    public void Add<T>(IDocumentLink document, object fields)
        where T : CurriculumAssetMapping
    {
        var id = document.ID.ToString()!;
        var asset = JObject.FromObject(fields);
        asset.AddFirst(new JProperty(nameof(CurriculumAssetMapping.CurriculumDocumentId), id));
        Write<T>(Folder + id, asset);
        _paths.Add(new { ID = id, Path = $"{Folder}{id}.asset" });
    }

    public void WriteMap() => Write<CurriculumAssetMap>(CurriculumAssetMap.RuntimeAssetLocation, JObject.FromObject(new { Paths = _paths }));

    private void Write<T>(string path, JObject asset)
    {
        asset.AddFirst(new JProperty("type", typeof(T).Name));
        context.Add(path, nameof(AuthoredAsset), asset);
    }
}
