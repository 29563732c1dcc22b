using System;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Animators;

/// <summary>Compiles each animator controller with its clips. Hand-written sources override generated ones.</summary>
public sealed class AnimatorStep : IContentStep
{
    private const string Folder = "animation/";
    private const string Ending = ".json";
    private const string Generated = "animation/generated/controllers/";
    private const string HandWritten = "animation/controllers/";

    public string Name => "animators";

    public int Version => 20;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file)
    {
        if (!file.EndsWith(Ending, StringComparison.Ordinal))
            return null;
        if (file.StartsWith(Generated, StringComparison.Ordinal))
            return file[Generated.Length..^Ending.Length];
        return file.StartsWith(HandWritten, StringComparison.Ordinal) ? file[HandWritten.Length..^Ending.Length] : null;
    }

    public void Run(ContentContext context)
    {
        var controller = new AnimationLibrary(file => Read(context, file)).Controller(context.Job);
        var bytes = AnimatorFormat.Write(controller);
        context.Add(context.Job, nameof(AnimatorAsset), bytes);
        foreach (var (path, clip) in new ControllerRules(file => Read(context, file)).AdditionalPaths(context.Job))
        {
            if (clip == null)
                context.Add(path, nameof(AnimatorAsset), bytes);
            else if (controller.Clips.FirstOrDefault(known => known.Name == clip) is { } found)
                context.Add(path, nameof(AnimationClip), AnimatorFormat.Write(found));
            else
                throw new FormatException($"there is no clip \"{clip}\" for {path}");
        }
    }

    /// <summary>Reads a JSON file below content/animation; returns null if it does not exist.</summary>
    internal static JObject? Read(ContentContext context, string file) => context.Exists(Folder + file) ? context.ReadJson(Folder + file) : null;
}
