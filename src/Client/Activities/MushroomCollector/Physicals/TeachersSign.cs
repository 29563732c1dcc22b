using System;
using System.Collections;
using Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignNormal;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.MushroomCollector.Physicals;

/// <summary>The question: a board with the word in the squirrel's hands, and a voice that says it again and again.</summary>
public sealed class TeachersSign(MushroomActivity activity) : Physical(activity)
{
    /// <summary>Before each saying, in milliseconds; the last one holds from then on.</summary>
    private static readonly int[] Pauses = [400, 700, 1000, 1500];

    private WorldText _text = null!;
    private Coroutine? _soundRepeater;

    public override object PrefabKey => activity.ActivityVariant.QuestionSignNormal;

    public void PresentContent(CurriculumWord word, WordAssets assets)
    {
        _text.Text = word.Text ?? "";
        StopSoundRepeating();
        if (assets.AudioClip is { } sound)
            _soundRepeater = NewCoroutine(() => PlaySoundRepeatForever(sound));
    }

    public void StopSoundRepeating() => _soundRepeater?.Delete();

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _text = new QuestionSignNormalLayout(SceneObject).Text;
    }

    private IEnumerator PlaySoundRepeatForever(AudioClip sound)
    {
        for (var said = 0; ; said++)
        {
            yield return Pauses[Math.Min(said, Pauses.Length - 1)];
            yield return FMODEvent.PlayOneShotWithAudioClipFunc(Scope, sound);
        }
    }
}
