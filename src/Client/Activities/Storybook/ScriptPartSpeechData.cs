using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data.Documents;

namespace Client.Activities.Storybook;

/// <summary>One thing that is said on a page: a recording, or a word that is sounded out.</summary>
public sealed class ScriptPartSpeechData
{
    private const string LogPrefix = "#ScriptPartSpeechData#[ScriptPartSpeechData] ";
    private const int PhonospellVersion = 3;

    private AudioClip? _clip;

    /// <summary>Seconds after the end of the part before.</summary>
    public float AudioOffset { get; private init; }

    public object? ClipKey { get; private init; }

    public Future<Queue<AudioQueueItem>>? AudioQueueLoader { get; private init; }

    public bool IsPhonospell => AudioQueueLoader != null;

    /// <summary>Milliseconds; known once it is loaded.</summary>
    public int Duration { get; private set; }

    /// <returns>Null for a part that can't be said.</returns>
    public static ScriptPartSpeechData? ParseFromObject(JToken part)
    {
        var offset = (float)part["audioOffset"]!;
        if ((bool)part["isPhonospell"]!)
            return LoadPhonospell(part["phonospell"]!) is { } queue ? new ScriptPartSpeechData { AudioOffset = offset, AudioQueueLoader = queue } : null;
        var key = ScriptPart.KeyOf(part["clipType"], part["clipValue"], ignoreCase: true);
        return key != null ? new ScriptPartSpeechData { AudioOffset = offset, ClipKey = key } : null;
    }

    public IEnumerator Load(Scope scope)
    {
        if (AudioQueueLoader == null)
        {
            yield return Asset.LoadAsync<AudioClip>(ClipKey!, scope, clip => _clip = clip);
            Duration = (int)(_clip!.Length * 1000);
            yield break;
        }

        yield return AudioQueueLoader;
        foreach (var item in AudioQueueLoader.Value)
            yield return item.Preload(scope);
        Duration = AudioQueueLoader.Value.GetTotalDuration();
    }

    /// <param name="delay">In milliseconds.</param>
    public IEnumerator Play(Scope scope, int delay)
    {
        yield return delay;
        yield return _clip != null
            ? FMODEvent.PlayOneShotWithAudioClip(scope, _clip)
            : AudioQueueLoader!.Value.PlayAudioQueue(scope, item => item.Play(scope), 0);
    }

    private static Future<Queue<AudioQueueItem>>? LoadPhonospell(JToken phonospell)
    {
        if ((int)phonospell["version"]! != PhonospellVersion)
        {
            Log.Error(LogPrefix + "Phonospell data version of older then 3 receieved! We no longer support it, please use Storybook tool to update it.");
            return null;
        }

        var id = (string)phonospell["wordID"]!;
        var emphasis = (int)phonospell["emphasisIndex"]!;
        if (CollectionManager.CurriculumWordCollection.FirstOrDefault(word => word.ID == (DocumentID)id) is not { } word)
        {
            Log.Error($"{LogPrefix}Word ID of {id} couldn't be found!");
            return null;
        }

        if (emphasis >= word.Phonics?.Count)
            Log.Error($"This can't be right! emphasisIndex={emphasis} is out of range \"{word.Name}\".Phonics.Count={word.Phonics.Count}");
        return word.LoadPhonicAudioQueue(emphasis);
    }
}
