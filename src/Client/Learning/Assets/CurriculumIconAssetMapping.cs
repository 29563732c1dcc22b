using System;
using System.Collections;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;

namespace Client.Learning;

/// <summary>The path of a curriculum icon's sprite.</summary>
public sealed class CurriculumIconAssetMapping : CurriculumAssetMapping<IconAssets>
{
    /// <summary>The icon, which only authoring tools use. The program loads it from its path.</summary>
    public Sprite? Sprite;

    public string SpritePath = "";

    public override void SerializePaths()
    {
        if (Sprite.Exists())
            SpritePath = CurriculumAssetMapExtensions.ConvertToAssetPath(Sprite);
    }

    public override IconAssets LoadInstanceSynchronousUnmanaged() => new(CurriculumDocumentId) { Sprite = LoadNow<Sprite>(SpritePath) };

    public override IEnumerator LoadInstance(Scope? scope, Action<IconAssets> loaded)
    {
        var sprite = Asset.LoadAsync<Sprite>(SpritePath, scope);
        yield return sprite;
        loaded(new IconAssets(CurriculumDocumentId) { Sprite = sprite.Value });
    }
}
