/*
 * Tries each string value in a timeline's JSON as a clip name, stores the clips found below the
 * timeline's own path, and adds the timeline's text last, with those names changed to the new
 * paths.
 */
using System;
using System.Linq;
using System.Text;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Animators;

/// <summary>Adds each timeline to the pack, with its own copy of the clips that it names, such as "Kid/Wave_1".</summary>
public sealed class TimelineStep : IContentStep
{
    private const string Ending = ".timeline.json";

    public string Name => "timelines";

    public int Version => 16;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => AssetFiles.IsSource(file, Ending) ? file : null;

    public void Run(ContentContext context)
    {
        var path = AssetFiles.AssetOf(context.File, Ending);
        var library = new AnimationLibrary(file => AnimatorStep.Read(context, file));
        var names = context.ReadJson(context.File).Descendants().OfType<JValue>().Select(static value => value.Value).OfType<string>().Distinct();
        var text = context.ReadText(context.File);
        foreach (var name in names)
        {
            // The names come from all string values, so those without a clip are expected and keep
            // their text.
            if (library.Clip(name) is not { } clip)
                continue;
            context.Add($"{path}/{name}", nameof(AnimationClip), AnimatorFormat.Write(clip));
            // The quotes limit the match to whole strings: "Wave" changes neither "Wave_1" nor an
            // already replaced "Kid/Wave".
            text = text.Replace($"\"{name}\"", $"\"{path}/{name}\"", StringComparison.Ordinal);
        }

        context.Add(path, nameof(Timeline), Encoding.UTF8.GetBytes(text));
    }
}
