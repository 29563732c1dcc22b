using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tests.Support;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Serialization;

namespace Tests.Curriculum;

/// <summary>Base of curriculum tests. Each test writes its own small curriculum.</summary>
public abstract class CurriculumTestBase : HostTestBase
{
    private static readonly DocumentSerializer Writer = new(new DocumentLinkContext());

    /// <summary>Creates a link to a document.</summary>
    protected static DocumentLink<T> To<T>(T document)
        where T : ICurriculumDocument => new(document.ID.ToString());

    /// <summary>Puts documents into one collection and loads it as the program does.</summary>
    protected void Load(params ICurriculumDocument[] documents)
    {
        Put(Client.Assets.Curriculum.WordCollection, documents);
        UntilEnded(CollectionManager.Initialize(Collection.Words, null));
        Assert.True(CollectionManager.IsInitialized);
    }

    /// <summary>Replaces a collection of the content.</summary>
    protected static void Put(Client.Assets.Curriculum key, IEnumerable<ICurriculumDocument> documents)
    {
        var mappings = Asset.Mappings.ToDictionary();
        mappings[key] = [$"Curriculum/{key}.json"];
        Asset.SetAssetMappings(mappings, "en-UK");
        ContentPack.Put<TextAsset>($"Curriculum/{key}", Writer.Write(documents));
    }
}
