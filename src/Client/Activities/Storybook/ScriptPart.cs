using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.Activities.Storybook;

/// <summary>The script of one page: its sentence, what is said, and the pictures to choose from.</summary>
public sealed class ScriptPart
{
    public string Text { get; private init; } = "";

    public List<ScriptPartSpeechData> SpeechParts { get; private init; } = [];

    /// <summary>Asset keys; the first is the answer.</summary>
    public List<object> PictureButtons { get; private init; } = [];

    /// <summary>Any picture will do.</summary>
    public bool AllowMultipleAnswers { get; private init; }

    /// <summary>Sounds and pictures that the program does not know are left out.</summary>
    public static ScriptPart LoadDataJSON(string json)
    {
        var page = JObject.Parse(json);
        return new ScriptPart
        {
            Text = ((string)page["text"]!).Replace(@"\r\n", "\n"),
            AllowMultipleAnswers = (bool)page["allowAnyAnswer"]!,
            SpeechParts = [.. page["speechData"]!["speechParts"]!.Select(ScriptPartSpeechData.ParseFromObject).OfType<ScriptPartSpeechData>()],
            PictureButtons =
            [
                .. page["pictureButtons"]!.Select(static picture => KeyOf(picture["itemType"], picture["itemValue"], ignoreCase: false)).OfType<object>(),
            ],
        };
    }

    public IEnumerator LoadAudio(Scope scope)
    {
        foreach (var part in SpeechParts)
            yield return part.Load(scope);
    }

    /// <summary>A routine in which each part begins its offset after the end of the one before, which may be before that end.</summary>
    public IEnumerator PlayAudio(Scope scope, Transient parent)
    {
        var time = 0;
        var parts = new List<Transient>();
        foreach (var part in SpeechParts)
        {
            var start = time = Math.Max(0, time + (int)(part.AudioOffset * 1000));
            parts.Add(parent.NewCoroutine(() => part.Play(scope, start)));
            time += part.Duration;
        }

        yield return parent.NewBarrier([.. parts]);
    }

    internal static object? KeyOf(JToken? type, JToken? member, bool ignoreCase) =>
        (string?)type is { Length: > 0 } name && AssemblyUtil.ClassParse(typeof(ScriptPart), name) is { IsEnum: true } keys
        && Enum.TryParse(keys, (string?)member, ignoreCase, out var key) ? key : null;
}
