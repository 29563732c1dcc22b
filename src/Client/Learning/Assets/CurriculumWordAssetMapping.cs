using System;
using System.Collections;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Learning;

/// <summary>The paths of a word's picture and sound.</summary>
public sealed class CurriculumWordAssetMapping : CurriculumAssetMapping<WordAssets>
{
    /// <summary>The sound, which only authoring tools use. The program loads it from <see cref="AudioClipPath"/>.</summary>
    public AudioClip? Audio;

    /// <summary>The picture, which only authoring tools use. The program loads it from <see cref="TexturePath"/>.</summary>
    public Texture? Texture;

    public string AudioClipPath = "";

    public string TexturePath = "";

    public override void SerializePaths()
    {
        TexturePath = CurriculumAssetMapExtensions.ConvertToAssetPath(Texture);
        AudioClipPath = CurriculumAssetMapExtensions.ConvertToAssetPath(Audio);
    }

    public override WordAssets LoadInstanceSynchronousUnmanaged() => new(CurriculumDocumentId)
    {
        AudioClip = LoadNow<AudioClip>(AudioClipPath),
        Texture = LoadNow<Texture>(TexturePath),
    };

    public override IEnumerator LoadInstance(Scope? scope, Action<WordAssets> loaded)
    {
        var clip = Asset.LoadAsync<AudioClip>(AudioClipPath, scope);
        var picture = Asset.LoadAsync<Texture>(TexturePath, scope);
        yield return scope?.NewBarrier(clip, picture) ?? new Barrier(clip, picture);
        loaded(new WordAssets(CurriculumDocumentId) { AudioClip = clip.Value, Texture = picture.Value });
    }
}
