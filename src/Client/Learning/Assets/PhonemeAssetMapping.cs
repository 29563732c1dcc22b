using System;
using System.Collections;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;

namespace Client.Learning;

/// <summary>The path of a phoneme's sound.</summary>
public sealed class PhonemeAssetMapping : CurriculumAssetMapping<PhonemeAssets>
{
    /// <summary>The recording, which only authoring tools use. The program loads it from its path.</summary>
    public AudioClip? AudioClip;

    public string AudioClipPath = "";

    public override void SerializePaths() => AudioClipPath = CurriculumAssetMapExtensions.ConvertToAssetPath(AudioClip);

    public override PhonemeAssets LoadInstanceSynchronousUnmanaged() => new(CurriculumDocumentId) { AudioClip = LoadNow<AudioClip>(AudioClipPath) };

    public override IEnumerator LoadInstance(Scope? scope, Action<PhonemeAssets> loaded)
    {
        var clip = Asset.LoadAsync<AudioClip>(AudioClipPath, scope);
        yield return clip;
        loaded(new PhonemeAssets(CurriculumDocumentId) { AudioClip = clip.Value });
    }
}
